// The gallery of shared components (npm run kit) is the same project with routes of its own.
module.exports = ({ config }) =>
  process.env.ORVANEL_KIT ? { ...config, extra: { ...config.extra, router: { root: 'kit/app' } } } : config;
