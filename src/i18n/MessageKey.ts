import type account from './messages/zh/account';
import type charts from './messages/zh/charts';
import type common from './messages/zh/common';
import type company from './messages/zh/company';
import type controls from './messages/zh/controls';
import type dashboards from './messages/zh/dashboards';
import type errors from './messages/zh/errors';
import type labels from './messages/zh/labels';
import type navigation from './messages/zh/navigation';
import type lateCompany from './messages/zh/late/company';
import type compare from './messages/zh/late/compare';
import type community from './messages/zh/late/community';
import type companyDashboards from './messages/zh/late/company-dashboards';
import type companyOwners from './messages/zh/late/company-owners';
import type followed from './messages/zh/late/followed';
import type fund from './messages/zh/late/fund';
import type fundDashboards from './messages/zh/late/fund-dashboards';
import type help from './messages/zh/late/help';
import type hotMetrics from './messages/zh/late/hot-metrics';
import type ii from './messages/zh/late/ii';
import type iiDashboards from './messages/zh/late/ii-dashboards';
import type macro from './messages/zh/late/macro';
import type macroLabels from './messages/zh/late/macro-labels';
import type metrics from './messages/zh/late/metrics';
import type notifications from './messages/zh/late/notifications';
import type posts from './messages/zh/late/posts';
import type shared from './messages/zh/late/shared';
import type userCentre from './messages/zh/late/user-centre';
import type siteNavigation from './messages/zh/late/site-navigation';

/** Every message that has a wording: what a component takes as this type, the type check knows to be there. */
export type MessageKey = string &
  (
    | keyof typeof account
    | keyof typeof charts
    | keyof typeof common
    | keyof typeof company
    | keyof typeof controls
    | keyof typeof dashboards
    | keyof typeof errors
    | keyof typeof labels
    | keyof typeof navigation
    | keyof typeof lateCompany
    | keyof typeof compare
    | keyof typeof community
    | keyof typeof companyDashboards
    | keyof typeof companyOwners
    | keyof typeof followed
    | keyof typeof fund
    | keyof typeof fundDashboards
    | keyof typeof help
    | keyof typeof hotMetrics
    | keyof typeof ii
    | keyof typeof iiDashboards
    | keyof typeof macro
    | keyof typeof macroLabels
    | keyof typeof metrics
    | keyof typeof notifications
    | keyof typeof posts
    | keyof typeof shared
    | keyof typeof userCentre
    | keyof typeof siteNavigation
  );
