import { useNavigation, usePreventRemove } from '@react-navigation/native';

/** Going back from the screen does nothing, by whatever means. It still gives way to a screen that takes its place, or to a fresh start. */
export function useNoWayBack() {
  const navigation = useNavigation();
  usePreventRemove(true, ({ data: { action } }) => {
    if (action.type !== 'GO_BACK' && action.type !== 'POP') navigation.dispatch(action);
  });
}
