import { flagOf, reader, textOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';

/** What is shown and counted of a tax type. An order gets the record itself. */
export const readTaxType = reader(({ name, percent, description, compound_tax }) => ({
  name: textOf(name),
  percent: amountOf(percent),
  /** Empty for one without a percentage. */
  percentText: textOf(percent) && `${textOf(percent)}%`,
  description: textOf(description),
  isCompound: flagOf(compound_tax),
  searched: [textOf(name), textOf(description)],
}));
