/*
 * Supplies gallery examples for the account components and walkthrough hints, some of which have
 * to be opened or need data in the store. Small wrapper components do this on mount: some call
 * open() through a ref, others dispatch an account and locations. The examples map at the end
 * turns them into variants and passes on the gallery's log where a wrapper takes one. What an
 * example dispatches is not undone when it leaves, so a wrapper sets the values it relies on
 * itself.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Avatar } from '@/components/account/Avatar';
import { LocationList } from '@/components/account/LocationList';
import { MultiLocationSelect } from '@/components/account/MultiLocationSelect';
import { NewsHint } from '@/components/account/NewsHint';
import { SwitchLocationSheet } from '@/components/account/SwitchLocationSheet';
import { WhatsNewModal } from '@/components/account/WhatsNewModal';
import { Icon } from '@/components/icons/Icon';
import type { SheetRef } from '@/components/overlays/Sheet';
import { WalkthroughTooltip, type WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { Text } from '@/components/text/Text';
import { dispatch } from '@/state/dispatch';
import { setAssignedLocations, setCurrentLocation, setHasViewedLocationModal, setLocations } from '@/state/global/actions';
import { useAppSelector } from '@/state/rootState';
import { setAccountInfo } from '@/state/settings/actions';
import { Colors, Typography } from '@/theme';
import type { Examples, Log } from './examples';

/**
 * Label, icon, title and description. The as const makes these tuples and keeps the icon a literal
 * such as 'box' rather than any string. The place in the list is also the hint's index in
 * TabHints.
 */
const tabs = [
  [
    'Products',
    'box',
    'Add Products To Your Website',
    'Add Products with different variations like Size, Color, Quantity & categorize them into Collections here.',
  ],
  [
    'Orders',
    'orders',
    'Record Sales & Create Invoices',
    'View Online Orders, Record Sales, Create Invoices/Receipts & Process Orders by Marking as Paid, Delivered etc here.',
  ],
  ['More', 'more', 'Do More With Zavlo', 'Use advanced features like Analytics, Custom Domain, Website Customisation & Integrations here.'],
] as const;

/** Three hints that open one another, as at the foot of the app. */
function TabHints({ first, log }: { first: number; log: Log }) {
  // Filled by the ref callbacks below, one place per tab; React sets a place to null when its
  // tooltip is unmounted.
  const hints = useRef<(WalkthroughTooltipRef | null)[]>([]);
  useEffect(() => hints.current[first]?.open(), [first]);
  // Makes the handler for one step between neighbours. Next on the middle hint is go(1, 2): it
  // logs go(2), closes hint 1 and opens hint 2. Next on the last is go(2, 3); there is no hint 3,
  // so the optional call does nothing and the last hint just closes.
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
            <WalkthroughTooltip
              ref={(hint) => {
                hints.current[index] = hint;
              }}
              position="top"
              contentTitle={title}
              contentDesc={description}
              hidePrevious={index === 0}
              onNext={go(index, index + 1)}
              onPrevious={go(index, index - 1)}
              tooltipProps={{ frame: { top: -4, height: 8 } }}
            >
              <View style={{ alignItems: 'center' }}>
                <Icon name={icon} />
                <Text style={Typography.bodyMedium}>{label}</Text>
              </View>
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
      <WalkthroughTooltip
        ref={hint}
        hidePrevious
        nextBtnText="Okay"
        onNext={() => hint.current?.close()}
        contentTitle="Invoice Note"
        contentDesc="You can now create personalised invoice note. This is the general note that’ll be displayed on all of your invoices."
        renderHeader={() => (
          <Text style={[Typography.bodySmall, { paddingHorizontal: 16, paddingVertical: 6, backgroundColor: Colors.greyLight }]}>What's new on this page.</Text>
        )}
        childViewStyle={{ left: -8, right: -8 }}
        tooltipProps={{ onClose: log('onClose') }}
      >
        <Icon name="edit" color={Colors.primary} />
      </WalkthroughTooltip>
    </View>
  );
}

/**
 * The second has a long name and address and the third has no address, so the lists show both
 * cases.
 */
const locations = [
  { id: 1, name: 'Main store', address: '12 Admiralty Way, Lekki Phase 1, Lagos' },
  {
    id: 2,
    name: 'Oluwaseun Adebayo & Daughters Fabrics, Balogun Market branch',
    address: 'Shop 214, Block C, Balogun International Market, Lagos Island, Lagos',
  },
  { id: 3, name: 'Warehouse' },
];

