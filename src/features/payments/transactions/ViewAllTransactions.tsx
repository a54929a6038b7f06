import { StyleSheet } from 'react-native';
import { CenteredDivider } from '@/components/display/CenteredDivider';
import { TextLink } from '@/components/text/TextLink';
import { navigateToRoute } from '@/navigation/core/navigate';

/** Below the newest payments, where there are more. */
export const ViewAllTransactions = () => (
  <>
    <CenteredDivider />
    <TextLink linkText="View All Transactions" handleLinkPress={() => navigateToRoute('ALL_TRANSACTIONS_HISTORY')} containerStyle={styles.link} />
  </>
);

const styles = StyleSheet.create({ link: { minHeight: 56, alignItems: 'center', justifyContent: 'center' } });
