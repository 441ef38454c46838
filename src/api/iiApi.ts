/*
 * Exports a ready instance that carries the whole chain of ii requests.
 */
import { IiDashboardsApi } from './ii/IiDashboardsApi';

export class IiApi extends IiDashboardsApi {}

export const iiApi = new IiApi();
