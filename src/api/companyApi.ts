/*
 * Creates the CompanyApi instance that importers of this module share.
 */
import { CompanyShareholdersMaintenanceApi } from './company/CompanyShareholdersMaintenanceApi';

export class CompanyApi extends CompanyShareholdersMaintenanceApi {}

export const companyApi = new CompanyApi();
