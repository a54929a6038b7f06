/*
 * Fills in the product editor, once for a new product with pictures and two options, and once for
 * a stored product that gains a size. Variations are edited on screens of their own and come back
 * to the product form, which must keep what was typed there before. The product is saved at the
 * end, and its details screen shows whether everything arrived.
 */
import type { Page } from '@playwright/test';
import { sampleProducts } from '../sandbox/products/data';
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute, shows } from './screens';

/**
 * The exact match matters because labels overlap: "Enter price" or "Quantity" could otherwise find
 * longer labels too.
 */
const field = (page: Page, label: string) => page.getByLabel(label, { exact: true });
/**
 * Pressed twice on purpose: a hasty second press must do no harm.
 */
const save = (page: Page) => button(page, 'Save Product').dblclick();

/** Enters an option of the editor with its values. */
async function enterOption(page: Page, place: number, name: string, values: string[]) {
  // Options are counted from 0, and each has its own name field and its own button for adding
  // values.
  await field(page, 'Option').nth(place).fill(name);
  for (const value of values) {
    await button(page, 'Add option value').nth(place).click();
    // The new field takes the keyboard.
    await page.keyboard.type(value);
  }
}

test('a product is added with pictures, colours and sizes', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'PRODUCTS');
  await button(page, 'Add Product').dblclick();
  await shows(page, 'PRODUCT');

  // The wait for the file chooser begins before the click that opens it.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add Image(s)').click();
  const picture = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==', 'base64');
  await (await chooser).setFiles(['front.png', 'back.png'].map((name) => ({ name, mimeType: 'image/png', buffer: picture })));
  // Two pictures are sent and one upload is refused, so one is stored and the other stays behind
  // as "Image 1 of 1". The next press sends just that one, which makes 2.
  await sandbox.switch({ method: 'POST', path: 'media/upload', once: true, status: 422, body: {} });
  await button(page, 'Upload Image').click();
  await button(page, 'Upload Images').click();
  // One of them failed and is tried again.
  await expect(page.getByRole('img', { name: 'Image 1 of 1' })).toBeVisible();
  await button(page, 'Upload Image').click();
  await expect(button(page, 'View image')).toHaveCount(2);

  await field(page, 'Enter product name').fill('Festival Kaftan');
  await field(page, 'Enter price').fill('25,000');
  await page.getByRole('radio', { name: 'Yes, it does' }).click();
  await button(page, /^Product Options/).click();
  await enterOption(page, 0, 'Colour', ['Red', 'Blue']);
  await button(page, 'Add Another Option').click();
  // Two colours and two sizes make four variations: Red-M, Red-L, Blue-M and Blue-L.
  await enterOption(page, 1, 'Size', ['M', 'L']);
  await button(page, 'Continue').click();
  await button(page, 'Edit Red-M').click();
  await field(page, 'Quantity').fill('4');
  await button(page, 'Save').last().click();
  // What was entered for Red-M is offered to the other variations as well, and this accepts it.
  await button(page, 'Yes, apply prices').click();
  await button(page, 'Save Product Variations').dblclick();
  await shows(page, 'PRODUCT');
  await page.getByRole('link', { name: 'Edit Price' }).click();
  await field(page, 'Price of Blue-L').fill('30000');
  await button(page, 'Done').last().click();
  // One variation now costs 30,000 and the others still 25,000, so the single price field shows
  // the range from lowest to highest.
  await expect(field(page, 'Enter price')).toHaveValue('25,000.00 - 30,000.00');
  await save(page);

  await expect(page.getByText('Product added successfully')).toBeVisible();
  await page.getByText('Festival Kaftan').first().click();
  await shows(page, 'PRODUCT_DETAILS');
  // 4 pieces for each of 4 variations make 16, although the quantity was typed for Red-M alone.
  await expect(page.getByText('16', { exact: true }).first()).toBeVisible();
  await expect(page.getByText('₦25,000.00 - ₦30,000.00').last()).toBeVisible();
});

test('a stored product gets another size; what was typed meanwhile stays, and is saved with it', async ({ page, signIn }) => {
  await signIn('busy');
  // The product is picked from the sandbox's own sample data instead of by a fixed id. It needs
  // exactly four variations, because one more is expected to make five, and a description that can
  // be replaced.
  const { id, title } = sampleProducts(1000).findLast(({ variations, details }) => variations.length === 4 && details)!;
  await openRoute(page, 'PRODUCT_DETAILS', { id });
  await button(page, 'Edit').first().click();
  // The stored title must be in the form before anything is typed, so that loading is over by
  // then.
  await expect(field(page, 'Enter product name')).toHaveValue(title);
  await field(page, 'Enter product description').fill('Hand made in Abeokuta');
  await button(page, 'Edit Options').click();
  await button(page, 'Add option value').click();
  await page.keyboard.type('XXL');
  await button(page, 'Continue').click();
  // The variations are saved by themselves here, while the new description is still unsaved. The
  // form must take in the stored size without falling back to the stored description.
  await button(page, 'Save Product Variations').click();
  await shows(page, 'PRODUCT');
  await expect(page.getByText('XXL', { exact: true })).toBeVisible();
  await expect(field(page, 'Enter product description')).toHaveValue('Hand made in Abeokuta');
  await save(page);
  await shows(page, 'PRODUCT_DETAILS');
  await expect(page.getByText('Hand made in Abeokuta')).toBeVisible();
  await expect(page.getByText('Product Variations (5)')).toBeVisible();
});
