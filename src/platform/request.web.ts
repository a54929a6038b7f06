import type { request as onPhones } from './request';

/** A browser is busy with a request for a while before it sends it. The screen that asks is drawn first. */
export const request: typeof onPhones = async (url, init) => {
  await new Promise((resolve) => {
    setTimeout(resolve);
  });
  return fetch(url, init);
};
