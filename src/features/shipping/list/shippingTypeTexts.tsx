import { TagLabel } from '@/components/display/TagLabel';
import type { RowTextsProps } from '@/components/lists/RowTexts';
import { Colors } from '@/theme';
import type { ShippingTypeRecord } from '../types';
import { readShippingType } from '../logic/readShippingType';

const sample = <TagLabel text="sample" color={Colors.amberDark} backgroundColor={Colors.taintedYellow} dense containerStyle={{ opacity: 0.7 }} />;

/** What a row tells of a shipping type. */
export function shippingTypeTexts(shippingType: ShippingTypeRecord): RowTextsProps {
  const { name, description, priceText, isSample } = readShippingType(shippingType);
  return { title: name, value: priceText, text: description, lines: 3, mark: isSample && sample };
}
