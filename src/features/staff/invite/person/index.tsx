import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { isRecord } from '@/utils/answer';
import { QueuedPersonForm } from './QueuedPersonForm';

export default function EditStaffInvite() {
  const { staff } = useParams('EDIT_STAFF_INVITE');
  const person = isRecord(staff) && typeof staff.email === 'string' ? staff : undefined;
  useLeaveWhen(!person);
  return person ? <QueuedPersonForm person={person} /> : null;
}
