import { useParams } from '@/navigation/core/useParams';
import { useMember } from '../useMember';
import { Profile } from './Profile';

export default function StaffProfile() {
  const member = useMember(useParams('STAFF_PROFILE').staff);
  return member ? <Profile member={member} /> : null;
}
