/*
 * Lets the merchant build variations row by row and adds them to the product. The rows are first
 * checked against the existing variations; a warning stops there, and otherwise the new ones are
 * either handed to the form or sent to the server, depending on donotSaveToAPI. Both ways end in
 * finish, which shows the success page and passes the complete list on. Leaving that page clears
 * it, so that the next opening starts with the rows.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { IconButton } from '@/components/buttons/IconButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SelectInput } from '@/components/forms/SelectInput';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { FullPage } from '@/components/overlays/FullPage';
import { HelperText } from '@/components/text/HelperText';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { useProduct, useUpdateProduct } from '@/features/products/public';
import type { ProductOption } from '@/features/products/types';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { Colors, Layout } from '@/theme';
import { listOf, textOf } from '@/utils/answer';
import { onNewest } from '../../logic/newestVariations';
import { variationsFrom } from '../../logic/singleVariations';
import { tellNotSaved, updateFailed } from '../../notSaved';
import type { VariationDraft } from '../../types';
import { SingleVariationAddedSuccess } from './SingleVariationAddedSuccess';
import { useVariationRows } from './useVariationRows';

interface SingleVariationModalProps {
  options: ProductOption[];
  /**
   * The form's current list, which new rows are checked against and added to.
   */
  variations: VariationDraft[];
  visible: boolean;
  onClose: () => void;
  id?: number;
  /** For a product that is not stored yet: its form saves them. */
  donotSaveToAPI: boolean;
  onAddVariationCompleted: (variations: VariationDraft[]) => void;
}

/**
 * Labels the select of an option; the title steps in when the name gives no text.
 */
const nameOf = ({ name, title }: ProductOption) => textOf(name) || textOf(title);

/** Adds single variations to those that are there, each made of one value of every option. */
export function SingleVariationModal({ options, variations, visible, onClose, id, donotSaveToAPI, onAddVariationCompleted }: SingleVariationModalProps) {
  // rows[place][index] is the value chosen for that option in that row. The last row carries the
  // plus button, the others a remove button.
  const { rows, choose, add, remove, reset } = useVariationRows(options, variations, visible);
  // While undefined, the rows are shown; a list switches the page to the success message.
  const [added, setAdded] = useState<VariationDraft[]>();
  // Not loaded for an unsaved product. Until it is there for a stored one, the "Add Variations"
  // button stays disabled.
  const stored = useProduct({ product_id: id, enabled: !donotSaveToAPI, isPart: true }).data?.product;
  // Takes the new ones for the success page and the whole list for the form. If the whole list is
  // missing, the form isn't told and keeps what it has.
  const finish = (fresh: VariationDraft[], all: VariationDraft[] | null | undefined) => {
    setAdded(fresh);
    reset();
    if (Array.isArray(all)) onAddVariationCompleted(all);
  };
  // The bare id only fills in until the product is loaded. No save starts from it, as the button
  // is disabled until then and an unsaved product never takes this way.
  const { run: performUpdateProduct, isBusy } = useUpdateProduct<VariationDraft[]>({
    product: stored ?? { id: id ?? 0 },
    // Compares three states: the wanted list, the one loaded here and the newest on the server.
    // Only variations and title are sent, and the title is the server's, so an unsaved 'T-shirt'
    // in the form doesn't slip in for 'Tee'.
    make: (newest, fresh) => ({ variations: onNewest([...variations, ...fresh], stored?.variations, newest), title: newest.title }),
    failed: updateFailed,
    handleProblem: tellNotSaved(updateFailed),
    // The form gets the variations from the answer, not those put together here, because the
    // server's carry their ids, as 72 for a new M.
    handleDone: (answer, fresh) => {
      void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_EDIT);
      finish(fresh, answer?.product?.variations);
    },
  });

  // For an unsaved product with S and a fresh M, the form gets [S, M] at once and no request is
  // made.
  const saveVariants = (fresh: VariationDraft[]) => (donotSaveToAPI ? finish(fresh, [...variations, ...fresh]) : performUpdateProduct(fresh));
  // The check gives either a warning or the added variations. After a warning nothing is saved and
  // the rows stay, so the choice can be corrected.
  const handleContinuePress = () => {
    const made = variationsFrom(rows, variations);
    return 'warning' in made ? showAlert(made.warning) : saveVariants(made.added);
  };
  // The component stays mounted when closed, so without clearing added the next opening would show
  // the old success page.
  const leave = () => {
    setAdded(undefined);
    onClose();
  };
  return (
    <FullPage isVisible={visible} handleDismiss={added ? leave : onClose} label="Add Variation">
      {added ? (
        <SingleVariationAddedSuccess new_variations={added} onDonePressed={leave} />
      ) : (
        <Screen>
          <Header title="Add Variation" left handleLeftPress={onClose} />
          <ScrollView keyboardShouldPersistTaps="handled" style={Layout.screen} contentContainerStyle={styles.content}>
            <HelperText text="Variations that already exist cannot be added so you won't be able to select the variation." containerStyle={styles.hint} />
            {rows.map((row, place) => (
              <View key={place} role="group" aria-label={`Variation ${place + 1}`} style={styles.row}>
                {options.map((option, index) => (
                  <SelectInput
                    key={index}
                    label={nameOf(option)}
                    options={listOf(option.values).map((value) => ({ label: textOf(value), value: textOf(value) }))}
                    value={row[index]}
                    handleSelect={(value) => choose(place, index, String(value))}
                    disabled={isBusy}
                    containerStyle={styles.picker}
                  />
                ))}
                <View style={styles.end}>
                  {place === rows.length - 1 ? (
                    <IconButton icon="plus-circle" label="Add another variation" disabled={isBusy} handlePress={add} />
                  ) : (
                    <IconButton
                      icon="remove-circle"
                      label={`Remove variation ${row.join('-')}`}
                      color={Colors.red}
                      disabled={isBusy}
                      handlePress={() => remove(place)}
                    />
                  )}
                </View>
              </View>
            ))}
          </ScrollView>
          <BottomActions>
            <PrimaryButton title="Add Variations" loading={isBusy} disabled={!donotSaveToAPI && !stored} handlePress={handleContinuePress} />
          </BottomActions>
        </Screen>
      )}
    </FullPage>
  );
}

/**
 * A picker starts at 120 wide and grows. In 328 two fit, as 120 + 8 + 120 is 248, while a third
 * would need 376 and wraps.
 */
const styles = StyleSheet.create({
  content: { padding: 16, gap: 12 },
  hint: { marginHorizontal: 0, marginBottom: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  picker: { flexGrow: 1, flexBasis: 120 },
  // In line with the fields, whose labels stand 6 above them.
  end: { marginTop: 6, marginRight: -12 },
});
