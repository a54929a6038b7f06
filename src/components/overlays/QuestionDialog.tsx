import { useCallback, useState } from 'react';
import { StyleConstants } from '@/theme';
import { CenterModal } from './CenterModal';

export interface Question {
  title: string;
  body?: string;
  button: string;
}

/** What a screen asks before something goes. The texts stay while their dialog closes. */
export function useQuestion<Asked extends Question>() {
  const [asked, setAsked] = useState<Asked>();
  const [isAsking, setAsking] = useState(false);
  const ask = useCallback((next: Asked) => {
    setAsked(next);
    setAsking(true);
  }, []);
  return { asked, isAsking, ask, close: () => setAsking(false) };
}

interface QuestionDialogProps<Asked extends Question> {
  question: ReturnType<typeof useQuestion<Asked>>;
  /** Gets the question with all that it was asked about. */
  confirm: (asked: Asked) => unknown;
}

/**
 * The one dialog of a screen for all such questions:
 *
 *   const question = useQuestion<Question & { id: number }>();
 *   <ItemRow remove={(id) => question.ask({ ...removalTexts, id })} />
 *   <QuestionDialog question={question} confirm={({ id }) => removeItem(id)} />
 */
export function QuestionDialog<Asked extends Question>({ question: { asked, isAsking, close }, confirm }: QuestionDialogProps<Asked>) {
  const handleModalButtonPress = () => {
    close();
    if (asked) void confirm(asked);
  };
  return (
    <CenterModal
      isModalVisible={isAsking}
      handleModalDismiss={close}
      modalTitle={asked?.title}
      modalBody={asked?.body}
      modalButtonTitle={asked?.button}
      modalButtonConfig={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER}
      handleModalButtonPress={handleModalButtonPress}
      hasSecondaryButton
      secondaryButtonTitle="Cancel"
      handleSecondaryButtonPress={close}
    />
  );
}
