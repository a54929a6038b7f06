/*
 * Draws the body of the business name sheet for whichever phase it is given, and holds no state of
 * its own. The phase picks one of three views: an input for editing, a question to confirm, or the
 * current name with the reason why it matters. Typed letters go straight to the caller and return
 * as the name to show.
 */
import { StyleSheet, View } from 'react-native';
import { CompanyPaper } from '@/assets/pictures/CompanyPaper';
import { Divider } from '@/components/display/Divider';
import { FormInputComponent } from '@/components/forms/FormInput';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { ReviewText, type ReviewPhase } from '../review/ReviewSheet';

interface BusinessNameUpdateCardProps {
  businessName: string;
  /** Empty for none. */
  businessNameError: string;
  handleBussinameChange: (name: string) => void;
  /**
   * Anything other than `edit` and `confirm` falls through to the first view, so a phase added to
   * `ReviewPhase` would show the prompt until it gets a branch here.
   */
  businessNameModalPhase: ReviewPhase;
}

/** The business name as the shop has it: to compare, to correct and to confirm. */
export function BusinessNameUpdateCard({ businessName, businessNameError, handleBussinameChange, businessNameModalPhase: phase }: BusinessNameUpdateCardProps) {
  // For reading only: the prompt and the confirmation show capitals, while the input and the
  // request keep the owner's own spelling. "Ada Foods" is thus confirmed as "ADA FOODS" but saved
  // as "Ada Foods".
  const capitals = businessName.toUpperCase();
  const picture = <CompanyPaper width={70} height={70} />;
  // The input has to show `businessName` and not `capitals`, because its value is what the next
  // keystroke builds on. Automatic capitals and corrections are off, so that the name stays
  // exactly as the owner types it.
  if (phase === 'edit') {
    return (
      <View style={styles.edit}>
        <Text role="heading" style={Typography.header1}>
          Update Business Name
        </Text>
        <Text style={styles.grey}>Update your business name to match the name on your CAC Certificate.</Text>
        <FormInputComponent
          label="Business Name"
          autoCorrect={false}
          autoCapitalize="none"
          maxLength={255}
          value={businessName}
          handleValueChange={handleBussinameChange}
          touched
          error={businessNameError}
          containerStyle={styles.field}
        />
      </View>
    );
  }
  // The sheet enters this phase only after checking that the name isn't blank, so the question has
  // a name to show.
  if (phase === 'confirm') {
    return (
      <ReviewText picture={picture} title="Update Name">
        Are you sure you want to update your business name to <Text style={styles.name}>{capitals}</Text>?
      </ReviewText>
    );
  }
  // The prompt. An empty name, as for a shop whose details hold none, shows as N/A.
  return (
    <>
      <ReviewText picture={picture} title="Review Your Business Name">
        Please note that in order to successfully verify your CAC, the business name on your Zavlo account must match the name on your CAC certificate.
      </ReviewText>
      <Divider style={styles.divider} />
      <Text style={styles.label}>Below is the Business Name on your Zavlo Account</Text>
      <Text style={styles.current}>{capitals || 'N/A'}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  edit: { gap: 4, paddingTop: 16 },
  grey: { color: Colors.textGrey },
  field: { marginTop: 12 },
  name: { ...Typography.bodyBigSemiBold, color: Colors.primary },
  divider: { marginVertical: 16 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center' },
  current: { ...Typography.bodyBigSemiBold, textAlign: 'center', marginTop: 4 },
});
