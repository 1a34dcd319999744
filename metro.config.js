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

/** Imports that libraries make for parts the browser build never renders: 27 KB gzipped. */
function isUnusedOnWeb(name, origin) {
  // Our lists are FlashLists.
  if (/\/Animated(Flat|Section)List\.js$/.test(name)) return true;
  // Only the navigators' own header and tab bar need `color`, and native screens are optional.
  return origin.includes('@react-navigation') && ['color', 'react-native-screens'].includes(name);
}

config.resolver.resolveRequest = (context, name, platform) => {
  const origin = context.originModulePath;
  if (platform === 'web' && isUnusedOnWeb(name, origin)) return { type: 'empty' };
  return context.resolveRequest(context, getReplacement(name, origin, platform), platform);
};

module.exports = config;
