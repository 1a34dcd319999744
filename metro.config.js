const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The browser's console and the phones' debugger show the app's log; here it would bury the rest.
config.server.forwardClientLogs = false;

function getReplacement(name, origin, platform) {
  // The same file by the name that its package knows: the other one costs a warning at every start.
  if (name === 'react-native-web/dist/index') return 'react-native-web';
  if (platform === 'web' && name === './utils/measureLayout' && origin.includes('flash-list')) {
    return require.resolve('./src/platform/measureListLayout.web.ts');
  }
  return name;
}

config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context,
    getReplacement(name, context.originModulePath, platform),
    platform,
  );

module.exports = config;
