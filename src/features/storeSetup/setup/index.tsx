/*
 * Puts the set-up pages in one native stack: the choice of goals, the business details, then the
 * congratulations. The first one listed is where the stack opens by default. The last has its
 * swipe-back gesture off, so a finished set-up isn't left backwards.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { inItsOwnPlace } from '@/components/feedback/inItsOwnPlace';
import BasicStoreSetupSuccess from './BasicStoreSetupSuccess';
import SetupStep1V2 from './details';
import GetStartedV2 from './goals';

const Stack = createNativeStackNavigator();

/** All that a new merchant sees before the app proper. */
export default function StoreSetup() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={inItsOwnPlace}>
      <Stack.Screen name="STORE_SETUP_GET_STARTED_V2" component={GetStartedV2} />
      <Stack.Screen name="STORE_SETUP_STEP1V2" component={SetupStep1V2} />
      <Stack.Screen name="BASIC_STORE_SET_UP_SUCCESS" component={BasicStoreSetupSuccess} options={{ gestureEnabled: false }} />
    </Stack.Navigator>
  );
}
