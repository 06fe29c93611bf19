// First of all, so that whatever loads next can already translate.
import '@/i18n/i18n';
import '@/theme/global.css';

export { RootLayout as default } from '@/shell/RootLayout';
export { RouteError as ErrorBoundary } from '@/shell/RouteError';

// A screen opened by a link has the drawer beneath it, so that Back leads home.
export const unstable_settings = { anchor: '(drawer)' };
