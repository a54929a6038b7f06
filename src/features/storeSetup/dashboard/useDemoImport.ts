import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { resolveProductsFromApi, setProducts } from '@/features/products/public';
import { replaceRoute } from '@/navigation/core/navigate';
import { showAlert } from '@/services/feedback';
import { fetchNewestProducts, importSamples } from '../api/demoData';

const fail = (desc: string) => {
  showAlert({ title: 'An error occurred', desc });
  return false;
};

/** Fills the shop with sample products to play with, and goes on to the first sale. */
export function useDemoImport() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const [isImporting, setImporting] = useState(false);

  const importDemoData = async (): Promise<boolean> => {
    setImporting(true);
    try {
      const products = await importSamples() ? await fetchNewestProducts() : [];
      if (products.length === 0) return fail('Could not import demo data. Please try again');
      dispatch(setProducts(resolveProductsFromApi(products)));
      // Whoever has left already must not be taken from where he is now.
      if (navigation.isFocused()) replaceRoute('ONBOARDING_DASHBOARD', { stage: 3 });
      return true;
    } catch (failure) {
      return failure !== NETWORK_ERROR_HANDLED && fail('Please try again');
    } finally {
      setImporting(false);
    }
  };
  return { isImporting, importDemoData };
}
