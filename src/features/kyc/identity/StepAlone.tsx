import { useState, type ComponentType } from 'react';
import { Screen } from '@/components/headers/Screen';
import { reloadAccount } from '@/features/settings/public';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { Layout } from '@/theme';

/** A check as a screen of its own, for links. It closes when the check is over. */
export function StepAlone({ Step }: { Step: ComponentType<{ handleDone: () => unknown }> }) {
  const [isOver, setOver] = useState(false);
  useLeaveWhen(isOver);
  const handleDone = async () => {
    await reloadAccount();
    setOver(true);
  };
  return (
    <Screen style={Layout.screen}>
      <Step handleDone={handleDone} />
    </Screen>
  );
}
