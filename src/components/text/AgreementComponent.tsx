import { Pressable, StyleSheet } from 'react-native';
import { Colors, Typography } from '@/theme';
import { openTerms } from './openTerms';
import { Text } from './Text';

/** The line under the sign-in and registration forms by which the user accepts the terms; all of it opens them. */
export const AgreementComponent = () => (
  <Pressable role="link" onPress={openTerms} style={({ pressed }) => pressed && styles.pressed}>
    <Text style={styles.text}>
      {'By continuing, I agree to the '}
      <Text style={styles.link}>General Terms of Use,</Text>
      <Text style={styles.link}> Merchant Terms of Use</Text>
      {' &'}
      <Text style={styles.link}> General Privacy Policy</Text>
      {' of Zavlo'}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyBig, lineHeight: 22, color: Colors.textGrey, textAlign: 'center' },
  link: { color: Colors.primary },
});
