import type { DisplayType } from '@/constants';
import { DATA_VALUE_TYPE, DISPLAY_TYPE, GRANULARITY } from '@/constants';

import type { UserDataTable } from './UserDataTable';
import type { CalculateType, UserDataColumn } from './userDataTypes';
import { getShownKinds } from './UserDataTableParser';

/** A column of figures or words; its key is the path of its values in a row. */
export interface ValueColumn {
  key: string;
  dataType: UserDataColumn['dataType'];
  displayType?: DisplayType;
  /** Of the values of a period. */
  kind?: CalculateType;
  isGrowth?: boolean;
  isLastOfGroup?: boolean;
}

/** A column as the user made it: the values of a period stand in several columns below one head. */
export interface TableColumn {
  position: number;
  column: UserDataColumn;
  values: ValueColumn[];
  isPeriod: boolean;
}

const isPeriodColumn = ({ dataType, granularity = GRANULARITY.DAY }: UserDataColumn): boolean =>
  dataType === DATA_VALUE_TYPE.NUMBER && granularity !== GRANULARITY.DAY;

function getValues(column: UserDataColumn, position: number): ValueColumn[] {
  const { dataType, displayType, granularity, calculateType } = column;
  if (!isPeriodColumn(column)) return [{ key: String(position), dataType, displayType }];
  const kinds = getShownKinds(calculateType);
  return kinds.map((kind, index) => ({
    key: `${granularity}.${position}.${kind}`,
    dataType,
    displayType: kind === calculateType ? displayType : DISPLAY_TYPE.NUMBER_PERCENTAGE,
    kind,
    isGrowth: kind !== calculateType,
    isLastOfGroup: index === kinds.length - 1,
  }));
}

export const getTableColumns = (table: UserDataTable): TableColumn[] =>
  table
    .getColumns()
    .flatMap((column, position) =>
      column ? [{ position, column, values: getValues(column, position), isPeriod: isPeriodColumn(column) }] : [],
    );
