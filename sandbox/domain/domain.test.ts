/** @jest-environment node */
import type { DnsRecord, Domain, DomainPayment } from '@/features/domain/types';
import { phone } from '../phone.fixture';

// Runs as one story in a single signed-in session, so each step relies on what the earlier ones
// left behind: buying, renewing, paying, keeping DNS records and publishing.
test('a domain is bought, renewed and published, and its DNS records are kept', async () => {
  const { ask, signIn, faults } = phone('domains');
  await signIn('busy');
  const domains = async () => (await ask('GET /api/domain-integration/7/domains?page=1&limit=15')).json.data as Domain[];
  // Stands in for the buyer at the checkout: the answer holds a full address, of which only the
  // path is posted to.
  const pay = async (answer: Awaited<ReturnType<typeof ask>>) => {
    const { authorization_url } = answer.json.data as { authorization_url: string };
    await ask(`POST ${new URL(authorization_url).pathname}`);
  };
  const buyer = {
    first_name: 'Ada',
    last_name: 'Obi',
    email_address: 'ada@x.ng',
    billing: { address: '1 Marina', state: 'Lagos', city: 'Ikeja', zip_code: '' },
  };
  const buy = (domain: string) => ask('POST /api/domain-integration/7/initiate_payment', { ...buyer, domain });
  const count = (await domains()).length;
  const answer = await buy('adunni-lace.ng');
  // Asking for a payment adds nothing yet; the domain appears after pay.
  expect(await domains()).toHaveLength(count);
  await pay(answer);
  // This ending costs 0, so the domain is added at once, without a checkout. New domains come
  // first in the list.
  expect((await buy('adunni-lace.store')).json.data).toEqual({ is_free: true });
  expect((await domains()).slice(0, 2)).toMatchObject([
    { domain_name: 'adunni-lace.store', is_live: false },
    { domain_name: 'adunni-lace.ng', is_live: false },
  ]);

  const due = async () => (await ask('GET /api/settings/store')).json.about_to_expire as Domain[];
  // One sample domain is close to its end, and renewing it empties the list.
  const [expiring] = await due();
  await pay(await ask(`POST /api/domain-integration/${expiring!.id}/initiate_renew`));
  expect(await due()).toEqual([]);

  const paid = async (asked: string) => (await ask(`GET /api/domain-integration/7/payment_list?${asked}`)).json.data as DomainPayment[];
  // A page starts with the newest payment, the list for one domain with its oldest, so the renewal
  // is first here and last there.
  expect((await paid('page=1'))[0]).toEqual((await paid(`filter_domain_name=${expiring!.domain_name}`)).at(-1));

  // The domains just bought aren't live yet, so this finds one of the samples.
  const { id, domain_name } = (await domains()).find((domain) => domain.is_live)!;
  const record = { type: 'TXT', host_name: '@', address: 'hello', ttl: '14400' };
  const hosts = async () => ((await ask(`GET /api/domain-integration/${id}/getDNSRecords`)).json.data as { hosts: DnsRecord[] }).hosts;
  await ask(`POST /api/domain-integration/${id}/addDNSRecord`, record);
  // The record added last is listed first.
  const { host_id } = (await hosts())[0]!;
  await ask(`POST /api/domain-integration/${id}/modifyDNSRecord`, { ...record, address: 'bye', host_id });
  // It is sent as host_name but comes back as name.
  expect((await hosts())[0]).toMatchObject({ host_id, type: 'TXT', name: '@', address: 'bye', ttl: '14400' });
  await ask(`POST /api/domain-integration/${id}/deleteDNSRecord`, { host_id });
  expect((await hosts()).some((host) => host.host_id === host_id)).toBe(false);

  expect((await ask(`POST /api/domain-integration/7/${id}/updateStoreUrl`, {})).json).toEqual({ status: true });
  expect((await ask('GET /api/settings/store')).json.store).toMatchObject({ url_link: `https://${domain_name}` });
  expect(await faults()).toEqual([]);
});
