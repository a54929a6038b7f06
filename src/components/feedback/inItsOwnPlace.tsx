import { useMemo, type ReactElement } from 'react';
import { PreventRemoveContext, useNavigation, usePreventRemoveContext } from '@react-navigation/native';
import { SomethingWrong } from '@/assets/pictures/SomethingWrong';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { isTabNavigator } from '@/navigation/core/way';
import { CodeMissing } from '@/platform/CodeMissing';
import { Boundary } from './Boundary';

/** Stands in the place of a screen that could not be drawn. All others go on. */
function FailedScreen({ error, retry }: { error: unknown; retry: () => void }) {
  const isMissing = error instanceof CodeMissing;
  const { type, index } = useNavigation().getState() ?? {};
  return (
    <Screen>
      {/* A tab's own first screen has no way back. */}
      <Header left={type === 'stack' && index !== 0} />
      <EmptyStateView
        Icon={<SomethingWrong />}
        title={isMissing ? 'This page could not be loaded' : 'Something went wrong'}
        subtitle={isMissing ? 'Check your connection and try again' : 'We ran into an error on our end.'}
        primaryButtonTitle="Try again"
        handlePrimaryButtonPress={retry}
      />
    </Screen>
  );
}

const renderFailure = (error: unknown, retry: () => void) => <FailedScreen error={error} retry={retry} />;

/**
 * A form that asks before it is left tells its navigator when it opens. The navigator would tell all its screens, and the form would be drawn
 * a second time. No screen needs to know.
 */
function Undisturbed({ children }: { children: ReactElement }) {
  const { setPreventRemove, notifyPreventRemove } = usePreventRemoveContext();
  const value = useMemo(() => ({ preventedRoutes: {}, setPreventRemove, notifyPreventRemove }), [setPreventRemove, notifyPreventRemove]);
  return <PreventRemoveContext value={value}>{children}</PreventRemoveContext>;
}

/** For every navigator: `<Stack.Navigator screenLayout={inItsOwnPlace}>`. A screen that fails then fails alone. */
export const inItsOwnPlace = ({ route, children }: { route: { name: string }; children: ReactElement }) => (
  <Undisturbed>{isTabNavigator(route.name) ? children : <Boundary renderFailure={renderFailure}>{children}</Boundary>}</Undisturbed>
);
