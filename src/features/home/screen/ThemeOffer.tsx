import { useEffect, useState } from 'react';
import { isOwner } from '@/features/auth/public';
import { ThemeMigrationModal } from '@/features/themes/public';
import { useAppSelector, type RootState } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { isSettledIn } from '../logic/status';

function isOnOldTemplate(state: RootState) {
  const { is_using_themes, settings } = getStoreDetails(state);
  return Boolean(is_using_themes) && !settings?.use_themes;
}

const PAUSE_MS = 1000;

/** Offers the themes to the owner for as long as the shop's record says that it has not moved to them. */
export function ThemeOffer() {
  const isDue = useAppSelector((state) => isOwner(state) && isSettledIn(state) && isOnOldTemplate(state));
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => setOpen(true), PAUSE_MS);
    return () => {
      clearTimeout(timer);
      setOpen(false);
    };
  }, [isDue]);
  return isOpen ? <ThemeMigrationModal modalVisible closeModal={() => setOpen(false)} /> : null;
}
