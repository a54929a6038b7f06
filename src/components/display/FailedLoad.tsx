import { LoadFailed } from '@/assets/pictures/LoadFailed';
import { EmptyStateView } from './EmptyStateView';

/** Stands in the place of what could not be loaded: `<FailedLoad title="This theme could not be loaded" retry={refetch} />`. */
export const FailedLoad = ({ title, retry }: { title: string; retry?: () => unknown }) => (
  <EmptyStateView
    Icon={<LoadFailed width={72} height={72} />}
    title={title}
    subtitle="Check your connection and try again"
    primaryButtonTitle="Try again"
    handlePrimaryButtonPress={retry}
  />
);
