import { useNavigation } from '@react-navigation/native';
import { resolveProductsFromApi, setProducts } from '@/features/products/public';
import { replaceRoute } from '@/navigation/core/navigate';
import { showAlert } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { dispatch } from '@/state/dispatch';
import { fetchNewestProducts, importSamples } from '../api/requests';

/** Fills the shop with sample products to play with, and goes on to the first sale. */
export function useDemoImport() {
  const navigation = useNavigation();
  const { run, isBusy } = useChange({
    send: async () => ({ products: (await importSamples()) ? await fetchNewestProducts() : [] }),
    isDone: ({ products }) => products.length > 0,
    handleDone: ({ products }) => {
      dispatch(setProducts(resolveProductsFromApi(products)));
      // A merchant who has left already must stay where they are now.
      if (navigation.isFocused()) replaceRoute('ONBOARDING_DASHBOARD', { stage: 3 });
    },
    handleProblem: ({ kind }) => {
      if (kind !== 'told')
        showAlert({ title: 'An error occurred', desc: kind === 'undone' ? 'Could not import demo data. Please try again' : 'Please try again' });
      return true;
    },
  });
  return { isImporting: isBusy, importDemoData: run };
}
