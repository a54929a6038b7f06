/*
 * Checks the bubble's placement as plain arithmetic first, then drives two tooltips in one
 * OverlayHost through their refs and buttons. Each tooltip's handlers close one ref and open the
 * other, so the order of headings on screen shows which hint is open.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from '@/components/text/Text';
import { OverlayHost } from './Overlay';
import { placeBubble } from './placeBubble';
import { WalkthroughTooltip, type WalkthroughTooltipRef } from './WalkthroughTooltip';

/**
 * What a 360 by 800 stage without insets leaves inside the bubble's margin of 12.
 */
const area = { left: 12, top: 12, width: 336, height: 776 };
const size = { width: 320, height: 140 };

// In the tab row the target's middle is 315, so the left edge of 155 is clamped to 12 + 336 - 320
// = 28 and the arrow stands at 315 - 28 = 287. In the last row neither side fits: 760 is clamped
// to 788 - 140 = 648, and there is no arrow.
test.each([
  ['below a row', { left: 12, top: 100, width: 336, height: 50 }, 'bottom', { left: 20, top: 160, arrowSide: 'top', arrowAt: 160 }],
  ['above the last tab', { left: 270, top: 740, width: 90, height: 60 }, 'top', { left: 28, top: 590, arrowSide: 'bottom', arrowAt: 287 }],
  ['above, for want of room below', { left: 0, top: 700, width: 60, height: 50 }, 'bottom', { left: 12, top: 550, arrowSide: 'bottom', arrowAt: 20 }],
  ['below, for want of room above', { left: 300, top: 20, width: 24, height: 24 }, 'top', { left: 28, top: 54, arrowSide: 'top', arrowAt: 284 }],
  ['over what fills the screen', { left: 0, top: 50, width: 360, height: 700 }, 'bottom', { left: 20, top: 648, arrowSide: undefined, arrowAt: 160 }],
] as const)('a bubble stands whole on the screen: %s', (_, target, side, expected) => {
  expect(placeBubble(target, size, area, side, 10)).toEqual(expected);
});

test('hints that open one another go forth and back, and only their owner closes them', async () => {
  const first = createRef<WalkthroughTooltipRef>();
  const second = createRef<WalkthroughTooltipRef>();
  const tapOutside = jest.fn();
  const go = (from: typeof first, to: typeof first) => () => {
    from.current!.close();
    to.current!.open();
  };
  render(
    <OverlayHost>
      <WalkthroughTooltip ref={first} contentTitle="Products" hidePrevious onNext={go(first, second)} tooltipProps={{ onClose: tapOutside }}>
        <Text>1</Text>
      </WalkthroughTooltip>
      <WalkthroughTooltip ref={second} contentTitle="Orders" onPrevious={go(second, first)} nextBtnText="Done" onNext={() => second.current!.close()}>
        <Text>2</Text>
      </WalkthroughTooltip>
    </OverlayHost>,
  );
  const shown = (...titles: string[]) => waitFor(() => expect(screen.queryAllByRole('heading').map((title) => title.props.children as string)).toEqual(titles));
  act(go(second, first));
  await shown('Products');
  expect(screen.queryByText('Previous')).toBeNull();
  // The area outside is hidden from accessibility, so a plain query would miss it.
  fireEvent.press(screen.getByTestId('outside', { includeHiddenElements: true }));
  expect(tapOutside).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Next'));
  await shown('Orders');
  // Both presses come without a wait between them, so the second hint has to survive being closed
  // and reopened in quick succession.
  fireEvent.press(screen.getByText('Previous'));
  fireEvent.press(screen.getByText('Next'));
  await shown('Orders');
  fireEvent.press(screen.getByText('Done'));
  await shown();
});
