import { flagOf, reader, textOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';

/** What is shown and counted of a shipping type. An order gets the record itself. */
export const readShippingType = reader(({ name, description, price, price_formatted, visible, isSample }) => ({
  name: textOf(name),
  description: textOf(description),
  price: amountOf(price),
  priceText: amountOf(price) === 0 ? 'FREE' : textOf(price_formatted) || textOf(price),
  isVisible: flagOf(visible),
  isSample: isSample === true,
  searched: [textOf(name), textOf(description)],
}));
