import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { ActionButton } from '@/components/headers/ActionButton';
import { Icon } from '@/components/icons/Icon';
import { ImageViewer } from '@/components/images/ImageViewer';
import { RemotePicture } from '@/components/images/RemotePicture';
import { Text } from '@/components/text/Text';
import { downloadPicture } from '@/services/downloadPicture';
import { Colors, Typography } from '@/theme';
import { useOneAtATime } from '@/utils/hooks';
import { Panel } from './Panel';

/** The picture by which the customer shows that the money was sent. */
export function ProofOfPayment({ url }: { url: string | undefined }) {
  const [isViewed, setViewed] = useState(false);
  const [alone, isDownloading] = useOneAtATime();
  const previewImage = () => setViewed(true);
  const downloadFile = (address: string) => alone(() => downloadPicture(address, 'payment_proof.jpg'));
  return (
    <Panel title="Proof of Payment" hasDivider={false}>
      {url ? (
        <View style={styles.row}>
          <Pressable role="button" aria-label="Proof of payment" onPress={previewImage} style={({ pressed }) => [styles.frame, pressed && styles.pressed]}>
            <RemotePicture uri={url} contentFit="contain" style={styles.picture} />
          </Pressable>
          <ActionButton handlePress={() => downloadFile(url)}>
            {isDownloading ? <ActivityIndicator size="small" color={Colors.primary} /> : <Icon name="download" size={18} color={Colors.primary} />}
            <Text style={styles.download}>Download</Text>
          </ActionButton>
          <ImageViewer isVisible={isViewed} uri={url} handleClose={() => setViewed(false)} />
        </View>
      ) : null}
    </Panel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 24, paddingRight: 8 },
  frame: { flex: 1 },
  pressed: { opacity: 0.6 },
  picture: { height: 77, borderRadius: 4, backgroundColor: Colors.greyLight },
  download: { ...Typography.bodyMediumMedium, color: Colors.primary, marginLeft: 6 },
});
