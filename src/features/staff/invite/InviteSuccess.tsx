/*
 * Tells the user that the invitation was sent; it takes no props and sends nothing itself, and
 * both of its buttons leave through `backToStart`.
 */
import { InviteSent } from '@/assets/pictures/InviteSent';
import { ActivityStatus } from '@/components/results/ActivityStatus';
import { backToStart } from '@/navigation/core/navigate';

export default function InviteSuccess() {
  return (
    <ActivityStatus
      type="invited"
      customIcon={InviteSent}
      activityTitle="Invite Sent!"
      activityInformation="An invite has been sent to your staff to join your team on Zavlo."
      primaryButtonTitle="Add Staff Account"
      handlePrimaryButtonPress={backToStart}
      hasSecondaryCTA
      secondaryCTATitle="Done"
      handleSecondaryCTAPress={backToStart}
    />
  );
}
