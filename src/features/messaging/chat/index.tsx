/*
 * Shows one conversation and, to those who may manage messaging, the means to answer it. The
 * route's id selects the conversation, whose name then goes into the customer link, the sends and
 * the chat context. Quick actions and the composer start work, while the sheets, the status band,
 * the media help and the image viewer lie over the messages and open from state or refs held here.
 * Messages reach the viewer and the help through the context instead of props.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useMemo, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBand } from '@/components/headers/HeaderBand';
import { Screen } from '@/components/headers/Screen';
import { ImageViewer } from '@/components/images/ImageViewer';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { useSheetFor } from '@/components/overlays/useSheetFor';
import { mayManage } from '@/features/auth/public';
import { avatarOf, fetchAllCustomers } from '@/features/customers/public';
import { getMetaIntegrations } from '@/features/integrations/public';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { Colors, Layout } from '@/theme';
import { textOf } from '@/utils/answer';
import { getConversationName } from '../logic/conversations';
import { clearConversationUnreadMessagesCount } from '../state/actions';
import { ChatHeader } from './ChatHeader';
import { Composer } from './Composer';
import { ChatContext } from './context';
import { MediaHelp } from './MediaHelp';
import { MessageList } from './MessageList';
import { OrderSheets, type OrderPurpose } from './orders/OrderSheets';
import { QuickActions } from './QuickActions';
import { useCustomerLink } from './useCustomerLink';
import { useOpenConversation } from './useOpenConversation';
import { useReturnActions } from './useReturnActions';
import { useSends } from './useSends';
import { useStatusMessage } from './useStatusMessage';

/** One conversation on Instagram. A link may have brought its id as a number. */
export default function MessageChat() {
  const id = textOf(useParams('MESSAGE_CHAT').id);
  // Called in every render, before the early return, so the order of hooks stays the same with and
  // without an id.
  useLeaveWhen(!id);
  return id ? <Chat id={id} /> : null;
}

/**
 * Mounted only with a non-empty id, so the hooks below need no check for a missing one. The
 * conversation itself may still be undefined.
 */
function Chat({ id }: { id: string }) {
  const { bottom } = useSafeAreaInsets();
  const conversation = useOpenConversation(id);
  const igid = useAppSelector((state) => getMetaIntegrations(state)?.igid);
  const mayWrite = useAppSelector(mayManage('messaging'));
  const name = getConversationName(conversation);
  const sends = useSends(conversation);
  const link = useCustomerLink(conversation, name);
  useReturnActions({ name, sends, link });

  const [status, showStatusMessage] = useStatusMessage();
  // Closing changes only isOpen; the uri stays until the next openImage.
  const [image, setImage] = useState({ uri: '', isOpen: false });
  // The subject of this sheet is what an order is chosen for: QuickActions opens it with a purpose
  // and OrderSheets acts on it.
  const orders = useSheetFor<OrderPurpose>();
  const mediaHelp = useRef<SheetRef>(null);

  useEffect(() => {
    dispatch(fetchAllCustomers());
  }, []);
  const isShown = useIsFocused();
  // An id instead of the count, so the effect below runs when messages become unread, not for each
  // further one: a count going from 0 to 1 turns undefined into the id, one going from 2 to 3
  // changes nothing.
  const unreadId = conversation?.unreadMessagesCount ? conversation.id : undefined;
  useEffect(() => {
    // While another screen is in front the conversation stays unread. Coming back changes isShown,
    // which runs this again.
    if (isShown && unreadId) dispatch(clearConversationUnreadMessagesCount(unreadId));
  }, [isShown, unreadId]);

  const picture = avatarOf({ id: 0, avatar: conversation?.profile_pic });
  // Components that call useChat render again whenever this object is a new one. A changed status
  // text or an opened image renders Chat but leaves the object as it is. The two callbacks need no
  // dependencies, since the state setter and the ref never change.
  const chat = useMemo(
    () => ({
      name,
      picture,
      igid,
      openImage: (uri: string) => setImage({ uri, isOpen: true }),
      openMediaHelp: () => mediaHelp.current?.open(),
    }),
    [name, picture, igid],
  );
  // The bottom inset is added only by the foot, so it goes away together with the composer. What
  // lies over the messages stands outside KeyboardAvoidingView and is not pushed up by its
  // padding.
  return (
    <ChatContext value={chat}>
      <Screen style={styles.page}>
        <StatusBar style="dark" />
        <ChatHeader username={conversation?.username} link={link} />
        <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
          <MessageList messages={conversation?.messages} />
          {mayWrite ? (
            <View style={[styles.foot, { paddingBottom: bottom }]}>
              <QuickActions link={link} chooseOrder={orders.open} />
              <Composer
                igsid={conversation?.igsid}
                send={sends.sendTextMessageToIG}
                sendPicture={sends.pickAndSendImageMessageToIG}
                isUploading={sends.isUploading}
              />
            </View>
          ) : null}
        </KeyboardAvoidingView>
        <ActivityIndicatorInternal isVisible={link.isLinking} />
        <HeaderBand text={status} />
        <OrderSheets sheet={orders} customer={link.customer} name={name} sends={sends} showStatusMessage={showStatusMessage} />
        <MediaHelp ref={mediaHelp} />
        <ImageViewer isVisible={image.isOpen} uri={image.uri} handleClose={() => setImage({ ...image, isOpen: false })} />
      </Screen>
    </ChatContext>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  foot: { borderTopWidth: 1, borderColor: Colors.borderGrey },
});
