import { Pressable, StyleSheet, View } from 'react-native';
import { ActionButton } from '@/components/headers/ActionButton';
import { Icon } from '@/components/icons/Icon';
import { RemotePicture } from '@/components/images/RemotePicture';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { Panel } from './Panel';

interface ProofOfPaymentProps { url: string | undefined; previewImage: () => void; downloadFile: (url: string) => unknown }

/** The picture by which the customer shows that the money was sent. */
export const ProofOfPayment = ({ url, previewImage, downloadFile }: ProofOfPaymentProps) => (
  <Panel title="Proof of Payment" hasDivider={false}>
    {url ? (
      <View style={styles.row}>
        <Pressable role="button" aria-label="Proof of payment" onPress={previewImage} style={({ pressed }) => [styles.frame, pressed && styles.pressed]}>
          <RemotePicture uri={url} contentFit="contain" style={styles.picture} />
        </Pressable>
        <ActionButton handlePress={() => downloadFile(url)}>
          <Icon name="download" size={18} color={Colors.primary} />
          <Text style={styles.download}>Download</Text>
        </ActionButton>
      </View>
    ) : null}
  </Panel>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 24, paddingRight: 8 },
  frame: { flex: 1 },
  pressed: { opacity: 0.6 },
  picture: { height: 77, borderRadius: 4, backgroundColor: Colors.greyLight },
  download: { ...Typography.bodyMediumMedium, color: Colors.primary, marginLeft: 6 },
});
