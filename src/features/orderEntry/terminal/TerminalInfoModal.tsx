import { useEffect } from 'react';
import {
  getCreateOrderVisitCountForTerminalInfo,
  getTerminalInfoModalVisible,
  resetCreateOrderVisitCount,
  setCreateOrderVisitCount,
  showTerminalInfoModal,
} from '@/features/orders/public';
import { openInApp } from '@/platform/browser';
import { env } from '@/platform/env';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { getRandomInteger } from '@/utils/money';
import { TerminalCard } from './TerminalCard';

const [SOONEST, LATEST] = [5, 10];

/** Now and then, and at the tenth visit for sure. The merchant may have left by then: it shows at the next one. */
function checkLater(visits: number) {
  setTimeout(() => {
    if (visits !== LATEST && visits !== getRandomInteger(SOONEST, LATEST)) return;
    dispatch(showTerminalInfoModal(true));
    dispatch(resetCreateOrderVisitCount());
  }, 1000);
}

/** Counts the visits of the order form, and presents the payment terminal at one of them. */
export function TerminalInfoModal() {
  const visits = useAppSelector(getCreateOrderVisitCountForTerminalInfo);
  const isVisible = useAppSelector(getTerminalInfoModalVisible);
  useEffect(() => dispatch(setCreateOrderVisitCount()), []);
  useEffect(() => checkLater(visits), [visits]);

  const hide = () => dispatch(showTerminalInfoModal(false));
  return (
    <TerminalCard
      isVisible={isVisible}
      title="Confirm Payment in less than 1 minutes"
      text="Reduce wait time in your physical store when staff can confirm payments without calling you or seeing your account balance."
      learnMore={async () => {
        if (await openInApp(env.TERMINAL_PAGE_URL)) hide();
      }}
      cancel={hide}
      dismissable={false}
    />
  );
}
