interface AnalyticsTracker {
  track: (name: string, data?: Record<string, unknown>) => unknown;
}

/** Tells the web-analytics service of an event; nothing is sent while its script isn't loaded. */
export function trackEvent(name: string, data?: Record<string, unknown>): void {
  (window as { webAnalytics?: AnalyticsTracker }).webAnalytics?.track(name, data);
}
