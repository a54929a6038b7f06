import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TerminalCard } from '@/assets/pictures/TerminalCard';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { trackTerminal } from './track';

/** Invites the owner of a shop without a payment terminal to get one. */
export function ActivateZavloTerminalCard({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const open = usePressOnce(() => {
    navigateToRoute('WELCOME_TO_ZAVLO_TERMINAL');
    trackTerminal('ZAVLO_USER_PRESS_TERMINAL_BANNER');
  });
  return (
    <Pressable role="button" onPress={open} style={({ pressed }) => [styles.card, pressed && styles.pressed, containerStyle]}>
      <LinearGradient colors={[Colors.splash, Colors.primary]} start={start} end={end} style={styles.ground}>
        <View style={styles.texts}>
          <Text style={styles.title}>Zavlo Terminal</Text>
          <Text style={styles.description}>{'Instant payment alerts on\nWhatsapp for you and your team'}</Text>
          <View style={styles.action}>
            <Text style={styles.actionText}>Tap to get started</Text>
            <Icon name="arrow-right" size={14} color={Colors.white} />
          </View>
        </View>
        <TerminalCard width={102} height={112} />
      </LinearGradient>
    </Pressable>
  );
}

const [start, end] = [{ x: 0, y: 0.5 }, { x: 1, y: 0.5 }];

const styles = StyleSheet.create({
  card: { height: 120, borderRadius: 8, overflow: 'hidden' },
  pressed: { opacity: 0.85 },
  ground: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 16, paddingRight: 6 },
  texts: { flexShrink: 1 },
  title: { ...Typography.bodyBiggerSemiBold, color: Colors.white },
  description: { ...Typography.bodySmall, lineHeight: 17, color: Colors.white, opacity: 0.8 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
  actionText: { ...Typography.bodyMediumSemiBold, color: Colors.white },
});
