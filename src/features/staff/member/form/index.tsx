import { useParams } from '@/navigation/core/useParams';
import { useMember } from '../useMember';
import { MemberForm } from './MemberForm';

export default function EditStaffAccount() {
  const member = useMember(useParams('EDIT_STAFF_ACCOUNT').staff, true);
  return member ? <MemberForm member={member} /> : null;
}
