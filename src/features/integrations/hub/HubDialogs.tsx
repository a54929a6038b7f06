/*
 * Holds the dialogs of the connected apps, of which one at most is visible, since each compares
 * `shown` with its own name. The parent owns that value: the dialogs only call back, and it
 * decides what comes next, such as 'metaUnlinked' once the unlinking is done. Dismissing a dialog
 * and pressing "Cancel" both end in `close`.
 */
import { Icon, type IconName } from '@/components/icons/Icon';
import { CenterModal } from '@/components/overlays/CenterModal';
import { Text } from '@/components/text/Text';
import { Colors, StyleConstants, Typography } from '@/theme';

/**
 * A new name needs a `CenterModal` of its own below; without one it compiles but shows nothing.
 */
export type HubDialog = 'unlinkMeta' | 'metaUnlinked' | 'disconnectGoogle' | 'googleDisconnected' | 'chargeInformation';

interface HubDialogsProps {
  /**
   * Undefined hides them all.
   */
  shown: HubDialog | undefined;
  close: () => void;
  /**
   * Shows on the button of the Meta dialog, which stays open until the parent changes `shown`.
   */
  isUnlinking: boolean;
  /**
   * Returns unknown so that an async function can be passed as it is.
   */
  unlinkMeta: () => unknown;
  disconnectGoogle: () => void;
}

/**
 * A function and not a component, as `ModalIcon` is given a finished element.
 */
const iconOf = (name: IconName) => <Icon name={name} size={48} color={Colors.primary} />;
/**
 * Shared by the two dialogs that take a connection away. It is spread first, so a prop written
 * after it wins; `close` isn't known out here, so each dialog adds the handler for "Cancel"
 * itself.
 */
const danger = { modalButtonConfig: StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER, hasSecondaryText: true, secondaryText: 'Cancel' };

/** What the connected apps ask before they go, and say afterwards. */
export const HubDialogs = ({ shown, close, isUnlinking, unlinkMeta, disconnectGoogle }: HubDialogsProps) => (
  <>
    <CenterModal
      {...danger}
      isModalVisible={shown === 'unlinkMeta'}
      handleModalDismiss={close}
      ModalIcon={iconOf('meta')}
      modalTitle="Unlink Meta"
      modalBody="Your Zavlo store will no longer have access to Facebook and Instagram."
      modalButtonTitle="Unlink Meta"
      modalButtonLoading={isUnlinking}
      handleModalButtonPress={unlinkMeta}
      handleSecondaryTextPress={close}
    />
    <CenterModal
      isModalVisible={shown === 'metaUnlinked'}
      handleModalDismiss={close}
      ModalIcon={iconOf('check-circle')}
      modalBody="You’ve successfully unlinked Meta. You can link it back at any time from the Connected Apps page."
    />
    <CenterModal
      {...danger}
      isModalVisible={shown === 'disconnectGoogle'}
      handleModalDismiss={close}
      ModalIcon={iconOf('google')}
      modalTitle="Are you sure you want to disconnect your GMB profile?"
      modalBody="Your Zavlo store GMB profile will no longer be visible on google."
      modalButtonTitle="Yes, disconnect"
      handleModalButtonPress={disconnectGoogle}
      handleSecondaryTextPress={close}
    />
    <CenterModal
      isModalVisible={shown === 'googleDisconnected'}
      handleModalDismiss={close}
      ModalIcon={iconOf('check-circle')}
      modalBody={
        <>
          <Text style={Typography.bodyBigSemiBold}>Disconnection Successful!</Text>
          {'\n'}Your Zavlo store GMB profile is no longer visible on Google.
        </>
      }
    />
    <CenterModal
      isModalVisible={shown === 'chargeInformation'}
      handleModalDismiss={close}
      hasDismissButton={false}
      ModalIcon={iconOf('info')}
      modalBody="By checking this, you’re allowing your customers pay the transactions charge."
    />
  </>
);
