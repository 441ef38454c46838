import { AREA_CODE, STOCK_TYPE, SUBSCRIBED_DATA_TYPE } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';

import type { NotificationCategory, NotificationModel } from './NOTIFICATION_MODELS';
import { SUBSCRIBED_NOTIFICATION_MODELS } from './NOTIFICATION_MODELS';

const SYSTEM = 'sys';

type Node = Partial<NotificationCategory & NotificationModel> & { [key: string]: unknown };

/** The nodes of the catalogue on the way to a model; the last one is the model, when there is such a one. */
function findNodes(modelId: string): (Node | undefined)[] {
  const path = modelId.split('.');
  path.splice(-1, 0, 'subNotifications');
  let node: Node | undefined = SUBSCRIBED_NOTIFICATION_MODELS;
  return path.map((key) => (node = node?.[key] as Node | undefined));
}

export const getNotificationModelConfig = (modelId: string): NotificationModel | undefined =>
  findNodes(modelId).pop() as NotificationModel | undefined;

/** From the category to the model; a category with a single model isn't named. */
export const getNotificationModelLabels = (modelId: string): MessageKey[] =>
  findNodes(modelId).flatMap((node) => {
    const isNamed = !node?.subNotifications || Object.keys(node.subNotifications).length > 1;
    return typeof node?.label === 'string' && isNamed ? [node.label] : [];
  });

/** Names all models of a category as one subscription. */
export const buildCategoryModelId = (stockType: string, areaCode: string, dataCategory: string): string =>
  [stockType, areaCode, dataCategory].join('.');

export const isSysNotificationModelId = (modelId: string | undefined): boolean => modelId?.startsWith(SYSTEM) ?? false;

export const getNotificationDataCategory = (modelId: string): string | undefined => modelId.split('.')[2];

/** The ids for all combinations; without sub keys those of the catalogue. */
export function listNotificationModelIds(
  stockTypes: string[] = [STOCK_TYPE.COMPANY, STOCK_TYPE.INDEX, SYSTEM],
  areaCodes: string[] = [AREA_CODE.CN, AREA_CODE.HK],
  dataCategories: string[] = Object.values(SUBSCRIBED_DATA_TYPE),
  subKeys: string[] = [],
): string[] {
  const parents = stockTypes.flatMap((stockType) =>
    stockType === SYSTEM ? [SYSTEM] : areaCodes.map((areaCode) => `${stockType}.${areaCode}`),
  );
  return parents.flatMap((parent) =>
    dataCategories.flatMap((category) => {
      const categoryId = `${parent}.${category}`;
      const [models = {}] = findNodes(`${categoryId}.`).slice(-2);
      return (subKeys.length ? subKeys : Object.keys(models)).map((subKey) => `${categoryId}.${subKey}`);
    }),
  );
}
