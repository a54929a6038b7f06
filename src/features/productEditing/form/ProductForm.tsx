/*
 * Puts together the screen for adding or editing a product. useProductForm holds the draft, and
 * the sections receive parts of its values and send changes back through changeDraft; the
 * locations have a value and setter of their own. Whether the product comes in variations decides
 * which sections are there: one price for the product, or options and a price for each variation.
 * Screens that edit a part of the product get the draft as route parameters, so unsaved changes go
 * along with them.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceField } from '@/components/forms/ChoiceField';
import { FormScreen } from '@/components/forms/FormScreen';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { resolveTagsFromApi } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { Colors, Typography } from '@/theme';
import { flagOf, listOf, recordsOf, textOf } from '@/utils/answer';
import { productValues } from '../logic/productDraft';
import type { VariationDraft } from '../types';
import { DescriptionFields } from './DescriptionFields';
import { ImagesSection } from './ImagesSection';
import { LocationField } from './LocationField';
import { ProductOptionList } from './options/ProductOptionList';
import { PriceFields } from './PriceFields';
import { EditVariationPriceInput } from './prices/EditVariationPriceInput';
import { Section } from './Section';
import { StockFields } from './StockFields';
import { useProductForm } from './useProductForm';
import { VariationsQuestion } from './VariationsQuestion';

/** Without a `product`, one is added. */
export function ProductForm({ product }: { product?: ProductRecord }) {
  // productAction is taken out because the rest is passed on to the screens opened from here.
  const { productAction: _, ...params } = useParams('PRODUCT');
  // During onboarding the form is drawn plain, without the save button in the header or the grey
  // ground, and the save button reads "Add product".
  const isOnboarding = flagOf(params.onboarding_completion_task);
  const { form, changeDraft, takeSaved, locations, setLocations } = useProductForm(product, isOnboarding);
  // Kept apart from isRemoving, since one may end while the other goes on. Either one blocks
  // saving and the picture section.
  const [isUploading, setUploading] = useState(false);
  const [isRemoving, setRemoving] = useState(false);
  const { values, isLocked } = form;
  const isNew = product === undefined;
  // Only true counts as yes: a draft in which the question is still unanswered shows the single
  // price.
  const hasVariations = values.has_variation === true;
  const { price, cost, sales, show_cost_discount_price, apply_discount_to_variations } = values;
  // The same lists until they change: what shows them is redrawn only then.
  const options = useMemo(() => listOf(values.options), [values.options]);
  // Used even while has_variation is not true: PriceFields is told whether there are any, and
  // StockFields gets the list.
  const variations = useMemo(() => listOf(values.variations), [values.variations]);

  // The starting point without the draft's changes: the stored product, or blank values for a new
  // one.
  const unedited = product ?? productValues();
  // The draft's values come last and win over the stored ones, while fields that the form does not
  // hold, such as the id of a stored product, are kept.
  const edited = { ...params, isEditScreen: !isNew, product: { ...unedited, ...values } };
  // This screen gets both states, the product with the draft's changes and the one without them.
  const editOptions = () => navigateToRoute('ADD_PRODUCT_VARIATION', { ...edited, unedited_product: unedited });
  // Replaces the whole list, so callers must pass the unchanged variations too.
  const setVariations = (changed: VariationDraft[]) => changeDraft(() => ({ variations: changed }));

  // With has_variation true, no options and no variations, only the row that leads to the options
  // is shown. With two options and four variations, the price input for variations and the option
  // list take its place. A new product's added variations go into the draft, while those of a
  // stored one go to takeSaved. The field for stock is offered only for a new product without
  // variations.
  return (
    <FormScreen
      title={isNew ? 'Add Product' : 'Edit Product'}
      form={form}
      saveTitle={isOnboarding ? 'Add product' : 'Save Product'}
      hasHeaderSave={!isOnboarding}
      isPlain={isOnboarding}
      isSaveDisabled={isUploading || isRemoving}
      style={styles.sections}
      pageStyle={!isOnboarding && styles.ground}
    >
      <ImagesSection
        images={values.images}
        isNew={isNew}
        isPlain={isOnboarding}
        disabled={isLocked || isUploading || isRemoving}
        changeDraft={changeDraft}
        setUploading={setUploading}
        setRemoving={setRemoving}
      />
      <DescriptionFields
        description={textOf(values.description)}
        details={textOf(values.details)}
        hasDetails={values.add_more_details === true}
        changeDraft={changeDraft}
      />
      <Section title="Product Collections">
        <ChoiceField
          label="Select Product Collections"
          opens="dialog"
          text={recordsOf(values.tags)
            .map(({ tag }) => textOf(tag))
            .join(', ')}
          disabled={isLocked}
          handlePress={() => navigateToRoute('SELECT_TAGS', { productTags: resolveTagsFromApi(listOf(values.tags)) })}
        />
      </Section>
      <VariationsQuestion hasVariations={hasVariations} answer={(has_variation) => changeDraft(() => ({ has_variation }))} />
      <StockFields
        hasStock={isNew && !hasVariations}
        variations={variations}
        disabled={isLocked}
        editVariations={() => navigateToRoute('PRODUCT_VARIATION', edited)}
      />
      {hasVariations ? null : (
        <PriceFields
          values={{ price, cost, sales, show_cost_discount_price, apply_discount_to_variations }}
          hasVariations={variations.length > 0}
          hasDiscount={flagOf(product?.has_discount)}
          disabled={isLocked}
          changeDraft={changeDraft}
        />
      )}
      {hasVariations && variations.length > 0 ? (
        <EditVariationPriceInput variations={variations} disabled={isLocked} onEditCompleted={({ variations: changed }) => setVariations(changed)} />
      ) : null}
      {hasVariations && options.length === 0 ? (
        <PressableRow leadsOn handlePress={editOptions} disabled={isLocked} style={styles.options}>
          <View style={styles.texts}>
            <Text style={Typography.bodyBigMedium}>Product Options</Text>
            <Text style={styles.subtitle}>Add product sizes, colours and more.</Text>
          </View>
        </PressableRow>
      ) : null}
      <LocationField selected={locations} disabled={isLocked} select={setLocations} />
      {hasVariations && options.length > 0 ? (
        <ProductOptionList
          options={options}
          variations={variations}
          id={product?.id}
          disabled={isLocked}
          onEditOptionPress={editOptions}
          onAddVariationCompleted={isNew ? setVariations : (saved) => takeSaved({ variations: saved })}
        />
      ) : null}
    </FormScreen>
  );
}

/**
 * The ground is passed only outside onboarding; otherwise pageStyle is false, which React Native
 * ignores as a style.
 */
const styles = StyleSheet.create({
  sections: { gap: 20 },
  ground: { backgroundColor: Colors.greyLighter },
  options: { paddingHorizontal: 12, borderWidth: 1, borderColor: Colors.grey, borderRadius: 4 },
  texts: { flex: 1 },
  subtitle: { ...Typography.bodyMedium, color: Colors.textGrey },
});
