import { useNavigation } from '@react-navigation/native';
import { ShowFlashMessage } from '@/services/feedback';
import { inTurn } from '@/services/recordChanges';
import { useChange } from '@/services/useChange';
import { Colors } from '@/theme';
import { themeSubject } from '../logic/owned';
import { readTheme } from '../logic/readTheme';
import { keepActive, refreshThemes } from './kept';
import { useSingleTheme } from './queries';
import { activateTheme } from './requests';

/** Puts a theme on the shop's website, once a payment for it was looked for; `leave` goes on from the screen that did it, unless the merchant has done so already. */
export function useActivation(id: number | undefined, leave: () => void) {
  const { name } = readTheme(useSingleTheme(id, false).data);
  const navigation = useNavigation();
  return useChange({
    subject: id === undefined ? undefined : themeSubject(id, name),
    canWait: true,
    // The website has one theme: of two that are chosen one after the other, the last one stays.
    send: () => inTurn('themes', () => activateTheme(id!)),
    handleDone: () => {
      keepActive(id);
      ShowFlashMessage({ message: 'Theme is now Activated', backgroundColor: Colors.primary });
      if (navigation.isFocused()) leave();
    },
    reload: refreshThemes,
  });
}
