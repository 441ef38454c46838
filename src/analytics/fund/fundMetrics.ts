import type { AreaCode } from '@/constants';
import { getFundFsConfig } from '@/metrics/getFundFsConfig';
import '@/metrics/metricsTexts';
import type { MetricsDefinition } from '@/metrics/types';

/** How the catalogue names and writes a daily series of a fund. */
export function getFundMetrics(areaCode: AreaCode, code: string): MetricsDefinition {
  const metrics = getFundFsConfig(areaCode).fake?.pm?.[code];
  if (!metrics) throw new Error(`No fund metric ${code}`);
  return metrics;
}
