import { useState } from 'react';
import { FormInputComponent } from '@/components/forms/FormInput';
import { useOwnersPage } from '@/features/auth/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { validateURL } from '../logic/addresses';
import { StepPage } from './StepPage';
import { useStep } from './useStep';

/** The first step: which domain it is. */
export default function DomainProvider() {
  useOwnersPage();
  const [domain, setDomain] = useState('');
  const [isDone, finish] = useStep();
  const goOn = () => {
    finish();
    navigateToRoute('CONNECT_DOMAIN', { domain });
  };
  return (
    <StepPage step={1} isDone={isDone} title="Enter your domain name" isButtonDisabled={!validateURL(domain)} handlePress={goOn}>
      <FormInputComponent label="Preferred Store Website" inputType="textUsername" leftTextAffix="https://" value={domain} handleValueChange={setDomain} />
    </StepPage>
  );
}
