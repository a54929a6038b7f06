/*
 * Follows staff accounts from the invitation through the change of rights to removal, and checks
 * how the staff list behaves under filters, searches and slow answers. Rights are ticked on the
 * merchant's side and, in the first test, checked by entering as the invited person through the
 * link in the mail. The sandbox supplies that mail and can hold back an answer. The remaining
 * tests work on members whom the busy shop already has.
 */
import { expect, test } from './journey';
import { button, doubleTap, seen } from './merchant';
import { openRoute, shows } from './screens';

test('two people are invited together; one accepts, and sees and may do what was ticked', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'ALL_ACCOUNT');
  await button(page, 'Add Staff').click();
  await page.getByLabel('Staff Role Label').fill('Rider');
  for (const name of ['Ada', 'Sam']) {
    await page.getByLabel('Full Name').fill(`${name} Ade`);
    // With the name filled and the other two fields still empty, no complaint may show. For Sam
    // this also checks that adding Ada has left no errors in the emptied form.
    await expect(page.getByText(/is required/)).toHaveCount(0);
    await page.getByLabel('Email Address').fill(`${name}@shop.test`);
    await page.getByLabel('Phone Number').fill('08031234567');
    // Sam is not added to the list but stays in the form, and Continue must take him along: two
    // pending invitations are expected below.
    if (name === 'Ada') await button(page, 'Add Another Staff').click();
  }
  await page.getByRole('switch', { name: 'Manage orders' }).click();
  // Managing includes viewing, so ticking the one must tick the other.
  await expect(page.getByRole('switch', { name: 'View orders' })).toBeChecked();
  await button(page, 'Continue').click();
  await button(page, 'Invite Staff').dblclick();
  await shows(page, 'INVITE_SUCCESS');
  await page.getByRole('link', { name: 'Done' }).click();
  await page.getByRole('searchbox').fill('shop.test');
  await expect(button(page, /Pending/)).toHaveCount(2);

  const { link } = (await sandbox.mail()).find(({ to }) => to === 'sam@shop.test')!;
  await page.goto(link!);
  await page.getByLabel('Create Password', { exact: true }).fill('Secret-12');
  await page.getByLabel('Confirm Password', { exact: true }).fill('Secret-12');
  await button(page, 'Submit').click();
  await expect(page.getByText('Orders', { exact: true })).toBeVisible();
  // The invited role was given rights to orders alone, so customers must not be on show.
  await expect(page.getByText('Customers', { exact: true })).toBeHidden();
  await openRoute(page, 'ORDERS');
  await expect(button(page, 'Add order')).toBeVisible();
});

test('a member loses a right, then the account', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'ALL_ACCOUNT');
  // Used again after the profile was saved and after the removal, when it must find nobody.
  const member = button(page, /^Sade Fashola/);
  await member.click();
  await button(page, 'Edit Profile').click();
  await page.getByRole('switch', { name: 'Manage products' }).click();
  await button(page, 'Save').click();
  await expect(page.getByText('Profile Updated!')).toBeVisible();
  await button(page, 'Done').click();
  await member.click();
  await button(page, 'Edit Profile').click();
  await expect(page.getByRole('switch', { name: 'Manage products' })).not.toBeChecked();
  // Taking away the right to manage leaves the right to view untouched, the reverse of ticking it.
  await expect(page.getByRole('switch', { name: 'View products' })).toBeChecked();
  await button(page, 'Remove').click();
  await button(page, 'Remove Staff').dblclick();
  await expect(page.getByText('Staff has been removed successfully')).toBeVisible();
  await expect(member).toHaveCount(0);
});

test('without the filter the others are listed again, though the last one with its role was removed', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'ALL_ACCOUNT');
  await button(page, 'Filter').click();
  await page.getByText('Store keeper', { exact: true }).last().click();
  await button(page, /^Yusuf Ibe/).click();
  await button(page, 'Remove').click();
  await button(page, 'Remove Staff').click();
  await expect(page.getByText('No staff match your search terms')).toBeVisible();
  await button(page, 'Clear Filter').click();
  await expect(button(page, /^Osagie Lawal/)).toBeVisible();
});

test('nobody waits for what a member did lately, to edit them or to go back', async ({ page, signIn, sandbox }) => {
  // Set before signing in, so that no request for activities can be answered ahead of it.
  await sandbox.switch({ path: 'settings/staff/*/activities', hold: true });
  await signIn('busy');
  await openRoute(page, 'ALL_ACCOUNT');
  await button(page, /^Sade Fashola/).click();
  await expect(page.getByText('Loading Activities...')).toBeVisible();
  await button(page, 'Edit Profile').click();
  // The activities are still on hold, so reaching this screen proves that editing does not depend
  // on them.
  await shows(page, 'EDIT_STAFF_ACCOUNT');
  await seen(page, 'Back').click();
  await shows(page, 'STAFF_PROFILE');
  await seen(page, 'Back').click();
  await shows(page, 'ALL_ACCOUNT');
  // Lets the held requests go, once both ways out of the profile have been tried.
  await sandbox.release();
});

test('a search in a list that was scrolled down shows what it finds from the first row on', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'ALL_ACCOUNT');
  const [first, last] = [button(page, /^Amina Garba/), button(page, /^Rukayat Abiola/)];
  await last.scrollIntoViewIfNeeded();
  // Makes sure that the list really is scrolled down, otherwise the check after the search would
  // prove nothing.
  await expect(first).not.toBeInViewport();
  await page.getByRole('searchbox').pressSequentially('example');
  // At least nine tenths of the row must be visible, so one half hidden above the edge does not
  // pass.
  await expect(first).toBeInViewport({ ratio: 0.9 });
});

test('a double tap takes one person out of an invitation, not the next one too', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'INVITE_STAFF');
  await page.getByLabel('Staff Role Label').fill('Rider');
  for (const name of ['Ada', 'Sam']) {
    await page.getByLabel('Full Name').fill(name);
    await page.getByLabel('Email Address').fill(`${name}@shop.test`);
    await page.getByLabel('Phone Number').fill('08031234567');
    // Pressed after both people here, so each has a Remove button and the form is left empty.
    await button(page, 'Add Another Staff').click();
    await expect(button(page, `Remove ${name}`)).toBeVisible();
  }
  // When Ada's entry goes, Sam's can move up to the same spot, where the second tap would then
  // land.
  await doubleTap(page, button(page, 'Remove Ada'));
  await expect(button(page, 'Remove Ada')).toHaveCount(0);
  await expect(button(page, 'Remove Sam')).toBeVisible();
});
