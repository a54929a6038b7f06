import * as clipboard from 'expo-clipboard';
import { Linking, Share } from 'react-native';
import * as photos from '@/platform/photos';

let asked: [what: 'share' | 'copy' | 'open', text: string][] = [];
let chosen: string[] = [];

/** What the app asked of the phone itself, in order: to share or copy a text, or to open an address. */
export const used = () => [...asked];

/** The files that the merchant will choose among the phone's photos. Without any, the merchant backs out, as before this is called. */
export const choosePhotos = (...names: string[]) => {
  chosen = names;
};

const photo = (path: string) => ({ path, data: `data of ${path}`, mime: 'image/jpeg', size: 1000, width: 100, height: 100 });
const done = <Answer>(what: (typeof asked)[number][0], text: string, answer: Answer) => {
  asked.push([what, text]);
  return Promise.resolve(answer);
};

beforeEach(() => {
  asked = [];
  chosen = [];
  jest.spyOn(Share, 'share').mockImplementation((content) => done('share', content.message!, { action: Share.sharedAction }));
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'openURL').mockImplementation((address) => done('open', address, true));
  jest.spyOn(clipboard, 'setStringAsync').mockImplementation((text) => done('copy', text, true));
  jest.spyOn(photos, 'pickPhotos').mockImplementation(async () => {
    if (chosen.length === 0) throw Object.assign(new Error('Backed out'), { code: 'E_PICKER_CANCELLED' });
    return chosen.map(photo);
  });
  jest.spyOn(photos, 'cropPhoto').mockImplementation(async (path) => photo(path));
});
