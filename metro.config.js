const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The browser's console and the phones' debugger show the app's log; here it would bury the rest.
config.server.forwardClientLogs = false;

// The same file by the name that its package knows: the other one costs a warning at every start.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context,
    name === 'react-native-web/dist/index' ? 'react-native-web' : name,
    platform,
  );

module.exports = config;
