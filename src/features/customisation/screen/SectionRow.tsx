/*
 * Draws one section as a row to press, with a switch beside it when the section names a part to
 * turn on and off. The switch is given a field name and no value, `config.newsletter.status` for
 * example, so the row belongs inside the form that holds that value. The switch stands next to the
 * pressable part, not in it, so flipping it doesn't open the section.
 */
import { StyleSheet, View } from 'react-native';
import { SwitchInput } from '@/components/forms/SwitchInput';
import { steady } from '@/components/forms/useSteadyProps';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import type { Section } from './sections';

interface SectionRowProps {
  section: Section;
  open: () => void;
  disabled: boolean;
}

/** A part of the website: a press opens it, its switch shows and hides it. Typing into another part doesn't redraw it. */
export const SectionRow = steady(({ section: { title, description, switched }, open, disabled }: SectionRowProps) => (
  <View style={styles.row}>
    <PressableRow leadsOn={!switched} handlePress={open} disabled={disabled} style={styles.press}>
      <View style={styles.texts}>
        <Text style={Typography.bodyBigMedium}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
    </PressableRow>
    {switched ? <SwitchInput name={`config.${switched}.status`} aria-label={title} containerStyle={styles.switch} /> : null}
  </View>
));

/**
 * `press` takes the width that the switch leaves, or the whole row where there is none.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: Colors.borderGrey },
  press: { flex: 1, paddingHorizontal: 0, paddingVertical: 12 },
  texts: { flex: 1 },
  description: { ...Typography.bodyMedium, color: Colors.textGrey },
  switch: { marginLeft: 12 },
});
