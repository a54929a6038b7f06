import { Icon } from '@/components/icons/Icon';
import { CenterModal } from '@/components/overlays/CenterModal';
import { Colors } from '@/theme';
import type { InvalidContact } from '../logic/contacts';

const invalid: Record<InvalidContact, string> = { email: 'an invalid email address', phone: 'an invalid phone number', all: 'invalid contact information' };

interface InvalidContactNoticeProps {
  title: string;
  /** What is wrong; nothing while the notice is closed. */
  kind: InvalidContact | undefined;
  handleDismiss: () => void;
}

/** Says what the mark beside a customer's contact means. A tap outside closes it. */
export const InvalidContactNotice = ({ title, kind, handleDismiss }: InvalidContactNoticeProps) => (
  <CenterModal
    isModalVisible={kind !== undefined}
    handleModalDismiss={handleDismiss}
    hasDismissButton={false}
    ModalIcon={<Icon name="alert-circle" size={25} color={Colors.primary} />}
    modalTitle={title}
    modalBody={kind && `This customer has ${invalid[kind]}`}
  />
);
