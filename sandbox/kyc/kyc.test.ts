/** @jest-environment node */
import { phone, type Json } from '../phone.fixture';

test('an owner proves who they are, step by step, and is told of a bank account in another name', async () => {
  const { ask, signIn, faults } = phone('verifies');
  await signIn('new');
  // The certificate is compared with the shop's business name, so that name has to be saved before
  // the third step.
  await ask('POST /api/settings/store', { business_name: 'Okafor Ltd' });
  // Each step names the setting that it fills. The numbers avoid the endings 0000, 1111 and 7777,
  // to which the authorities answer differently.
  const steps: [request: string, body: object, path: string, field: string][] = [
    ['POST /api/kyc/linkBVN', { bvn: '22212345678' }, 'profile', 'bvn_verified_at'],
    ['POST /api/kyc/linkNIN', { nin: '12345678901' }, 'profile', 'nin_verified_at'],
    [
      'POST /api/kyc/verifyCAC',
      { company_type: 'RC', company_name: 'Okafor Ltd', rc_number: '123', document: 'application/pdf;base64,JVBERi0xLjQ=' },
      'store',
      'cac',
    ],
  ];
  for (const [request, body, path, field] of steps) {
    // Asks the settings afresh each time, so the test sees what was stored and not only that the
    // step was accepted. The store's record comes wrapped in `store`, the profile doesn't.
    const verified = async () => {
      const { json } = await ask(`GET /api/settings/${path}`);
      return ((json.store ?? json) as Json)[field];
    };
    // The field has to be there and be null; a missing one would fail too.
    expect(await verified()).toBeNull();
    expect((await ask(request, body)).status).toBe(200);
    expect(await verified()).toBeTruthy();
  }
  // Saves the account under the name that the bank gives for it, then asks whether that name fits.
  const matchWith = async (account_number: string) => {
    const { data } = (await ask('POST /api/kyc/verifyAccountNumber', { account_number, bank_code: '044' })).json as { data: { account_name: string } };
    await ask('POST /api/settings/bank', { ...data, account_number, bank_name: 'ACCESS BANK PLC', code: '044' });
    return (await ask('GET /api/settings/bank-account/match-kyc')).json.data;
  };
  // The calls run one after the other, so each answer belongs to the account saved just before it.
  expect([await matchWith('0123456789'), await matchWith('3123456789')]).toEqual([{ match_status: true }, { match_status: false }]);
  expect(await faults()).toEqual([]);
});

test('a number of somebody else fits once the account has that name', async () => {
  const { ask, signIn } = phone('differs');
  await signIn('new');
  const messageTo = async (bvn: string) => (await ask('POST /api/kyc/linkBVN', { bvn })).json.message;
  expect(await messageTo('22200000000')).toMatch(/^We could not find this number/);
  // Cuts the name out of the refusal, between the colon and the final full stop. It works for a
  // name of two words.
  const [first_name, last_name] = /: (.+)\.$/.exec(String(await messageTo('22212341111')))![1]!.split(' ');
  await ask('PUT /api/settings/profile', { first_name, last_name });
  // A success has no `message`. The same number has to give the same holder as before, or the new
  // name wouldn't fit.
  expect(await messageTo('22212341111')).toBeUndefined();
});
