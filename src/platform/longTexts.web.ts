import type { Storage } from './storage';

interface Text {
  mark: string;
  text: string;
}

/** What the last run left. The page begins to read it before it has the app's code; the texts are made when their results are asked for. */
declare const keptTexts: Promise<{ texts: Map<string, { result: Text }>; database?: IDBDatabase }>;

let kept: Awaited<typeof keptTexts> = { texts: new Map() };
export const textsRead = keptTexts.then((read) => {
  kept = read;
});

/**
 * A page stands still until the browser has read all of its local storage. So a database has the long texts, and the local storage only a mark
 * for each. What is written while the page is left can be lost: then the text before it still counts, but none from before a deletion, which
 * takes the mark away.
 */
export const longTexts: Storage = {
  get: (key) => {
    const last = kept.texts.get(key)?.result;
    return last && last.mark === window.localStorage.getItem(key) ? last.text : null;
  },
  set: (key, text) => {
    const result = { mark: text && (window.localStorage.getItem(key) || String(Date.now())), text };
    kept.texts.set(key, { result });
    window.localStorage.setItem(key, result.mark);
    kept.database?.transaction('texts', 'readwrite').objectStore('texts').put(result, key);
  },
};
