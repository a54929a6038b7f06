/*
 * Drives the certificate screen as the owner would, by presses and typing, with the document
 * picker, the photos and the back end replaced. The helpers at the top set up one pick or press
 * through one upload; the tests then compare what the fields show, which messages were said and
 * which requests went out. Each test starts with the same shop and with fresh bank details, since
 * the store is shared. Answers of the back end are used up one by one, so the order of the presses
 * matters.
 */
import * as documents from '@/platform/documents';
import { outside } from '@/platform/outside/standIn';
import { setBankInfo, setStoreInfo } from '@/state/settings/actions';
import { initialState } from '@/state/settings/reducer';
import { backEnd, choosePhotos, dispatch, field, inTurn, noConnection, open, press, said, screen, sent, stack, status, type, wait } from '@/testing';
import { certificateText } from '../logic/certificate';

const shop = { id: 7, business_name: 'Ada Ltd' };
beforeEach(() => dispatch(setStoreInfo(shop), setBankInfo(initialState.bank)));

describe('the company’s certificate', () => {
  const verifyCAC = 'POST kyc/verifyCAC';
  const rename = 'POST settings/store';
  // Sets what the next picks yield. Without a file the picker resolves to undefined, which counts
  // as cancelled. `read` names `content` before its declaration, which works because it runs only
  // after `pick` has returned. The two mocks are given back so that a test can count reads and
  // releases.
  const pick = (file?: { name?: string; mime?: string; size?: number; content?: string }) => {
    const forget = jest.fn();
    const read = jest.fn(async () => content);
    const { name = 'cac.pdf', mime = 'application/pdf', size, content = 'JVBERi0=' } = file ?? {};
    jest.spyOn(documents, 'pickDocuments').mockResolvedValue(file && [{ uri: 'file:///cac', name, mime, size, read, forget }]);
    return { forget, read };
  };
  const upload = async (source: 'Photo' | 'Document') => {
    await press('Upload Certificate');
    await press(new RegExp(`^${source}`));
  };
  // Undefined when the field shows no certificate.
  const chosen = () => field('Upload Certificate').props['aria-valuetext'] as string | undefined;
  const isMarked = () => field('Upload Certificate').props['aria-invalid'] as boolean;
  const start = async () => {
    await open('CAC_VERIFICATION');
    await wait(1000);
  };

  // Sizes are rounded up: 250,001 bytes are 250.001 kb and read as 251. The unit is chosen before
  // the rounding, so 999,999 bytes stay in kb and read as 1000 kb, not 1 mb.
  test.each<[number, string]>([
    [250_001, 'image/jpeg - 251 kb'],
    [999_999, 'image/jpeg - 1000 kb'],
    [1_500_000, 'image/jpeg - 2 mb'],
  ])('of %i bytes reads as %s', (size, text) => {
    expect(certificateText({ uri: '', mime: 'image/jpeg', size, base64: '' })).toBe(text);
  });

  // The limit itself is allowed: 2,000,000 / 1e6 is 2, which is not more than 2. Where the size is
  // missing or 0, the first check passes and the size comes from the content: 2,700,000 base64
  // characters hold 2,025,000 bytes, so the check after reading refuses them.
  test.each<[string, Parameters<typeof pick>[0], string | undefined, string[]]>([
    ['of 2 MB', { size: 2_000_000 }, 'cac.pdf - 2 mb', []],
    ['that is a byte larger', { size: 2_000_001 }, undefined, ['file size is more than 2 MB']],
    ['of unknown size that is too large', { content: 'A'.repeat(2_700_000) }, undefined, ['file size is more than 2 MB']],
    // As storage services in the net say it.
    ['of 0 bytes that is too large', { size: 0, content: 'A'.repeat(2_700_000) }, undefined, ['file size is more than 2 MB']],
    ['without content', { size: 0, content: '' }, undefined, ['file upload failed']],
    ['of another type', { mime: 'text/plain' }, undefined, ['invalid document type']],
    ['that was not picked after all', undefined, undefined, ['file upload cancelled']],
  ])('a document %s', async (_, file, shown, words) => {
    await start();
    await press('Cancel');
    // A good document goes first, so that a refused or cancelled second one is seen to clear the
    // field, not merely to leave it empty.
    pick({ size: 10 });
    await upload('Document');
    expect([chosen(), screen.queryByText('Preview CAC')]).toEqual(['cac.pdf - 1 kb', null]);
    // Takes the place of the first pick with new mocks, so the counts below belong to the second
    // upload alone.
    const { forget, read } = pick(file);
    await upload('Document');
    expect([chosen(), said()]).toEqual([shown, words]);
    // The phone keeps no copy.
    expect(forget).toHaveBeenCalledTimes(file ? 1 : 0);
    // A file that is known to be too large may not fit into the memory.
    if (file?.size && file.size > 2_000_000) expect(read).not.toHaveBeenCalled();
  });

  test('is sent with the name that the owner has corrected; a refused name stays to be corrected', async () => {
    // The rename is answered in three ways: a plain failure without a reason, a refusal with its
    // own message, and success. The certificate is refused once and then accepted.
    backEnd({
      [rename]: inTurn({ success: false }, status(422, { message: 'Taken' }), { success: true }),
      'GET settings/store': noConnection,
      [verifyCAC]: inTurn(status(422, { message: 'No such company' }), {}),
    });
    await start();
    await press('Update Name');
    await type('Business Name', '', 1);
    await press('Update Name');
    expect(screen.getByText('Please enter your business name')).toBeTruthy();
    await type('Business Name', 'Ada & Sons Ltd', 1);
    await press('Update Name');
    // Each press uses up one answer. Only the first two lead to a message, the second with the
    // server's own words.
    for (let tries = 0; tries < 3; tries += 1) await press('Continue');
    expect(said()).toEqual(['Error! / Could not update business name', 'Error! / Taken']);
    // The field shows capitals, but the request further down carries the name as it was typed.
    expect(field('Business Name').props['aria-valuetext']).toBe('ADA & SONS LTD');

    await type('RC Number', '123456');
    await press('Submit');
    // Without a certificate nothing is sent: the calls are still the three renames, and the field
    // is marked instead.
    expect([sent().map(([call]) => call), isMarked()]).toEqual([[rename, rename, rename], true]);
    choosePhotos('file:///cac.jpg');
    await upload('Photo');
    expect(isMarked()).toBe(false);
    await press('Submit');
    expect(screen.getByText('No such company')).toBeTruthy();
    await press('Try again');
    await press('Submit');
    // The second try sends everything again without new input, so a refusal must not empty the
    // form. The document begins with its type, without a leading "data:".
    expect(sent().at(-1)).toEqual([
      verifyCAC,
      {
        company_type: 'RC',
        company_name: 'Ada & Sons Ltd',
        rc_number: '123456',
        document: 'image/jpeg;base64,data of file:///cac.jpg',
      },
    ]);
    await press('Done');
    expect(stack()).toEqual(['HOME_TAB']);
  });

  test('can be sent after the name was emptied and left as it is', async () => {
    await start();
    await press('Update Name');
    await type('Business Name', '', 1);
    await press('Cancel');
    await type('RC Number', '123456');
    // An emptied name that was not saved must not block the form.
    expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled();
    await press('Business Name');
    expect(screen.getByText('Review Your Business Name')).toBeTruthy();
    // A name that was typed but not saved counts for this check.
    await press('Update Name');
    await type('Business Name', 'Ada & Co', 1);
    await press('Cancel');
    backEnd({ [verifyCAC]: {} });
    pick({ size: 10 });
    await upload('Document');
    await press('Submit');
    // The list has to match in length too, so this also shows that no rename was sent.
    expect(sent()).toMatchObject([[verifyCAC, { company_name: 'Ada & Co' }]]);
  });

  test('a photo that is not picked after all leaves the one before, which can be looked at', async () => {
    await start();
    await press('Cancel');
    choosePhotos('file:///cac.jpg');
    await upload('Photo');
    // No photo this time. Unlike a cancelled document, which clears the field, a cancelled photo
    // keeps the earlier choice.
    choosePhotos();
    await upload('Photo');
    expect([chosen(), said()]).toEqual(['image/jpeg - 1 kb', ['You cancelled the file upload']]);
    await press('Preview CAC');
    expect(screen.getByRole('img', { name: 'Certificate' })).toBeTruthy();
    await press('Update Again');
    expect(screen.getByText('.pdf')).toBeTruthy();
  });

  test('is in no recording of the session', async () => {
    // Only the last call counts: hidden while the screen is open, shown again once it is left.
    const isHidden = () => outside.calls.filter(({ call }) => call === 'hideScreen').at(-1)?.args;
    await start();
    expect(isHidden()).toEqual([true]);
    await press('Cancel');
    await press('Back');
    expect(isHidden()).toEqual([false]);
  });
});
