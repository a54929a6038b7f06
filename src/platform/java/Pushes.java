package zavlo;

import android.os.Bundle;
import com.freshchat.consumer.sdk.Freshchat;
import com.google.firebase.messaging.RemoteMessage;
import expo.modules.notifications.service.ExpoFirebaseMessagingService;
import io.customer.messagingpush.CustomerIOFirebaseMessagingService;
import java.util.Map;

/**
 * The system gives every push to one service: this one hands each to whom it belongs, also while the app is closed. What the system itself has
 * shown doesn't come here; the app's script asks whose it was when it is tapped.
 */
public final class Pushes extends ExpoFirebaseMessagingService {
  @Override
  public void onMessageReceived(RemoteMessage message) {
    if (CustomerIOFirebaseMessagingService.Companion.onMessageReceived(this, message, true)) return;
    Bundle data = new Bundle();
    for (Map.Entry<String, String> entry : message.getData().entrySet()) data.putString(entry.getKey(), entry.getValue());
    if (Freshchat.getInstance(this).isFreshchatNotification(data)) Freshchat.handleFcmMessage(this, data);
    else super.onMessageReceived(message);
  }
}
