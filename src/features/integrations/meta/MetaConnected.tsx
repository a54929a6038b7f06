/*
 * Draws the page that ends a successful connection made outside a merchant's first steps;
 * useMetaConnection leads here once the back end has confirmed it. It holds no state, and its one
 * button goes to INTEGRATIONS.
 */
import { InstagramSales } from '@/assets/pictures/InstagramSales';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResultPage } from '@/components/results/ResultPage';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Typography } from '@/theme';

export default function MetaConnected() {
  return (
    <ResultPage
      picture={<InstagramSales />}
      title="Woohooo!"
      body={
        <>
          You have connected <Text style={Typography.bodyBigSemiBold}>Meta</Text> to your website. You now have access to Facebook and Instagram goodies!
        </>
      }
    >
      <PrimaryButton title="Continue" handlePress={() => navigateToRoute('INTEGRATIONS')} />
    </ResultPage>
  );
}
