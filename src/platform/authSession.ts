import { createURL } from 'expo-linking';
import { openAuthSessionAsync } from 'expo-web-browser';

/** The app's own address, at which such a session ends. */
export const returnAddress = () => createURL('');

/**
 * Lets the user allow something on another service's page. Gives the address that the page came back with, or nothing when the user closed
 * it; fails when no browser opens.
 */
export async function openAuthSession(address: string, comesBackTo = returnAddress()): Promise<string | undefined> {
  const result = await openAuthSessionAsync(address, comesBackTo);
  if (result.type === 'locked') throw new Error('Another session is open');
  return result.type === 'success' ? result.url : undefined;
}
