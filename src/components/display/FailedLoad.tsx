import { LoadFailed } from '@/assets/pictures/LoadFailed';
import { Typography } from '@/theme';
import { EmptyStateView } from './EmptyStateView';

/** Larger, most of these titles would leave their last word alone on a second line. */
const inOneLine = Typography.bodyBiggerSemiBold;

/** Stands in the place of what could not be loaded: `<FailedLoad title="This theme could not be loaded" retry={refetch} />`. */
export const FailedLoad = ({ title, retry }: { title: string; retry?: () => unknown }) => (
  <EmptyStateView
    Icon={<LoadFailed width={72} height={72} />}
    title={title}
    titleStyle={inOneLine}
    subtitle="Check your connection and try again"
    primaryButtonTitle="Try again"
    handlePrimaryButtonPress={retry}
  />
);
