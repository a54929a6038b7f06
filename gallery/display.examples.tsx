/*
 * Shows the display components in the gallery, from labels and status badges to progress bars,
 * carousels and empty states. Much is drawn straight from the fixed lists near the top, which
 * include extremes such as a missing figure. Channels, PagesByHand and Steps are components
 * because they have something to remember: they keep it in useState and pass it down, so that a
 * press moves the picture on. Where a variant takes the log, presses are printed below it as well.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { IdentityCard } from '@/assets/pictures/IdentityCard';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Carousel } from '@/components/display/Carousel';
import { CenteredDivider } from '@/components/display/CenteredDivider';
import { ConfettiGif } from '@/components/display/ConfettiGif';
import { Divider } from '@/components/display/Divider';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { FailedLoad } from '@/components/display/FailedLoad';
import { GradientCard } from '@/components/display/GradientCard';
import { OrderStatus } from '@/components/display/OrderStatus';
import { PageDots } from '@/components/display/PageDots';
import { Pages } from '@/components/display/Pages';
import { ProgressBar } from '@/components/display/ProgressBar';
import { SalesChannelCard } from '@/components/display/SalesChannelCard';
import { SkeletonItem } from '@/components/display/SkeletonItem';
import { Spacer } from '@/components/display/Spacer';
import { StatCard } from '@/components/display/StatCard';
import { StepVisualItem } from '@/components/display/StepVisualItem';
import { TagLabel } from '@/components/display/TagLabel';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { SALES_CHANNEL_VALUES_ITEMS } from '@/constants/salesChannels';
import { Colors } from '@/theme';
import type { Examples, Log } from './examples';

const column = { padding: 16, gap: 16 };
/**
 * The as const keeps 'row', 'wrap' and 'center' literal types, which the style props ask for;
 * without it they would widen to string. Variants spread it to add their own padding.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center' } as const;
/**
 * Drawn twice in the same order, full size and dense, so the two can be compared badge by badge.
 * The values serve as React keys too, so none may occur twice. 'on_hold' stands in small letters
 * among values in capitals, which gives the badge one of another form.
 */
const statuses = [
  'PAID',
  'UNPAID',
  'REFUNDED',
  'PENDING',
  'PARTIALLY_PAID',
  'PARTIALLY_REFUNDED',
  'DRAFT',
  'OPEN',
  'PROCESSING',
  'COMPLETED',
  'CANCELLED',
  'UNFULFILLED',
  'PARTIALLY_SHIPPED',
  'SHIPPED',
  'DELIVERED',
  'RETURNED',
  'on_hold',
  '',
];
/**
 * Title and today's figure, from seven digits down to none at all. StatCard receives the figure as
 * stats: { today }, under the name that currentTimeline selects. The example marks index 3 as the
 * last child, so adding or removing an entry here means changing that number as well.
 */
const stats = [
  ['Sales', 2_500_000],
  ['Orders', 123_456],
  ['Expenses', 99_999],
  ['Customers', undefined],
] as const;

/**
 * Draws a card per sales channel, with 'whatsapp' selected at first and 'amazon' disabled. A card
 * can also hand back a list through setSalesChannel; the log then shows just the values of the
 * entries whose status is truthy, not the whole objects.
 */
function Channels({ log }: { log: Log }) {
  const [origin, setOrigin] = useState('whatsapp');
  return (
    <View style={{ padding: 13, flexDirection: 'row', flexWrap: 'wrap' }}>
      {SALES_CHANNEL_VALUES_ITEMS.map((channel) => (
        <SalesChannelCard
          key={channel.origin}
          items={channel}
          title={channel.title}
          value={channel.value}
          selected={channel.origin === origin}
          disabled={channel.origin === 'amazon'}
          columnWidth="30%"
          onPress={(next) => {
            // The card passes its origin. Storing it selects that card and takes the mark off the
            // one before, since the cards compare themselves with this single value.
            log('onPress')(next);
            setOrigin(next);
          }}
          setSalesChannel={(list) => log('setSalesChannel')(list.filter(({ status }) => status).map(({ value }) => value))}
        />
      ))}
    </View>
  );
}

