import { ScreenTitle } from '@/components/text/ScreenTitle';
import { AuthScreenLayout } from '../layout/AuthLayout';

/** Stands here until the registration does. */
export default function RegisterV2() {
  return <AuthScreenLayout><ScreenTitle title="Create an account" /></AuthScreenLayout>;
}
