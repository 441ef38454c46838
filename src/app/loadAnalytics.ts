import { ANALYTICS_CONFIG } from '@/constants';

/** The web-analytics service tracks pages and events by its own script. */
export function loadAnalytics(): void {
  const { HOST, WEBSITE_ID } = ANALYTICS_CONFIG.production;
  if (!HOST) return;
  const script = document.createElement('script');
  script.async = true;
  script.dataset['websiteId'] = WEBSITE_ID.HYBRID_APP;
  script.src = `${HOST}/script.js`;
  document.head.append(script);
}
