module.exports = ({ config }) => {
  const { ORVANEL_KIT, EXPO_PUBLIC_WEB_ORIGIN } = process.env;
  // The gallery of shared components (npm run kit) is the same project with routes of its own.
  if (ORVANEL_KIT) return { ...config, extra: { ...config.extra, router: { root: 'kit/app' } } };

  const plugins = speaksPlainHttp(process.env)
    ? [...config.plugins, ['expo-build-properties', { android: { usesCleartextTraffic: true } }]]
    : config.plugins;
  if (!EXPO_PUBLIC_WEB_ORIGIN) return { ...config, plugins };

  // Android hands over the links of the site that the app is built for.
  const host = new URL(EXPO_PUBLIC_WEB_ORIGIN).hostname.replace(/^www\./, '');
  const intentFilters = config.android.intentFilters.map((filter) => ({
    ...filter,
    data: [`www.${host}`, host].map((name) => ({ scheme: 'https', host: name })),
  }));
  return { ...config, plugins, android: { ...config.android, intentFilters } };
};

/** Android lets no app speak to a service without encryption unless it says so, as for the stand-in on this machine. */
function speaksPlainHttp({ EXPO_PUBLIC_API_ORIGIN, EXPO_PUBLIC_AUTH_ORIGIN, EXPO_PUBLIC_FILE_ORIGIN }) {
  const origins = [EXPO_PUBLIC_API_ORIGIN, EXPO_PUBLIC_AUTH_ORIGIN, EXPO_PUBLIC_FILE_ORIGIN];
  return origins.some((origin) => !origin || origin.startsWith('http:'));
}
