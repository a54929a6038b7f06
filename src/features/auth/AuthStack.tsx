/*
 * Lays out the signed-out screens as one native stack without headers; it opens on ONBOARDING, the
 * first screen listed, as no initial route is named.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { inItsOwnPlace } from '@/components/feedback/inItsOwnPlace';
import { lazy } from '@/navigation/core/lazy';
import Onboarding from './onboarding';

/**
 * These three load through a dynamic import, while Onboarding is imported directly and so is at
 * hand for the first frame.
 */
const Login = lazy(() => import('./login'));
const RegisterV2 = lazy(() => import('./registration'));
const ForgotPasswordScreen = lazy(() => import('./forgotPassword'));

const Stack = createNativeStackNavigator();

/** What there is to see while nobody is signed in. */
export default function AuthStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={inItsOwnPlace}>
      <Stack.Screen name="ONBOARDING" component={Onboarding} />
      <Stack.Screen name="LOGIN" component={Login} />
      <Stack.Screen name="REGISTER" component={RegisterV2} options={{ gestureEnabled: false }} />
      <Stack.Screen name="FORGOT_PASSWORD" component={ForgotPasswordScreen} />
    </Stack.Navigator>
  );
}
