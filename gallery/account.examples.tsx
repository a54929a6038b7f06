import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { WalkthroughTooltip, type WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import type { Examples, Log } from './examples';

const tabs = [
  ['Products', 'box', 'Add Products To Your Website', 'Add Products with different variations like Size, Color, Quantity & categorize them into Collections here.'],
  ['Orders', 'orders', 'Record Sales & Create Invoices', 'View Online Orders, Record Sales, Create Invoices/Receipts & Process Orders by Marking as Paid, Delivered etc here.'],
  ['More', 'more', 'Do More With Zavlo', 'Use advanced features like Analytics, Custom Domain, Website Customisation & Integrations here.'],
] as const;

/** Three hints that open one another, as at the foot of the app. */
function TabHints({ first, log }: { first: number; log: Log }) {
  const hints = useRef<(WalkthroughTooltipRef | null)[]>([]);
  useEffect(() => hints.current[first]?.open(), [first]);
  const go = (from: number, to: number) => () => {
    log('go')(to);
    hints.current[from]?.close();
    hints.current[to]?.open();
  };
  return (
    <View style={{ flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.greyLighter }}>
      <View style={{ flexDirection: 'row', backgroundColor: Colors.white, paddingVertical: 12 }}>
        {tabs.map(([label, icon, title, description], index) => (
          <View key={label} style={{ flex: 1 }}>
            <WalkthroughTooltip ref={(hint) => { hints.current[index] = hint; }} position="top" contentTitle={title} contentDesc={description} hidePrevious={index === 0}
              onNext={go(index, index + 1)} onPrevious={go(index, index - 1)} tooltipProps={{ frame: { top: -4, height: 8 } }}>
              <View style={{ alignItems: 'center' }}><Icon name={icon} /><Text style={Typography.bodyMedium}>{label}</Text></View>
            </WalkthroughTooltip>
          </View>
        ))}
      </View>
    </View>
  );
}

function HeaderHint({ log }: { log: Log }) {
  const hint = useRef<WalkthroughTooltipRef>(null);
  useEffect(() => hint.current?.open(), []);
  return (
    <View style={{ flex: 1, padding: 16, alignItems: 'flex-end', backgroundColor: Colors.greyLighter }}>
      <WalkthroughTooltip ref={hint} hidePrevious nextBtnText="Okay" onNext={() => hint.current?.close()} contentTitle="Invoice Note"
        contentDesc="You can now create personalised invoice note. This is the general note that’ll be displayed on all of your invoices."
        renderHeader={() => <Text style={[Typography.bodySmall, { paddingHorizontal: 16, paddingVertical: 6, backgroundColor: Colors.greyLight }]}>What's new on this page.</Text>}
        childViewStyle={{ left: -8, right: -8 }} tooltipProps={{ onClose: log('onClose') }}>
        <Icon name="edit" color={Colors.primary} />
      </WalkthroughTooltip>
    </View>
  );
}

export const examples: Examples = {
  WalkthroughTooltip: {
    'at the foot, left': (log) => <TabHints first={0} log={log} />,
    'at the foot, right': (log) => <TabHints first={2} log={log} />,
    'at the top': (log) => <HeaderHint log={log} />,
  },
};
