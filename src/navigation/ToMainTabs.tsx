/*
 * Draws nothing: once mounted, it resets the navigation state to the main tabs as the single
 * route.
 */
import { useEffect } from 'react';
import { CommonActions, useNavigation } from '@react-navigation/native';
import { ROUTES } from '@/constants/routes';

export default function ToMainTabs() {
  const navigation = useNavigation();
  useEffect(() => { navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: ROUTES.MAIN_TABS }] })); }, [navigation]);
  return null;
}
