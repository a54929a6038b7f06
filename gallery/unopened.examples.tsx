/*
 * Draws dialogs and sheets that are open from the start, in two ways. Dialogs controlled by a flag
 * go through Owner, which keeps the flag in state and passes it to its children together with a
 * function that closes them. Sheets have no flag here: they are opened through a ref once they are
 * mounted. Owner also supplies a navigator, whereas the sheets are drawn without one.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import type { SheetRef } from '@/components/overlays/Sheet';
import { HubDialogs } from '@/features/integrations/hub/HubDialogs';
import { PaymentMethodSheets } from '@/features/integrations/hub/PaymentMethodSheets';
import { DeleteCampaign, ResendCampaign } from '@/features/messaging/campaigns/details/CampaignQuestions';
import type { MessagingCampaign } from '@/features/messaging/types';
import { HowZavloBetaTestingWorks } from '@/features/themes/beta/HowZavloBetaTestingWorks';
import { TemporaryAccessNoticeModal } from '@/features/themes/beta/TemporaryAccessNoticeModal';
import { NewThemesIntroModal } from '@/features/themes/hub/NewThemesIntroModal';
import type { Examples, Log } from './examples';

// What no control of the app opens so far. It is finished, and can be seen here alone.

const Stack = createNativeStackNavigator();

/** Some of them close or open screens. */
const OnScreen = ({ children }: { children: ReactNode }) => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Page">{() => children}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

/** Draws a dialog with its owner's flag. */
function Owner({ log, children }: { log: Log; children: (isVisible: boolean, close: () => void) => ReactNode }) {
  const [isVisible, setVisible] = useState(true);
  const close = () => {
    // log('close') only makes the reporting function; the second pair of parentheses calls it.
    log('close')();
    setVisible(false);
  };
  // The children are a function, so every change of the flag calls them again with the new value.
  return <OnScreen>{children(isVisible, close)}</OnScreen>;
}

function Introduction() {
  const sheet = useRef<SheetRef>(null);
  // An effect runs after refs are attached, so the sheet can be reached here but not during
  // drawing. The empty list opens it once; a sheet that has been closed stays closed when this
  // draws again.
  useEffect(() => sheet.current?.open(), []);
  return <NewThemesIntroModal ref={sheet} />;
}

function PaymentSheet({ method }: { method: 'paystack' | 'bankTransfer' }) {
  const paystack = useRef<SheetRef>(null);
  const bankTransfer = useRef<SheetRef>(null);
  // Both refs are handed over, but only the sheet that was asked for is opened. A changed method
  // would open the other one without closing the first.
  useEffect(() => (method === 'paystack' ? paystack : bankTransfer).current?.open(), [method]);
  return <PaymentMethodSheets paystack={paystack} bankTransfer={bankTransfer} />;
}

/**
 * Shared by the delete and the resend question. Its single entry has failed.
 */
const campaign: MessagingCampaign = { id: 7, name: 'payday sale', type: 'sms', entries: [{ recipient: '0805', status: 'failed' }] };

/**
 * HubDialogs expects the name of the dialog to show rather than a flag, so true becomes
 * 'chargeInformation' and false becomes undefined.
 */
export const examples: Examples = {
  themes: {
    NewThemesIntroModal: () => <Introduction />,
    HowZavloBetaTestingWorks: (log) => (
      <Owner log={log}>
        {(isVisible, close) => <HowZavloBetaTestingWorks isModalVisible={isVisible} closeModal={close} showBottomButton optInSuccess={log('optInSuccess')} />}
      </Owner>
    ),
    TemporaryAccessNoticeModal: (log) => (
      <Owner log={log}>
        {(isVisible, close) => (
          <TemporaryAccessNoticeModal isModalVisible={isVisible} closeModal={close} themeId={12} purcahseThemneWithCoupon={log('purcahseThemneWithCoupon')} />
        )}
      </Owner>
    ),
  },
  integrations: {
    'Paystack goes': () => <PaymentSheet method="paystack" />,
    'bank transfers come': () => <PaymentSheet method="bankTransfer" />,
    'who pays the charges': (log) => (
      <Owner log={log}>
        {(isVisible, close) => (
          <HubDialogs
            shown={isVisible ? 'chargeInformation' : undefined}
            close={close}
            isUnlinking={false}
            unlinkMeta={log('unlinkMeta')}
            disconnectGoogle={log('disconnectGoogle')}
          />
        )}
      </Owner>
    ),
  },
  campaigns: {
    DeleteCampaign: (log) => <Owner log={log}>{(isVisible, close) => <DeleteCampaign campaign={campaign} isVisible={isVisible} close={close} />}</Owner>,
    ResendCampaign: (log) => <Owner log={log}>{(isVisible, close) => <ResendCampaign campaign={campaign} isVisible={isVisible} close={close} />}</Owner>,
  },
};
