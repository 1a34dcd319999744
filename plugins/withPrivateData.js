// Keeps the account's data out of places that signing out cannot clear: HTTP disk caches and backups.
// Expo's fetch ignores the `cache` option, so its native clients are configured instead.
// Android needs no backup rule here: expo-secure-store's rules back up shared preferences only.
const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const SWIFT = `
    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.urlCache = nil
      return configuration
    }
    // The database and the debug log live in Documents.
    var documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
    var resourceValues = URLResourceValues()
    resourceValues.isExcludedFromBackup = true
    try? documents.setResourceValues(resourceValues)
`;

const KOTLIN = `
    // Without a context, the client has no disk cache. By default, it waits for data forever.
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .readTimeout(30, java.util.concurrent.TimeUnit.SECONDS)
        .build()
    }`;

module.exports = (config) =>
  withAppDelegate(
    withMainApplication(config, insertAfter(/super\.onCreate\(\)/, KOTLIN)),
    insertAfter(/didFinishLaunchingWithOptions[^{]*\{/, SWIFT),
  );
