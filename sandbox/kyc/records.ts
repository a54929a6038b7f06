import type { KycProviderStatus } from '@/features/kyc/types';
import { personName } from '../data/names';
import { refuse } from '../strict';
import { perWorld, type Person, type World } from '../world';

/** How the services that verify identities are doing. */
export const verificationIn = perWorld((): KycProviderStatus => ({ kyc_uptime: true, kyc_display_service_restored_banner: false }));

const wait = (milliseconds: number) =>
  new Promise((resolve) => {
    setTimeout(resolve, milliseconds);
  });

/**
 * What the authorities answer to a number, by how it ends: nobody has one in 0000, one in 7777 takes its time, and one in 1111 belongs to
 * somebody of another name, as an account does whose owner has married since. All others are the merchant's own.
 */
export async function askAuthority(world: World, number: string) {
  if (!verificationIn(world).kyc_uptime) refuse('Verification is not available at the moment. Please try again later.', 400);
  if (number.endsWith('7777')) await wait(8000);
  if (number.endsWith('0000')) refuse('We could not find this number. Please check it and try again.');
  return { holder: number.endsWith('1111') ? personName(`person ${number}`) : undefined };
}

const isSameName = (one = '', other = '') => one.trim().toLowerCase() === other.trim().toLowerCase();

/** Names have to match to the letter, which the merchant can see to in the profile. */
export async function checkIdentity(world: World, { account }: Person, kind: 'BVN' | 'NIN', number: string) {
  const { holder } = await askAuthority(world, number);
  if (!holder || (isSameName(account.first_name, holder.first_name) && isSameName(account.last_name, holder.last_name))) return;
  refuse(`The name on your Zavlo account does not match the name on this ${kind}: ${holder.name}.`);
}

const starts: Record<string, string> = {
  'application/pdf': '%PDF',
  'image/png': '\u0089PNG',
  'image/jpeg': '\u00FF\u00D8\u00FF',
  'image/jpg': '\u00FF\u00D8\u00FF',
};

/** A certificate that can be read, and is no larger than the app promises. */
export function checkCertificate(document: string) {
  const [type = '', content = ''] = document.split(';base64,');
  const file = Buffer.from(content, 'base64');
  if (file.length > 2e6) refuse('The certificate is too large.');
  if (!file.toString('latin1').startsWith(starts[type]!)) refuse('The certificate could not be read. Please upload it again.');
}