/** The switcher of an owner, or of a staff member with so many locations. */
function Switcher({ staffLocations, current = 0 }: { staffLocations?: number; current?: number }) {
  // For an owner staffLocations is undefined: is_staff becomes 0 and slice(0, undefined) keeps all
  // three locations. With 1, is_staff becomes 1 and just 'Main store' is assigned. The viewed flag
  // is reset as well, since it could still hold what an earlier example left in the store.
  useEffect(() => {
    dispatch(setAccountInfo({ id: 1, name: 'Ada', is_staff: staffLocations ? 1 : 0 }));
    dispatch(setHasViewedLocationModal(false));
    dispatch(setLocations(locations));
    dispatch(setAssignedLocations(locations.slice(0, staffLocations)));
    // current is an index into locations, not an id: 1 picks the location with id 2.
    dispatch(setCurrentLocation(locations[current]!));
  }, [staffLocations, current]);
  return (
    <View style={{ flex: 1, padding: 16, backgroundColor: Colors.greyLighter }}>
      <MultiLocationSelect />
    </View>
  );
}

function News({ learnMoreLink }: { learnMoreLink?: string }) {
  // The account is dispatched after the first render, so the modal is held back until a name is in
  // the store.
  const isSignedIn = useAppSelector((state) => state.settings.account.name !== undefined);
  useEffect(() => {
    dispatch(setAccountInfo({ id: 1, name: 'Ada' }));
  }, []);
  return isSignedIn ? (
    <WhatsNewModal
      key_name="campaign_messaging_page"
      title="Introducing the latest updates on Campaigns"
      learnMoreLink={learnMoreLink}
      data={[
        { title: 'Campaign Filters', description: 'You can now view campaigns by their channel and by their state.' },
        { title: 'Failed messages', description: 'Send a campaign again to those customers alone whom it did not reach.' },
      ]}
    />
  ) : null;
}

/**
 * Created once, outside the component; a new navigator on each render would unmount its screen
 * every time.
 */
const Stack = createNativeStackNavigator();
/**
 * The gallery's App has no navigation container, so the hint brings its own, with a single screen.
 * The screen's content is a render function, which lets news reach it from the closure.
 */
const Hinted = ({ news }: { news?: string }) => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ORDERS">
        {() => (
          <View style={{ flex: 1, padding: 16, alignItems: 'flex-end' }}>
            <NewsHint
              flag="invoice_note_walkthrough"
              title="Invoice Note"
              text="You can now create personalised invoice note. This is the general note that’ll be displayed on all of your invoices."
              news={news}
            >
              <Icon name="notebook" color={Colors.primary} />
            </NewsHint>
          </View>
        )}
      </Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

function Choosing() {
  const sheet = useRef<SheetRef>(null);
  useEffect(() => sheet.current?.open(), []);
  return <SwitchLocationSheet sheet={sheet} locations={locations} current={locations[0]!} />;
}

export const examples: Examples = {
  Avatar: {
    'without a picture': () => (
      <View style={{ flexDirection: 'row', gap: 12, padding: 16 }}>
        {[24, 40, 48].map((size) => (
          <Avatar key={size} size={size} />
        ))}
      </View>
    ),
  },
  MultiLocationSelect: {
    // LocationList is also drawn by itself in this group, in states that would be hard to hold
    // still in the sheet: two ticks through selectedIds, and a switch from location 1 to 2 that
    // stays busy.
    switching: () => <Choosing />,
    'several ticked': () => (
      <View style={{ paddingTop: 16 }}>
        <LocationList locations={locations} selectedIds={[1, 2]} handleSelect={() => {}} />
      </View>
    ),
    'switching, under way': () => (
      <View style={{ paddingTop: 16 }}>
        <LocationList locations={locations} selectedId={1} busyId={2} handleSelect={() => {}} />
      </View>
    ),
    // Beside the owner, 'first choice of staff' is assigned the same three locations, so just
    // is_staff differs between the two.
    owner: () => <Switcher />,
    'long name': () => <Switcher current={1} />,
    'one location': () => <Switcher staffLocations={1} />,
    'first choice of staff': () => <Switcher staffLocations={3} />,
  },
  WhatsNewModal: {
    'with a link': () => <News learnMoreLink="https://example.com/news" />,
    'without a link': () => <News />,
  },
  NewsHint: {
    'of a page': () => <Hinted />,
    'with a line of its own': () => <Hinted news="Notes for your invoices" />,
  },
  WalkthroughTooltip: {
    'at the foot, left': (log) => <TabHints first={0} log={log} />,
    'at the foot, right': (log) => <TabHints first={2} log={log} />,
    'at the top': (log) => <HeaderHint log={log} />,
  },
};
