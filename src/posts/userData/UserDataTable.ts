import { UserDataTableParser } from './UserDataTableParser';
import type { UserDataCell, UserDataRow, UserDataSheet } from './userDataTypes';

export class UserDataTable {
  name: string;
  data: UserDataCell[][];
  readonly columns: UserDataSheet['columns'];

  constructor({ name, data, columns }: UserDataSheet) {
    this.name = name;
    this.data = data;
    this.columns = columns;
  }

  getColumns(): UserDataSheet['columns'] {
    return this.columns;
  }

  getMetricsList(): UserDataRow[] {
    return UserDataTableParser.getMetricsList({ data: this.data, columns: this.columns });
  }
}
