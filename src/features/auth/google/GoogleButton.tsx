/*
 * Gives `PrimaryButton` a flat, outlined look with the Google logo; the fixed props follow the
 * spread, so they win over the caller's.
 */
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { GoogleLogo } from './GoogleLogo';

interface GoogleButtonProps {
  title: string;
  handlePress: () => unknown;
  loading: boolean;
  disabled: boolean;
}

export const GoogleButton = (props: GoogleButtonProps) => (
  <PrimaryButton {...props} mode="outlined" ButtonIcon={<GoogleLogo />} titleStyle={{ marginRight: 8 }} containerStyle={{ elevation: 0 }} />
);
