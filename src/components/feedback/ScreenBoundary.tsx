import { Component, type ErrorInfo, type ReactElement, type ReactNode } from 'react';
import { useNavigation } from '@react-navigation/native';
import { SomethingWrong } from '@/assets/pictures/SomethingWrong';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { isTabNavigator } from '@/navigation/core/way';
import { CodeMissing } from '@/platform/CodeMissing';
import { reportCrash } from '@/services/reportCrash';

/** Stands in the place of a screen that could not be drawn, and lets it try again. All other screens go on. */
class ScreenBoundary extends Component<{ children: ReactNode }, { failure?: { error: unknown } }> {
  override state: { failure?: { error: unknown } } = {};

  static getDerivedStateFromError(error: unknown) { return { failure: { error } }; }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    if (!(error instanceof CodeMissing)) reportCrash(error, componentStack);
  }

  override render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    return <FailedScreen isMissing={failure.error instanceof CodeMissing} retry={() => this.setState({ failure: undefined })} />;
  }
}

function FailedScreen({ isMissing, retry }: { isMissing: boolean; retry: () => void }) {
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

/** For every navigator: `<Stack.Navigator screenLayout={inItsOwnPlace}>`. A screen that fails then fails alone. */
export const inItsOwnPlace = ({ route, children }: { route: { name: string }; children: ReactElement }) =>
  (isTabNavigator(route.name) ? children : <ScreenBoundary>{children}</ScreenBoundary>);
