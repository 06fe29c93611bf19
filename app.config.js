module.exports = ({ config }) => {
  const { ORVANEL_KIT, EXPO_PUBLIC_WEB_ORIGIN } = process.env;
  // The gallery of shared components (npm run kit) is the same project with routes of its own.
  if (ORVANEL_KIT) return { ...config, extra: { ...config.extra, router: { root: 'kit/app' } } };
  if (!EXPO_PUBLIC_WEB_ORIGIN) return config;

  // Android hands over the links of the site that the app is built for.
  const host = new URL(EXPO_PUBLIC_WEB_ORIGIN).hostname.replace(/^www\./, '');
  const intentFilters = config.android.intentFilters.map((filter) => ({
    ...filter,
    data: [`www.${host}`, host].map((name) => ({ scheme: 'https', host: name })),
  }));
  return { ...config, android: { ...config.android, intentFilters } };
};
