/*
 * Keeps the report attributes of each area in a constant table and looks them up by area code. An
 * area without an entry yields undefined, and callers receive the shared object itself, not a
 * copy.
 */
import type { AreaCode } from '@/constants';

import './metricsTexts';
import type { FsConfigTable } from './types';

export const FS_ATTRIBUTES_CONFIG: Partial<Record<AreaCode, FsConfigTable>> = {
  cn: {
    auditOpinionType: { label: 'audit opinion type', availableQuarters: [4] },
    accountingFirm: { label: 'accounting firm', availableQuarters: [4] },
    reportDate: { label: 'report date', displayType: 'date' },
  },
  hk: {
    reportDate: { label: 'report date', displayType: 'date' },
  },
};

/** What the periodic reports of an area carry beside their statements. */
export const getFsAttributesConfig = (areaCode: AreaCode): FsConfigTable | undefined => FS_ATTRIBUTES_CONFIG[areaCode];