/**
 * Gives both the page contents and the labels of the dots, so the two agree in number and order.
 */
const pages = ['First', 'Second', 'Third'];
function PagesByHand() {
  // Starts at index 1, on 'Second', so there is a page to turn to on either side. Pages and
  // PageDots share the value and its setter: whichever changes it, the other follows.
  const [current, setCurrent] = useState(1);
  return (
    <View style={{ height: 160 }}>
      <Pages
        current={current}
        changePage={setCurrent}
        pages={pages.map((title) => (
          <View key={title} style={column}>
            <Text>{title}</Text>
          </View>
        ))}
      />
      <PageDots labels={pages} current={current} changePage={setCurrent} />
    </View>
  );
}

function Steps() {
  // Drives just the first bar: one press takes it from 1 of 4 to 2 of 4. The other two are fixed,
  // one at 0 of 0, where a plain division would give NaN, and one at 3 of 4 with its height set to
  // 8.
  const [step, setStep] = useState(1);
  return (
    <View style={{ padding: 16, gap: 32 }}>
      <ProgressBar currentStep={step} totalNumberOfSteps={4} showHeaderText />
      <ProgressBar currentStep={0} totalNumberOfSteps={0} />
      <ProgressBar currentStep={3} totalNumberOfSteps={4} stepHeaderProgressContainerStyles={{ height: 8 }} stepHeaderProgressBarStyles={{ height: 8 }} />
      <PrimaryButton title="Next step" handlePress={() => setStep(step + 1)} />
    </View>
  );
}

/**
 * A plain function, not a component: it runs once per slide when the module loads, and the
 * Carousel variants reuse the finished elements.
 */
const slide = (text: string, color: string) => (
  <View style={{ width: '90%', height: 140, borderRadius: 12, backgroundColor: color, alignItems: 'center', justifyContent: 'center' }}>
    <Text>{text}</Text>
  </View>
);
/**
 * The variant 'one page, and none' takes slice(0, 1) of these for its first carousel and gives the
 * second no items at all.
 */
const slides = [slide('First', Colors.taintedGreen), slide('Second', Colors.taintedYellow), slide('Third', Colors.wine)];

/**
 * StepVisualItem draws steps 1 to 3 against a current step of 2, so a step that is passed, the
 * current one and one still ahead stand side by side.
 */
