import { useParams } from '@/navigation/core/useParams';
import { ActivityScreen } from './ActivityScreen';

export default function StaffLoginActivity() {
  return <ActivityScreen staff={useParams('STAFF_LOGIN_ACTIVITY').staff} kind="login" title="Login Activity" />;
}
