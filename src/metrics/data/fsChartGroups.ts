import type { AreaCode } from '@/constants';

import type { FsChartGroup } from '../types';

type FsChartGroups = Record<string, FsChartGroup[] | Partial<Record<AreaCode, FsChartGroup[]>>>;

const toPaths = (text: string): [string, string][] =>
  text.split(' ').map((path) => path.split('.') as [string, string]);

export const COMPANY_FS_CHART_GROUPS: FsChartGroups = {
  perCapita: {
    cn: [
      {
        chartMetricsNamePathList: toPaths('m.ep_stn m.toi_pc m.oi_pc m.np_pc m.s_pc'),
      },
    ],
    hk: [
      {
        chartMetricsNamePathList: toPaths('m.ep_stn m.toi_pc m.oi_pc m.np_pc'),
      },
    ],
  },
  profit: [
    {
      chartMetricsNamePathList: toPaths(
        'm.wroe ps.wdroe m.roe_atoshaopc m.roe_adnrpatoshaopc m.rorwa m.roe m.l m.roa m.ta_to ps.gp_m m.np_s_r ps.npadnrpatoshaopc_npatoshopc_r m.roic m.roc',
      ),
    },
  ],
  growth: {
    cn: [
      {
        showRatioExpressionCalculateType: true,
        chartMetricsNamePathList: toPaths(
          'ps.oi ps.op ps.cp ps.np ps.npatoshopc ps.npadnrpatoshaopc ps.beps cfs.ncffoa m.fcf',
        ),
      },
    ],
    hk: [
      {
        showRatioExpressionCalculateType: true,
        chartMetricsNamePathList: toPaths(
          'ps.oi ps.gp ps.np ps.npatoshopc ps.nonifrs_op ps.nonifrs_opatoehopc ps.beps cfs.ncffoa',
        ),
      },
    ],
    us: [
      {
        showRatioExpressionCalculateType: true,
        chartMetricsNamePathList: toPaths('ps.toi ps.np ps.npatoshopc ps.beps cfs.ncffoa'),
      },
    ],
  },
  cashflow: [
    {
      chartMetricsNamePathList: toPaths(
        'm.crfscapls_oi_r m.ncffoa_op_r m.ncffoa_np_r m.crfscapls_ta_r m.ncffoa_fa_r m.fcf',
      ),
    },
  ],
  operationCapability: {
    cn: [
      {
        title: 'summarize',
        chartMetricsNamePathList: toPaths('m.m_ds bs.nwc'),
      },
      {
        title: 'downstream',
        chartMetricsNamePathList: toPaths('m.nraar_ds m.nr_ds m.rf_ds m.ar_ds m.ca_ds m.afc_ds m.cl_ds'),
      },
      {
        title: 'self',
        chartMetricsNamePathList: toPaths('m.i_ds m.fa_ds m.ta_to'),
      },
      {
        title: 'upstream',
        chartMetricsNamePathList: toPaths('m.npaap_ds m.np_ds m.ap_ds m.ats_ds'),
      },
    ],
    hk: [
      {
        title: 'downstream',
        chartMetricsNamePathList: toPaths('m.nraar_ds m.nr_ds m.rf_ds m.afc_ds'),
      },
      {
        title: 'self',
        chartMetricsNamePathList: toPaths('m.i_ds m.ppe_ds'),
      },
      {
        title: 'upstream',
        chartMetricsNamePathList: toPaths('m.npaap_ds m.np_ds m.ap_ds m.ats_ds'),
      },
    ],
    us: [
      {
        title: 'downstream',
        chartMetricsNamePathList: toPaths('m.ar_ds'),
      },
      {
        title: 'self',
        chartMetricsNamePathList: toPaths('m.i_ds m.ppe_ds'),
      },
      {
        title: 'upstream',
        chartMetricsNamePathList: toPaths('m.ap_ds'),
      },
    ],
  },
  costs: [
    {
      chartMetricsNamePathList: toPaths(
        'ps.gp_m ps.se_r ps.ae_r ps.rade_r ps.fe_r ps.foe_r ps.cp_r ps.op_s_r ps.ite_tp_r ps.np_s_r',
      ),
    },
  ],
  safety: {
    cn: [
      {
        title: 'long term solvency',
        chartMetricsNamePathList: toPaths('m.tl_ta_r m.lwi_ta_r m.lv_r'),
      },
      {
        title: 'short term solvency',
        chartMetricsNamePathList: toPaths('m.cabb_tcl_r m.c_r m.q_r'),
      },
    ],
    hk: [
      {
        title: 'long term solvency',
        chartMetricsNamePathList: toPaths('m.tl_ta_r'),
      },
      {
        title: 'short term solvency',
        chartMetricsNamePathList: toPaths('m.cabb_tcl_r m.c_r'),
      },
    ],
    us: [
      {
        title: 'long term solvency',
        chartMetricsNamePathList: toPaths('m.tl_ta_r'),
      },
      {
        title: 'short term solvency',
        chartMetricsNamePathList: toPaths('m.cabb_tcl_r'),
      },
    ],
  },
  bankMetrics: [
    {
      chartMetricsNamePathList: toPaths(
        'm.ct1car m.t1car m.car m.nim m.nis m.laatc_cd_r m.npl_tlaatc_r m.llr_npl_r m.llr_tlaatc_r m.tol_tlaatc_r m.lofmt3m_tlaatc_r m.rl_tlaatc_r m.rlofmt90d_tlaatc_r ps.c_i_r',
      ),
    },
  ],
  securityMetrics: [
    {
      chartMetricsNamePathList: toPaths(
        'm.pc_cnc m.pc_snc m.pc_nc m.pc_na m.pc_trcr m.pc_rcr m.pc_clr m.pc_lcr m.pc_nsfr m.pc_nc_na_r m.pc_nc_l_r m.pc_na_l_r m.pc_pesaid_nc_r m.pc_pnesaid_nc_r',
      ),
    },
  ],
  insuranceMetrics: [
    {
      chartMetricsNamePathList: toPaths(
        'm.ev m.evolahib m.evolib m.evohib bs.ccap bs.acap bs.mcap bs.coresr bs.compsr',
      ),
    },
  ],
};

