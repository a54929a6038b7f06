import { useNavigation } from '@react-navigation/native';
import { ShowFlashMessage } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { Colors } from '@/theme';
import { refreshThemes } from './kept';
import { activateTheme } from './requests';

/** Puts a theme on the shop's website; `leave` goes on from the screen that did it, unless the merchant has done so already. */
export function useActivation(leave: () => void) {
  const navigation = useNavigation();
  return useChange({
    send: (id: number) => activateTheme(id),
    handleDone: () => {
      refreshThemes();
      ShowFlashMessage({ message: 'Theme is now Activated', backgroundColor: Colors.primary });
      if (navigation.isFocused()) leave();
    },
    reload: refreshThemes,
  });
}
