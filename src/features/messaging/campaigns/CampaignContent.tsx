import { StyleSheet, View } from 'react-native';
import { CustomRichEditor } from '@/components/forms/CustomRichEditor';
import { ImagePicker } from '@/components/images/ImagePicker';
import { html } from '@/utils/html';

interface CampaignContentProps {
  type: string;
  content?: string;
  banner?: string;
}

/** What the customers get: an e-mail as it was laid out, an SMS letter by letter. */
export const CampaignContent = ({ type, content, banner }: CampaignContentProps) => (
  <View style={styles.box}>
    {banner && type !== 'sms' ? (
      <ImagePicker mode="view" image={{ name: 'campaign_banner.jpeg', local: banner }} showRemove={false} containerStyle={styles.banner} />
    ) : null}
    {content ? (
      <CustomRichEditor
        key={content}
        initialContentHTML={type === 'sms' ? html`${content}`.text : content}
        disabled
        showToolbox={false}
        scrollEnabled={false}
        androidLayerType="software"
        containerStyle={styles.text}
      />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 8 },
  banner: { width: '100%', height: 150, borderWidth: 0, borderRadius: 6 },
  // The page of the text has a margin of its own.
  text: { borderWidth: 0, minHeight: 0, marginHorizontal: -10 },
});
