package com.norvale.quorid

import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.IOException
import java.net.Inet6Address
import java.net.ProtocolException
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Dns
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Request
import okhttp3.Response
import okhttp3.internal.http2.ConnectionShutdownException
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException
import okio.Buffer

/** Makes the HTTP clients behind `fetch`, `XMLHttpRequest` and images. */
object HttpClientFactory : OkHttpClientFactory {

  override fun createNewNetworkModuleClient(): OkHttpClient =
    OkHttpClientProvider.createClientBuilder()
      .addNetworkInterceptor(SendWritesOnce)
      // Most servers close an idle connection after 60 seconds or more. A write that is sent at that moment would fail.
      .connectionPool(ConnectionPool(5, 50, TimeUnit.SECONDS))
      .dns(IPv4First)
      // A router can forget a connection without closing it. Without pings, HTTP/2 would use it for many minutes more.
      // A shorter interval would break off slow downloads, because the response to a ping waits behind their data.
      .pingInterval(60, TimeUnit.SECONDS)
      .build()
}

/** OkHttp tries a server's addresses in turn. Where IPv6 doesn't work, the first one would use up the time limit. */
private object IPv4First : Dns {
  override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
}

/**
 * If a kept connection breaks before the response, OkHttp sends the request again, although the server may have carried
 * it out: a comment would be posted twice. Of the POST requests, only GraphQL queries may be repeated.
 */
private object SendWritesOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    try {
      return chain.proceed(request)
    } catch (failure: IOException) {
      val isUnsent = failure is ConnectionShutdownException
      // A server refuses a request before it carries it out, for example when it is about to restart.
      val isRefused = failure is StreamResetException && failure.errorCode == ErrorCode.REFUSED_STREAM
      if (isUnsent || isRefused || request.method != "POST" || isGraphQLQuery(request)) throw failure
      // OkHttp repeats no request after an exception of this type.
      throw ProtocolException(failure.message).initCause(failure)
    }
  }

  /** The body is one operation or a list of them, each with its document as `query`. */
  private fun isGraphQLQuery(request: Request): Boolean {
    if (!request.url.encodedPath.endsWith("/graphql")) return false
    val json = Buffer().also { request.body?.writeTo(it) }.readUtf8()
    // What users write can't look like a document, because its quotes are escaped.
    val documents = json.split("\"query\":\"").drop(1)
    return documents.isNotEmpty() && documents.all { it.startsWith("query ") }
  }
}
