/*
 * Ends the fund inheritance chain with a class that adds nothing, and exports one instance
 * carrying all the inherited requests.
 */
import { FundMaintenanceApi } from './fund/FundMaintenanceApi';

export class FundApi extends FundMaintenanceApi {}

export const fundApi = new FundApi();