/** Indices and industries differ only in what stands for the fixed assets of Hong Kong companies. */
const getOperationCapabilityGroups = (fixedAssets: 'fa_ds' | 'ppe_ds'): FsChartGroups[string] => ({
  cn: [
    {
      title: 'summarize',
      chartMetricsNamePathList: toPaths('m.m_ds bs.nwc'),
    },
    {
      title: 'downstream',
      chartMetricsNamePathList: toPaths('m.nraar_ds m.nr_ds m.rf_ds m.ar_ds m.ca_ds m.afc_ds m.cl_ds'),
    },
    {
      title: 'self',
      chartMetricsNamePathList: toPaths('m.i_ds m.fa_ds'),
    },
    {
      title: 'upstream',
      chartMetricsNamePathList: toPaths('m.npaap_ds m.np_ds m.ap_ds m.ats_ds'),
    },
  ],
  hk: [
    {
      title: 'downstream',
      chartMetricsNamePathList: toPaths('m.nraar_ds m.nr_ds m.rf_ds m.afc_ds'),
    },
    {
      title: 'self',
      chartMetricsNamePathList: toPaths(`m.i_ds m.${fixedAssets}`),
    },
    {
      title: 'upstream',
      chartMetricsNamePathList: toPaths('m.npaap_ds m.np_ds m.ap_ds m.ats_ds'),
    },
  ],
  us: [
    {
      title: 'downstream',
      chartMetricsNamePathList: toPaths('m.ar_ds'),
    },
    {
      title: 'self',
      chartMetricsNamePathList: toPaths('m.i_ds m.ppe_ds'),
    },
    {
      title: 'upstream',
      chartMetricsNamePathList: toPaths('m.ap_ds'),
    },
  ],
});

export const INDEX_FS_CHART_GROUPS: FsChartGroups = {
  profit: [
    {
      chartMetricsNamePathList: toPaths(
        'm.roe_atoshaopc m.roe_adnrpatoshaopc m.roe m.l m.roa m.ta_to m.np_s_r m.roic m.roc',
      ),
    },
  ],
  operationCapability: getOperationCapabilityGroups('fa_ds'),
  perCapita: [
    {
      chartMetricsNamePathList: toPaths('m.ep_stn m.toi_pc m.oi_pc m.np_pc m.s_pc'),
    },
  ],
  costs: [
    {
      chartMetricsNamePathList: toPaths(
        'ps.gp_m ps.se_r ps.ae_r ps.rade_r ps.fe_r ps.foe_r ps.op_s_r ps.ite_tp_r ps.np_s_r',
      ),
    },
  ],
  safety: [
    {
      title: 'long term solvency',
      chartMetricsNamePathList: toPaths('m.tl_ta_r m.lwi_ta_r m.lv_r'),
    },
    {
      title: 'short term solvency',
      chartMetricsNamePathList: toPaths('m.cabb_tcl_r m.c_r m.q_r'),
    },
  ],
  bankMetrics: [
    {
      chartMetricsNamePathList: toPaths(
        'm.laatc_cd_r m.npl_tlaatc_r m.llr_npl_r m.llr_tlaatc_r m.tol_tlaatc_r m.lofmt3m_tlaatc_r m.rl_tlaatc_r m.rlofmt90d_tlaatc_r ps.c_i_r',
      ),
    },
  ],
};

export const INDUSTRY_FS_CHART_GROUPS: FsChartGroups = {
  ...INDEX_FS_CHART_GROUPS,
  profit: [
    {
      chartMetricsNamePathList: toPaths('m.roe_atoshaopc m.roe_adnrpatoshaopc m.roe m.l m.ta_to m.np_s_r m.roic m.roc'),
    },
  ],
  operationCapability: getOperationCapabilityGroups('ppe_ds'),
};
