import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CenterModal } from '@/components/overlays/CenterModal';
import { navigateToRoute } from '@/navigation/core/navigate';
import { showAlert } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { useAppSelector } from '@/state/rootState';
import { getStoreId } from '@/state/settings/selectors';
import { refreshStoreAddress, showNewAddress } from '../api/kept';
import { publishDomain } from '../api/requests';
import { tellRefusal } from '../api/tellRefusal';
import { domainSubject } from '../logic/domain';

/** Makes the domain the address of the shop's website. */
export function PublishBar({ domainId, name }: { domainId: number; name: string }) {
  const navigation = useNavigation();
  const storeId = useAppSelector(getStoreId);
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  const { run: sendPublishRequestToserver, isBusy } = useChange({
    subject: domainSubject(name),
    send: (shop: number) => publishDomain(shop, domainId),
    isDone: (answer) => Boolean(answer && answer.status === true),
    handleDone: () => {
      close();
      showNewAddress(name);
      if (navigation.isFocused()) navigateToRoute('UPDATE_URL_SUCCESS');
      // Elsewhere by now, the merchant may be sharing a link already.
      else refreshStoreAddress();
    },
    handleFailed: close,
    handleProblem: (problem) => {
      // The request itself went well: its answer says why nothing was published.
      const isAnswered = problem.status === undefined && ['refused', 'undone'].includes(problem.kind);
      if (!isAnswered) return tellRefusal(problem);
      showAlert({ title: 'An error occurred', desc: problem.text || 'An unknown error occurred' });
      return true;
    },
    reload: refreshStoreAddress,
  });
  return (
    <BottomActions>
      <PrimaryButton title="Publish Domain" handlePress={() => setAsking(true)} />
      <CenterModal
        isModalVisible={isAsking}
        handleModalDismiss={close}
        modalTitle="Publish Domain"
        modalBody="Your customers can only visit your store using this URL"
        modalButtonTitle="Yes, publish"
        modalButtonLoading={isBusy}
        handleModalButtonPress={() => storeId !== undefined && sendPublishRequestToserver(storeId)}
        hasSecondaryText
        secondaryText="Cancel"
        handleSecondaryTextPress={close}
      />
    </BottomActions>
  );
}
