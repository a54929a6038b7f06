import { useState } from 'react';
import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { FormInput } from '@/components/forms/FormInput';
import { RichTextEditor } from '@/components/forms/RichTextEditor';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { getCharacterCount, type CampaignValues } from '../../logic/campaignForm';

const prompt = 'Enter campaign message content';

/** The formatted text of an e-mail. It begins with what was typed for another channel. */
export function EmailContent() {
  const { values, errors } = useFormikContext<CampaignValues>();
  const [start] = useState(values.content);
  return (
    <View style={styles.editor}>
      <RichTextEditor name="content" initialContentHTML={start} textInputProps={{ placeholder: prompt }} androidLayerType="software" />
      <FieldMessage text={errors.content} style={styles.wrong} />
    </View>
  );
}

/** The text of an SMS, with its length: each further page costs as much again. */
export function SmsContent() {
  const { values } = useFormikContext<CampaignValues>();
  return (
    <View>
      <FormInput name="content" label={prompt} multiline height={80} />
      <Text style={styles.count}>{getCharacterCount(values.content)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // As far below its neighbour as a field, which keeps room for its label.
  editor: { paddingTop: 6 },
  wrong: { ...Typography.bodyMedium, color: Colors.red },
  count: { ...Typography.bodySmall, color: Colors.textGrey, textAlign: 'right' },
});
