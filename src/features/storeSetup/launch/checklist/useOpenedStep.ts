import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { reload } from '@/state/reload';
import { fetchStoreInfo } from '@/state/settings/actions';

/** The step that the merchant has just been at. Whether it is done by now, only the shop's record says, which is loaded again as they come back. */
export function useOpenedStep() {
  const [openedStep, setOpenedStep] = useState<number>();
  useFocusEffect(
    useCallback(() => {
      let isShown = true;
      void reload(fetchStoreInfo()).then(() => {
        if (isShown) setOpenedStep(undefined);
      });
      return () => {
        isShown = false;
      };
    }, []),
  );
  return { openedStep, setOpenedStep };
}
