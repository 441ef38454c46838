import { SUBSCRIBED_DATA_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';
import type { FsConfigTable } from '@/metrics/types';

import { getMetricsLabel } from '../alertMetrics';
import type { NotificationCategory, SubscribedArea, SubscribedStockType } from '../catalogue/NOTIFICATION_MODELS';
import { SUBSCRIBED_NOTIFICATION_SETTINGS_SECTIONS } from '../catalogue/NOTIFICATION_MODELS';

import type { PriceMetricsSetting } from './PriceMetricsSetting';
import { getMetricsKey, getMetricsName } from './PriceMetricsSetting';

const { ANNOUNCEMENT_DATA, PRICE_METRICS_DATA } = SUBSCRIBED_DATA_TYPE;

export interface SnCategoryChild {
  id: string;
  text: string;
  selected: boolean;
  /** Of a price metric: its key in the catalogue. */
  metricsName?: string;
  /** Takes several alerts. */
  multipleSelect?: boolean;
}

export interface SnCategory {
  _id: string;
  text: string;
  children: SnCategoryChild[];
  selectedCount?: number;
}

/** What there is to subscribe to, and what the user has subscribed to. */
interface Subscriptions {
  stockType: SubscribedStockType;
  areaCode: SubscribedArea;
  priceMetricsConfig: FsConfigTable;
  selectedStockGroupSnSettings: { tickNotificationIds?: string[] };
  selectedPriceMetricsGroupSettingsList?: PriceMetricsSetting[];
  getCategoryConfig: (dataCategory: string) => Partial<NotificationCategory>;
  getNotificationModelId: (dataCategory: string, subKey?: string) => string;
}

function createCategory(_id: string, text: string, children: SnCategoryChild[], selectedCount: number): SnCategory {
  return { _id, text, children, ...(selectedCount && { selectedCount }) };
}

/** A metric is marked for its own alert and for those of its variants; that of an index for its statistics, too. */
function listPriceMetrics(metrics: FsConfigTable, settings: PriceMetricsSetting[]): SnCategoryChild[] {
  const chosen = new Set(
    settings.flatMap(({ metricsName, config }) => [
      getMetricsKey(metricsName),
      config?.fictiveFieldName,
      config?.metricsType && config.targetFieldName,
    ]),
  );
  return Object.entries(metrics)
    .filter(([, { isValueStatistics, hasOnlyMetricsType }]) => !isValueStatistics && !hasOnlyMetricsType)
    .map(([key, definition]) => ({
      id: getMetricsName(key),
      text: getMetricsLabel(definition),
      selected: chosen.has(key),
      metricsName: key,
      multipleSelect: Boolean(definition.isFictive),
    }));
}

/** Announcements are ticked one by one, events by their categories. */
function listTicks(subscriptions: Subscriptions, dataCategorys: string[]): SnCategoryChild[] {
  const ticked = subscriptions.selectedStockGroupSnSettings.tickNotificationIds ?? [];
  return dataCategorys
    .flatMap((category) => {
      const { label, subNotifications = {} } = subscriptions.getCategoryConfig(category);
      return category === ANNOUNCEMENT_DATA
        ? Object.entries(subNotifications).map(([subKey, model]) => ({
            id: subscriptions.getNotificationModelId(category, subKey),
            text: $t(model.label),
          }))
        : { id: subscriptions.getNotificationModelId(category), text: $t(label) };
    })
    .map((child) => ({ ...child, selected: ticked.includes(child.id) }));
}

export function listSnCategories(subscriptions: Subscriptions): SnCategory[] {
  const {
    stockType,
    areaCode,
    priceMetricsConfig,
    selectedPriceMetricsGroupSettingsList: settings = [],
  } = subscriptions;
  return SUBSCRIBED_NOTIFICATION_SETTINGS_SECTIONS[stockType][areaCode].map(({ label, dataCategorys }) => {
    const [dataCategory = ''] = dataCategorys;
    if (dataCategory === PRICE_METRICS_DATA) {
      return createCategory(dataCategory, $t(label), listPriceMetrics(priceMetricsConfig, settings), settings.length);
    }
    const children = listTicks(subscriptions, dataCategorys);
    const selectedCount = children.filter(({ selected }) => selected).length;
    return createCategory(
      dataCategory === ANNOUNCEMENT_DATA ? dataCategory : 'events',
      $t(label),
      children,
      selectedCount,
    );
  });
}
