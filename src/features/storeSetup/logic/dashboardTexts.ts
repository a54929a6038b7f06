/**
 * Turns a link's stage and the shop's product count into what the dashboard shows, with a fallback
 * for unusable stages.
 */
const LAST_STAGE = 4;

/** Links carry the stage as a text, and anything else too. */
export function readStage(value: unknown): number {
  // '2' becomes 2, while 'x' becomes NaN, fails the integer test below and ends as stage 0.
  const stage = typeof value === 'string' ? Number(value || NaN) : value;
  return typeof stage === 'number' && Number.isInteger(stage) && stage >= 0 && stage <= LAST_STAGE ? stage : 0;
}

export const firstProductText = (isSetupSkipped: boolean) =>
  `You ${isSetupSkipped ? 'can continue setting up your store later' : 'have fully set up your store'}. It is time to start selling. Add your first product to your store. Not ready to add your first product yet, you can import a demo product to see how this works.`;

export function firstSaleText(productCount: number): string {
  // The count itself is not shown: 3 and 30 both read "a couple of products".
  const products =
    productCount === 0 ? "can always add products later, there's time!" : `have added a ${productCount === 1 ? 'product' : 'couple of products'}.`;
  return `You ${products} Start taking full advantage of the app by recording your sales.`;
}
