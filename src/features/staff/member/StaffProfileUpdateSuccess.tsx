import { ActivityStatus } from '@/components/results/ActivityStatus';
import { backToStart } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';

/** The flow ends here: beneath lies the profile as it was before. */
export default function StaffProfileUpdateSuccess() {
  useBackButton(backToStart);
  return (
    <ActivityStatus
      activityTitle="Profile Updated!"
      activityInformation="You’ve successfully updated this staff profile."
      handlePrimaryButtonPress={backToStart}
    />
  );
}
