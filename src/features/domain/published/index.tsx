import { ActivityStatus } from '@/components/results/ActivityStatus';
import { goBack } from '@/navigation/core/navigate';
import { useWhenLeft } from '@/navigation/core/useWhenLeft';
import { refreshStoreAddress } from '../api/kept';

/** The shop's website is at another address now. */
export default function UpdateUrlSuccess() {
  // However it is left: a link that is shared afterwards must not lead to the old address.
  useWhenLeft(refreshStoreAddress);
  return (
    <ActivityStatus
      activityTitle="Store URL Updated!"
      activityInformation="You’ve successfully changed your store URL.It may take a while before it becomes active."
      primaryButtonTitle="Done"
      handlePrimaryButtonPress={() => goBack()}
    />
  );
}
