import type { Routes } from '../http';

export const siteRoutes: Routes = {
  'POST site/app/native-latest': () => ({ versionCode: 1, versionBuild: '1.0.0', url: '' }),
  'POST site/app/latest': () => ({ version: '1.0.0' }),
};
