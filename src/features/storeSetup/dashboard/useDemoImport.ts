import { useNavigation } from '@react-navigation/native';
import { resolveProductsFromApi, setProducts } from '@/features/products/public';
import { replaceRoute } from '@/navigation/core/navigate';
import { showAlert } from '@/services/feedback';
import { alertProblem } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { dispatch } from '@/state/dispatch';
import { fetchNewestProducts, importSamples } from '../api/demoData';

/** Fills the shop with sample products to play with, and goes on to the first sale. `run` gives whether it has. */
export function useDemoImport() {
  const navigation = useNavigation();
  return useChange({
    send: async () => ({ products: await importSamples() ? await fetchNewestProducts() : [] }),
    isDone: ({ products }) => products.length > 0,
    handleDone: ({ products }) => {
      dispatch(setProducts(resolveProductsFromApi(products)));
      // Whoever has left already must not be taken from where he is now.
      if (navigation.isFocused()) replaceRoute('ONBOARDING_DASHBOARD', { stage: 3 });
    },
    handleProblem: (problem) => {
      if (problem.kind !== 'undone') return alertProblem(problem);
      showAlert({ title: 'An error occurred', desc: 'Could not import demo data. Please try again' });
      return true;
    },
  });
}
