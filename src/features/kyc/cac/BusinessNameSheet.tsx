/*
 * Leads the owner through three phases in one sheet: seeing the business name, editing it and
 * confirming the change. The name being edited belongs to the caller and comes back in as a prop,
 * while the phase and the error live here. Confirming sends the name, puts it in the kept shop
 * details and closes the sheet; once closed, the sheet is set back to its first phase.
 */
import { useState, type RefObject } from 'react';
import type { SheetRef } from '@/components/overlays/Sheet';
import { reloadStore, storeSubject, useKeptSettings } from '@/features/settings/public';
import { tellProblem } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { editBusinessNameRequest } from '../api/requests';
import { ReviewSheet, type PhaseView, type ReviewPhase } from '../review/ReviewSheet';
import { BusinessNameUpdateCard } from './BusinessNameUpdateCard';

interface BusinessNameSheetProps {
  sheet: RefObject<SheetRef | null>;
  /**
   * The caller's working copy, which may differ from the stored name while the owner is typing.
   */
  businessName: string;
  /** Hears every letter: what stands here is what the certificate is held against. */
  handleBussinameChange: (name: string) => void;
}

/** Has the owner compare the business name with the one on the certificate. */
export function BusinessNameSheet({ sheet, businessName, handleBussinameChange }: BusinessNameSheetProps) {
  const [phase, setPhase] = useState<ReviewPhase>('prompt');
  const [error, setError] = useState('');
  const { business_name: storedName = '' } = useAppSelector(getStoreDetails);
  const { keepStore } = useKeptSettings();
  // A failed save only tells of the problem: the sheet stays open in the confirm phase with the
  // name as typed, so the owner can press Continue again.
  const update = useChange({
    subject: storeSubject,
    send: (business_name: string) => editBusinessNameRequest({ business_name }),
    handleDone: (_, business_name) => {
      keepStore({ business_name });
      sheet.current?.close();
    },
    handleProblem: (problem) => {
      tellProblem(problem, 'Error!', 'Could not update business name');
      return true;
    },
    reload: reloadStore,
  });

  // A name of spaces alone counts as missing: it sets the error and stays in the edit phase. Any
  // other name clears an earlier error and moves on, and is sent later as typed, not trimmed.
  const goOn = () => {
    const isMissing = businessName.trim() === '';
    setError(isMissing ? 'Please enter your business name' : '');
    if (!isMissing) setPhase('confirm');
  };
  // Without this the next opening would resume at the phase where the last one ended. A changed
  // but unsaved name stays with the caller; only a blank one is replaced.
  const startAgain = () => {
    setPhase('prompt');
    setError('');
    // Emptied and left so, it would bar the form, which shows the stored name.
    if (businessName.trim() === '') handleBussinameChange(storedName);
  };
  const close = { title: 'Cancel', press: () => sheet.current?.close() };
  // The buttons of each phase. Cancel closes the sheet in the first two, but in `confirm` it goes
  // one step back to `edit`, so the typed name can still be corrected.
  const ways: Record<ReviewPhase, Omit<PhaseView, 'content'>> = {
    prompt: { next: { title: 'Update Name', press: () => setPhase('edit') }, back: close },
    edit: { next: { title: 'Update Name', press: goOn }, back: close },
    confirm: { next: { title: 'Continue', press: () => update.run(businessName) }, back: { title: 'Cancel', press: () => setPhase('edit') } },
  };
  const content = (
    <BusinessNameUpdateCard
      businessName={businessName}
      businessNameError={error}
      handleBussinameChange={handleBussinameChange}
      businessNameModalPhase={phase}
    />
  );
  return <ReviewSheet ref={sheet} label="Business Name" view={{ ...ways[phase], content }} isSaving={update.isBusy} handleClosed={startAgain} />;
}
