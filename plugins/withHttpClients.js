// Configures the HTTP clients behind Expo's fetch. It ignores the `cache` option, so the disk caches,
// which signing out could not clear, are switched off here.
const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const SWIFT = `
    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.urlCache = nil
      return configuration
    }
`;

const KOTLIN = `
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      val connections = okhttp3.ConnectionPool()
      var lastRequest = android.os.SystemClock.elapsedRealtime()
      var lastEviction = lastRequest
      // Without a context, the client has no disk cache.
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .connectionPool(connections)
        // After a timeout of its own, the client replaces a dead connection; after a cancelled request
        // it does not. So this must be shorter than REQUEST_TIMEOUT in src/server/model/http.ts.
        .readTimeout(25, java.util.concurrent.TimeUnit.SECONDS)
        .addInterceptor { chain ->
          val request = chain.request()
          val body = request.body
          // Idle connections may be dead. The client checks them only before a write, after 10 s on a
          // clock that stops while the phone sleeps.
          synchronized(connections) {
            val now = android.os.SystemClock.elapsedRealtime()
            if (now - lastRequest >= 90_000 || (body != null && now - lastEviction >= 3000)) {
              connections.evictAll()
              lastEviction = now
            }
            lastRequest = now
          }
          // When a connection breaks, the client repeats the request, which the service may have
          // processed. A one-shot body prevents that. Token requests, the only forms, may be repeated.
          val type = body?.contentType()
          if (body == null || type?.type == "multipart" || type?.subtype == "x-www-form-urlencoded") {
            chain.proceed(request)
          } else {
            val oneShotBody = object : okhttp3.RequestBody() {
              override fun contentType() = type
              override fun contentLength() = body.contentLength()
              override fun isOneShot() = true
              override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
            }
            chain.proceed(request.newBuilder().method(request.method, oneShotBody).build())
          }
        }
        .build()
    }`;

module.exports = (config) =>
  withAppDelegate(
    withMainApplication(config, insertAfter(/super\.onCreate\(\)/, KOTLIN)),
    insertAfter(/didFinishLaunchingWithOptions[^{]*\{/, SWIFT),
  );
