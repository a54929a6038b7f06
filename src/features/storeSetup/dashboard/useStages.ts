/*
 * Works out what the onboarding dashboard shows at one stage: a picture, a title, a text and up to
 * three ways on. The stage number comes from the route's parameters, readStage turns it into an
 * index, and only the builder at that index is run. A way on opens another screen, shares the
 * product, runs the import that the caller hands in, or replaces the dashboard's route with a
 * later stage. No stage is stored here, so moving on means changing the route.
 */
import type { ComponentType } from 'react';
import { CelebrationBox } from '@/assets/pictures/CelebrationBox';
import type { PictureProps } from '@/assets/pictures/parts/Canvas';
import { Tada } from '@/assets/pictures/Tada';
import { SCREEN_ADD_ORDER } from '@/features/orders/constants';
import { SCREEN_ADD_PRODUCT } from '@/features/products/constants';
import { getFormattedProducts, shareProduct } from '@/features/products/public';
import { navigateToRoute, replaceRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { firstProductText, firstSaleText, readStage } from '../logic/dashboardTexts';

interface Way {
  title: string;
  /**
   * The result is unknown on purpose: calls that navigate and the import, which returns a promise,
   * both fit.
   */
  go: () => unknown;
}
interface Stage {
  Picture: ComponentType<PictureProps>;
  title: string;
  text: string;
  first?: Way;
  second?: Way;
  link?: Way;
}

/**
 * The extras are spread next to the stage, so open(1, { setupSkipped: true }) gives the parameters
 * { stage: 1, setupSkipped: true }.
 */
const open = (stage: number, more?: { setupSkipped: boolean }) => replaceRoute('ONBOARDING_DASHBOARD', { stage, ...more });
/**
 * A parameter that comes from a link is text, so 'true' counts like true. Anything else, undefined
 * included, means no.
 */
const isYes = (value: unknown) => value === true || value === 'true';

/** The merchant's first steps, and the one that the screen was opened at. */
export function useStages(importDemoData: () => Promise<boolean>): Stage {
  const { stage, setupSkipped, product } = useParams('ONBOARDING_DASHBOARD');
  // Only the stage of the first sale uses the count, but hooks must run in the same order on every
  // render, so it is read out here and not in the builder.
  const productCount = useAppSelector(getFormattedProducts).length;
  const locationId = useAppSelector(getCurrentLocation)?.id;
  const { currency } = useAppSelector(getStoreDetails);

  // The position in this list is the stage number. open(1), open(3) and the demo import, which
  // goes on to stage 3, rely on it, so an entry put in between would send them to the wrong stage.
  const stages: (() => Stage)[] = [
    () => ({
      Picture: Tada,
      title: 'Congratulations',
      text: "You have successfully set up your account and now have an online store!  Let's set up your store and upload your first product!",
      first: { title: 'Setup Store', go: () => navigateToRoute('STORE_INFORMATION', { isFirstSignIn: true }) },
      link: { title: 'I don’t want to set it up now', go: () => open(1, { setupSkipped: true }) },
    }),
    () => ({
      Picture: Tada,
      title: 'Well done!',
      text: firstProductText(isYes(setupSkipped)),
      first: { title: 'Add first product', go: () => navigateToRoute('PRODUCT', { action: SCREEN_ADD_PRODUCT, isFirstSignIn: true }) },
      second: { title: 'Import demo data', go: importDemoData },
      link: { title: 'Skip for now', go: () => open(3) },
    }),
    () => ({
      Picture: CelebrationBox,
      title: 'Start making money',
      text: 'You have added a product to your store successfully! Share your product link, so you can start selling.',
      // A link can open this stage without a product: there is nothing to share then.
      first: product?.url ? { title: 'Share Product Link', go: () => shareProduct(product, locationId, currency) } : undefined,
      second: {
        title: 'Add more products',
        go: () => navigateToRoute('PRODUCT', { action: SCREEN_ADD_PRODUCT, isFirstSignIn: true, isFirstSignInAddMoreProducts: true }),
      },
      link: { title: 'Go to dashboard', go: () => open(3) },
    }),
    () => ({
      Picture: Tada,
      title: 'Record your first sale',
      text: firstSaleText(productCount),
      first: { title: 'Record a sale', go: () => navigateToRoute('ORDER', { action: SCREEN_ADD_ORDER, isFirstSignIn: true }) },
      link: { title: 'Skip for now', go: () => resetToMainTabs() },
    }),
    () => ({
      Picture: CelebrationBox,
      title: 'Congratulations',
      text: 'You have recorded your first sale. Add more products and share your store link to make more sales!',
      first: { title: 'Go to dashboard', go: () => resetToMainTabs() },
    }),
  ];
  // The exclamation mark holds only while readStage gives a whole number from 0 to 4. Its range
  // has to change together with the length of the list.
  return stages[readStage(stage)]!();
}
