import { useParams } from '@/navigation/core/useParams';
import { ActivityScreen } from './ActivityScreen';

export default function StaffRecentActivity() {
  return <ActivityScreen staff={useParams('STAFF_RECENT_ACTIVITY').staff} kind="activity" title="Recent Activity" />;
}
