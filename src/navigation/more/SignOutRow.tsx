import { Pressable, StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { showAlert } from '@/services/feedback';
import { revokeGoogleAccess } from '@/services/rest';
import { logout } from '@/state/global/actions';
import type { RootState } from '@/state/rootState';
import { Colors, Typography } from '@/theme';

export function SignOutRow() {
  const store = useStore<RootState>();
  const signOut = () => {
    // The support chat and everything fetched forget the user when the store does.
    if (store.getState().global.userOnGoogleSignin) void revokeGoogleAccess();
    store.dispatch(logout());
  };
  const ask = () =>
    showAlert({
      title: 'Sign Out',
      desc: 'Are you sure you want to sign out?',
      showCancel: true,
      cancelText: 'No',
      okText: 'Yes',
      okPress: signOut,
    });
  return (
    <Pressable role="button" onPress={ask} android_ripple={{ color: Colors.grey8 }} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      <Icon name="log-out" size={24} color={Colors.red} />
      <Text style={styles.text}>Sign Out</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    marginTop: 24,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  pressed: { backgroundColor: Colors.greyLight },
  text: { ...Typography.bodyBigMedium, color: Colors.red },
});
