package zavlo;

import android.content.Context;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.File;
import java.io.IOException;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * The client that sends the requests of the app's script. When a connection breaks before the answer, it would send the request again by itself,
 * though the back end may have taken the first one: an order would be there twice. It never repeats what can be sent only once. Requests without
 * a body change nothing twice, and keep their second try.
 */
public final class Requests implements Interceptor {
  /** Goes before anything asks for a client. */
  public static void prepare(Context context) {
    // Made without the context, the client keeps no answers on the disk, where they would lie in plain text, also after a sign-out.
    OkHttpClientProvider.setOkHttpClientFactory(() -> OkHttpClientProvider.createClientBuilder().addInterceptor(new Requests()).build());
    // Earlier versions of the app have kept some.
    File[] kept = new File(context.getCacheDir(), "http-cache").listFiles();
    if (kept != null) for (File answer : kept) answer.delete();
  }

  @Override
  public Response intercept(Chain chain) throws IOException {
    Request request = chain.request();
    RequestBody body = request.body();
    return chain.proceed(body == null ? request : request.newBuilder().method(request.method(), new SentOnce(body)).build());
  }

  private static final class SentOnce extends RequestBody {
    private final RequestBody body;

    SentOnce(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