export const examples: Examples = {
  TagLabel: {
    'colours and sizes': () => (
      <View style={column}>
        <View style={row}>
          <TagLabel text="Plain" />
          <TagLabel text="SMS" color={Colors.amber} />
          <TagLabel text="Sent" color={Colors.white} backgroundColor={Colors.green} />
        </View>
        <View style={row}>
          <TagLabel text="Plain" dense />
          <TagLabel text="sample" color={Colors.bluePrimary} dense />
        </View>
        <TagLabel text="A label that is by far too long to stand on one line of a phone" color={Colors.red} />
      </View>
    ),
  },
  OrderStatus: {
    'full size': () => (
      <View style={{ ...row, padding: 16 }}>
        {statuses.map((status) => (
          <OrderStatus key={status} status={status} />
        ))}
      </View>
    ),
    dense: () => (
      <View style={{ ...row, padding: 16 }}>
        {statuses.map((status) => (
          <OrderStatus key={status} status={status} dense />
        ))}
      </View>
    ),
  },
  StatCard: {
    'a row of four': () => (
      <View style={{ flexDirection: 'row', padding: 16 }}>
        {stats.map(([title, today], index) => (
          <StatCard
            key={title}
            stat={[{ title, stats: { today } }]}
            currentTimeline="today"
            isFirstChild={index === 0}
            isLastChild={index === 3}
            containerStyle={{ backgroundColor: Colors.lighterGreen }}
          />
        ))}
      </View>
    ),
  },
  GradientCard: {
    'short and long': (log) => (
      <View style={column}>
        <GradientCard
          title="Verify your identity"
          description="Submit your BVN"
          action="Tap to get started"
          picture={<IdentityCard />}
          handlePress={log('handlePress')}
        />
        <GradientCard
          title="A title that is far too long for one line of a phone"
          description="What there is to say of it takes three lines and not one more, however much somebody may have written about all that it offers"
          action="Have a look at what there is"
          colors={['#002813', Colors.primary]}
          locations={[0.03, 0.8]}
          handlePress={log('handlePress')}
        />
      </View>
    ),
  },
  StepVisualItem: {
    'second of three': () => (
      <View style={{ ...row, padding: 16 }}>
        {[1, 2, 3].map((step) => (
          <StepVisualItem key={step} step={step} currentStep={2} />
        ))}
      </View>
    ),
  },
  SalesChannelCard: { 'all channels': (log) => <Channels log={log} /> },
  SkeletonItem: {
    'a loading row': () => (
      <View style={{ ...row, padding: 16 }}>
        <SkeletonItem variant="circle" width={48} height={48} />
        <View>
          <SkeletonItem width={220} height={16} />
          <SkeletonItem width={140} height={12} />
        </View>
      </View>
    ),
  },
  Pages: { 'with their dots': () => <PagesByHand /> },
  ProgressBar: { steps: () => <Steps /> },
  Carousel: {
    'three pages': () => (
      <View style={{ paddingVertical: 24, backgroundColor: Colors.splash }}>
        <Carousel items={slides} />
      </View>
    ),
    'one page, and none': () => (
      <View style={{ paddingVertical: 24, gap: 24, backgroundColor: Colors.splash }}>
        <Carousel items={slides.slice(0, 1)} />
        <Carousel />
      </View>
    ),
    'turned only by hand': () => (
      <View style={{ paddingVertical: 24, backgroundColor: Colors.splash }}>
        <Carousel items={slides} autoScroll={false} />
      </View>
    ),
  },
  EmptyStateView: {
    // Fills in every text and wires the button to the log, while 'long texts' leaves out the body
    // and the handler.
    empty: (log) => (
      <EmptyStateView
        Icon={<Icon name="tag" size={64} color={Colors.primary} strokeWidth={1.2} />}
        title="No discounts yet"
        subtitle="Give your customers a reason to come back"
        body="Discounts that you create stand here."
        primaryButtonTitle="Create Discount"
        handlePrimaryButtonPress={log('handlePrimaryButtonPress')}
      />
    ),
    'long texts': () => (
      <EmptyStateView
        Icon={<Icon name="ticket" size={64} color={Colors.primary} strokeWidth={1.2} />}
        title="You have not made any coupon for your customers yet"
        subtitle="A coupon takes a part or a fixed amount off the price of an order, for as long as you like"
        primaryButtonTitle="Create your first coupon"
      />
    ),
    // The button is turned off, as there is nothing to create or retry while the discounts are
    // still being fetched.
    loading: () => <EmptyStateView loading title="Fetching discounts..." hasPrimaryButton={false} />,
  },
  FailedLoad: { theme: (log) => <FailedLoad title="This theme could not be loaded" retry={log('retry')} /> },
  ConfettiGif: {
    // The outer view fills the stage, so the confetti and the text have its whole height.
    falling: () => (
      <View style={{ flex: 1 }}>
        <ConfettiGif />
        <EmptyStateView title="Your first order!" hasPrimaryButton={false} />
      </View>
    ),
  },
  Dividers: {
    'all kinds': () => (
      <View style={{ gap: 24, paddingVertical: 24 }}>
        <Divider />
        <CenteredDivider />
        <View style={{ flexDirection: 'row', height: 40, justifyContent: 'center' }}>
          <Text>Left</Text>
          <Spacer horizontal={16} />
          <Divider orientation="vertical" />
          <Spacer horizontal={16} />
          <Text>Right</Text>
        </View>
      </View>
    ),
  },
};
