const { addLines } = require('./addLines');

/**
 * On Android, OkHttp repeats a request whose connection breaks before the reply, an order too, which would be charged twice.
 * It never does so with a body that can be read only once. Requests without a body may go out again: they need it when a
 * kept connection has gone stale. One with a body would fail there, so it gets a new connection from servers that close
 * idle ones without a word, as all do that speak HTTP/1.
 *
 * The ping finds a dead HTTP/2 connection, which all requests share, and which would else stop them for many minutes. A
 * shorter interval would cut off uploads on a slow line, since pings wait behind them.
 */
module.exports = (config) =>
  addLines(config, 'MainApplication', {
    'import expo.modules.ExpoReactHostFactory': `
private class SentOnce(private val body: okhttp3.RequestBody) : okhttp3.RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun isOneShot() = true
  override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
}`,
    'override fun onCreate() {': `    val connections = okhttp3.ConnectionPool()
    // HTTP/2 says when it closes a connection.
    val closingSilently = java.util.Collections.synchronizedSet(mutableSetOf<String>())
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      client.connectionPool(connections)
      client.pingInterval(20, java.util.concurrent.TimeUnit.SECONDS)
      client.addInterceptor { chain ->
        val request = chain.request()
        val body = request.body?.let(::SentOnce)
        if (body != null && request.url.host in closingSilently) connections.evictAll()
        chain.proceed(request.newBuilder().method(request.method, body).build()).also {
          if (it.protocol <= okhttp3.Protocol.HTTP_1_1) closingSilently.add(request.url.host)
        }
      }
    }`,
  });
