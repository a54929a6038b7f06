import { useCallback, useEffect, useRef, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { placeBefore, type Place } from './steps';

const backActions = ['GO_BACK', 'POP'];

/** Where the merchant is in the registration. The arrow, the phone's button and every other way back follow one rule. */
export function usePlace(start: Place) {
  const navigation = useNavigation();
  const [place, setPlace] = useState(start);
  // A second press may come before the first one is drawn: it is judged by the place that this has already led to.
  const present = useRef(start);

  const moveTo = useCallback((next: Place) => {
    present.current = next;
    setPlace(next);
  }, []);
  const goBack = useCallback(() => {
    const before = placeBefore[present.current];
    if (before) moveTo(before);
    else navigation.goBack();
  }, [moveTo, navigation]);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Signing in and the link to it take the screen's place: they are no way back.
        if (!backActions.includes(event.data.action.type) || placeBefore[present.current] === null) return;
        event.preventDefault();
        goBack();
      }),
    [navigation, goBack],
  );

  return { place, moveTo, goBack };
}
