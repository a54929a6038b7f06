import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { backToStart } from '@/navigation/core/navigate';
import { ContactFields } from '../../components/ContactFields';
import { LocationField } from '../../components/LocationField';
import { PermissionTable } from '../../components/PermissionTable';
import { PersonActions } from '../../components/PersonActions';
import { readMember } from '../../logic/member';
import { flipRight } from '../../logic/memberForm';
import { permissionRows } from '../../logic/rights';
import type { StaffMember } from '../../types';
import { RemoveStaffDialog } from '../RemoveStaffDialog';
import { useStaffRemoval } from '../useStaffRemoval';
import { useMemberForm } from './useMemberForm';

/** Changes what is known of a member and what they may do. Their address is fixed once they have accepted the invitation. */
export function MemberForm({ member }: { member: StaffMember }) {
  const form = useMemberForm(member);
  const removal = useStaffRemoval(member, backToStart);
  const { name, isPending } = readMember(member);
  const { locations, phone } = form.values;
  return (
    <>
      <FormScreen title="Edit Staff" form={form} hasHeaderSave={false} footer={<PersonActions form={form} remove={removal.ask} />}>
        <FormInput name="role" label="Role Label" placeholder="Role Label e.g Manager" inputType="textName" />
        <FormInput name="name" label="Full Name" inputType="textName" />
        <ContactFields
          names={['email', 'phone']}
          emailProps={{ disabled: !isPending }}
          phoneProps={{ error: phone === undefined ? 'Phone number is required' : undefined }}
        />
        <LocationField value={locations} handleChange={(ids) => void form.setFieldValue('locations', ids)} disabled={form.isLocked} />
        <PermissionTable
          rows={permissionRows(form.values)}
          flip={(area, right) => void form.setFieldValue(area, flipRight(form.values[area], area, right))}
          disabled={form.isLocked}
          hasPlainTitles
        />
      </FormScreen>
      <RemoveStaffDialog name={name} removal={removal} />
      <ActivityIndicatorInternal isVisible={removal.isSending} />
    </>
  );
}
