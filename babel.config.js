/** Expo's own settings. Only a browser needs no second copy of all that animates, written as text for another thread. */
module.exports = (api) => {
  if (api.caller((caller) => caller?.platform) !== 'web') return { presets: ['babel-preset-expo'] };
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
