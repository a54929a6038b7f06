/*
 * Shows a banner for the terminal; a press opens the welcome page and is then reported to
 * tracking.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { TerminalCard } from '@/assets/pictures/TerminalCard';
import { GradientCard } from '@/components/display/GradientCard';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackTerminal } from './track';

/**
 * Needs nothing from the props, so it stands outside the component and stays the same function on
 * every render, which lets GradientCard take it as it is.
 */
function open() {
  navigateToRoute('WELCOME_TO_ZAVLO_TERMINAL');
  trackTerminal('ZAVLO_USER_PRESS_TERMINAL_BANNER');
}

/** Invites the owner of a shop without a payment terminal to get one. */
export const ActivateZavloTerminalCard = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <GradientCard
    title="Zavlo Terminal"
    description={'Instant payment alerts on\nWhatsapp for you and your team'}
    action="Tap to get started"
    picture={<TerminalCard width={102} height={112} />}
    handlePress={open}
    containerStyle={containerStyle}
  />
);
