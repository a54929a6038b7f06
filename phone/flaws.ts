import { readFileSync } from 'node:fs';
import { SourceMap, type SourceMapPayload } from 'node:module';
import config from '../app.config';
import type { View } from './native/views';
import type { Phone } from './phone';

interface FontPlugin {
  android: { fonts: { fontFamily: string }[] };
}
const fontPlugin = config.plugins!.find((plugin) => plugin[0] === 'expo-font')![1] as FontPlugin;
const builtIn = new Set(fontPlugin.android.fonts.map(({ fontFamily }) => fontFamily));

const isText = ({ name }: View) => /^RCT(Virtual)?Text$/.test(name);
const isField = ({ name }: View) => name === 'AndroidTextInput';
/** Those stand at the top of their lists. */
const isSearch = ({ props }: View) => props.returnKeyType === 'search';
const nameOf = ({ name, props }: View) => props.accessibilityLabel ?? props.placeholder ?? props.text ?? name;

/** What a browser forgives or shows otherwise, and a phone doesn't. */
function flawOf(path: View[]): string | undefined {
  const view = path.at(-1)!;
  const { fontFamily } = view.props;
  if (fontFamily !== undefined && !builtIn.has(fontFamily)) return `the font ${fontFamily} is not built in`;
  const isColoured = path.some(({ props }) => props.color !== undefined);
  if (isField(view) && view.props.color === undefined) return `the field “${nameOf(view)}” has no colour: in the phone's dark mode its text is white`;
  if (view.name !== 'RCTRawText') return undefined;
  if (!path.some((around) => isText(around) || isField(around))) return `the text “${nameOf(view)}” stands in no Text: the app crashes`;
  return isColoured ? undefined : `the text “${nameOf(view)}” has no colour: in the phone's dark mode it is white`;
}

/** What makes room for the keyboard changes one of these. */
const placeOf = ({ props }: View) => [props.paddingBottom, props.bottom, props.height, props.transform].join();

/** A web page may hold fields too. Those that can only be read bring no keyboard up: a formatted text without a prompt is called that. */
const isTypedInto = (view: View) =>
  (isField(view) && !isSearch(view) && view.props.editable !== false) || (view.name === 'RNCWebView' && nameOf(view) !== 'Text');

/** Brings the keyboard up and gives the fields that stay where they are. */
async function coveredFields(phone: Phone): Promise<string[]> {
  const before = new Map(phone.views.all().map((path) => [path.at(-1)!.tag, placeOf(path.at(-1)!)]));
  phone.emit('keyboardDidShow', { duration: 0, easing: 'keyboard', endCoordinates: { screenX: 0, screenY: 500, width: 360, height: 300 } });
  await phone.clock.pass(100);
  return phone.views
    .all()
    .filter((path) => isTypedInto(path.at(-1)!) && !path.some((view) => before.get(view.tag) !== placeOf(view)))
    .map((path) => `nothing lifts the field “${nameOf(path.at(-1)!)}” above the keyboard`);
}

let map: SourceMap | undefined;
/** An error's text, with the places in the bundle named by their sources. */
export function traced(error: string): string {
  map ??= new SourceMap(JSON.parse(readFileSync('dist/phone/app.js.map', 'utf8')) as SourceMapPayload);
  const own = error.replaceAll(/app\.js:(\d+):(\d+)/g, (place, line, column) => {
    const entry = map!.findEntry(Number(line) - 1, Number(column) - 1);
    return 'originalSource' in entry ? `${entry.originalSource.replace(/^\//, '')}:${entry.originalLine + 1}` : place;
  });
  return own
    .split('\n')
    .filter((line, index) => index === 0 || !line.includes('node_modules'))
    .join('\n');
}

/** Fails with all that is wrong with what the phone shows, and with what went wrong on the way there. */
export async function expectNoFlaws(phone: Phone) {
  const seen = phone.views
    .all()
    .map(flawOf)
    .filter((flaw) => flaw !== undefined);
  const flaws = new Set([...phone.errors.map(traced), ...seen, ...(await coveredFields(phone))]);
  if (flaws.size > 0) throw new Error([...flaws].join('\n'));
}
