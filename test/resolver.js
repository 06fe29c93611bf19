const reanimated = require('react-native-reanimated/jest/resolver');

// Reanimated's own resolver misses the browser variant of this one file (seen with 4.7.1).
module.exports = (request, options) =>
  reanimated(request.endsWith('/installUIRuntimeBindings') ? `${request}.web` : request, options);
