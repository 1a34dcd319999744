const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The browser's console and the phones' debugger show the app's log; here it would bury the rest.
config.server.forwardClientLogs = false;

module.exports = config;
