/*
 * Tells the user that the account was created and leaves what comes next to the caller, through
 * the one button.
 */
import { AccountCreated } from '@/assets/pictures/AccountCreated';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResultPage } from '@/components/results/ResultPage';
import { scaleIfScreenSmall, screenWidth } from '@/components/screenSize';
import { Text } from '@/components/text/Text';

/**
 * Worked out once, when the module loads, and used for both sides, so the picture is drawn in a
 * square.
 */
const PICTURE = scaleIfScreenSmall(238);

/** Shown once the account exists. */
export const AccountCreationSuccess = ({ onContinue }: { onContinue: () => void }) => (
  <ResultPage
    picture={<AccountCreated width={PICTURE} height={PICTURE} />}
    title={<Text style={{ fontSize: 33 }}>Woohooo!</Text>}
    body="You've successfully created your Zavlo account"
    bodyStyle={{ maxWidth: screenWidth * 0.75 }}
  >
    <PrimaryButton title="Continue" handlePress={onContinue} />
  </ResultPage>
);
