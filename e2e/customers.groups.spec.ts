/*
 * One journey builds a customer group from two searches, gets past a missing name and a refused
 * request, then opens the group and deletes it. The other scrolls a long group until a late member
 * appears. The first relies on the new group getting the id 28, under which it looks the group up
 * before and after the deletion.
 */
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute, shows } from './screens';

test('a group is made of customers who were searched for, seen and deleted', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'CREATE_CUSTOMER_GROUP');
  const search = page.getByRole('searchbox', { name: 'Search Customer' });
  for (const name of ['Musa Sanusi', 'Adaeze Ojo']) {
    await search.fill(name.toLowerCase());
    await page.getByRole('checkbox', { name }).first().click();
  }
  // The choice has to outlast the search text: both customers were ticked under different terms,
  // and the count is read with the box empty.
  await search.fill('');
  await expect(page.getByText('Selected: 2')).toBeVisible();
  const create = button(page, 'Create Customer Group');
  await create.click();
  await expect(page.getByText('Please enter a name for this customer group')).toBeVisible();
  await page.getByLabel('Customer group name').fill('Aso-ebi for March');
  // The refusal holds for one request, so the first attempt ends in a message to dismiss and the
  // next one goes through.
  await sandbox.switch({ path: 'customers/groups/addcustomers', status: 422, once: true });
  await create.click();
  await button(page, 'OK').click();
  await create.dblclick();
  await expect(create).toHaveCount(0);

  await openRoute(page, 'CUSTOMER_GROUP_DETAILS', { id: 28 });
  for (const text of ['Aso-ebi for March', 'Musa Sanusi', 'Adaeze Ojo']) await expect(page.getByText(text)).toBeVisible();
  await button(page, 'Delete Group').click();
  await button(page, 'Yes, Delete').click();
  await shows(page, 'HOME_TAB');
  await openRoute(page, 'CUSTOMER_GROUP_DETAILS', { id: 28 });
  await expect(page.getByText('Customer group no longer exists')).toBeVisible();
});

test('the end of a long group comes as the merchant scrolls', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMER_GROUP', { id: 27 });
  await expect(page.getByText('Lace only')).toBeVisible();
  await page.mouse.move(195, 400);
  // One turn of the wheel may come before further rows are there, so scrolling and looking are
  // repeated together, with a brief 200 ms look each time.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText('Bolanle Edet')).toBeVisible({ timeout: 200 });
  }).toPass();
});
