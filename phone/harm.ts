import { traced } from './flaws';
import { press, textsOn } from './hands';
import { askOnce, memoryOf, startPhone } from './merchant';
import type { Answer } from './native/expoModules';
import type { Phone } from './phone';
import type { Screen } from './screens';
import { nothingThere, type Wrong } from './wrongAnswers';

/** Opens a screen. Of its requests, the given one is answered wrongly, or never. */
export async function visit({ route, params, shop }: Screen, question?: string, wrong?: Wrong) {
  const memory = await memoryOf(shop);
  const answers = new Map<string, Answer>();
  const phone = await startPhone(shop, {
    ...memory,
    ask: (sent) => {
      const asked = `${sent.method} ${sent.url}`;
      const right = askOnce(sent);
      right.then(
        (answer) => answers.set(asked, answer),
        () => {},
      );
      return asked === question ? wrong && right.then(wrong) : right;
    },
  });
  // What the app asks for at its start belongs to the home screen.
  if (route !== 'HOME_TAB') answers.clear();
  phone.screens.open(route, params);
  await phone.clock.pass(2000);
  return { phone, memory, answers };
}

/** Whether something still turns or pulses, as it does while one waits. */
async function isWaiting(phone: Phone) {
  const moves = () => phone.calls.filter(({ call }) => call === 'startAnimatingNode').length;
  // Messages have gone by then.
  await phone.clock.pass(7000);
  const before = moves();
  await phone.clock.pass(1500);
  return moves() > before || phone.views.all().some((path) => path.at(-1)!.name === 'AndroidProgressBar');
}

async function canLeave(phone: Phone) {
  const from = phone.screens.current();
  const hasLeft = () => phone.screens.current() !== from || phone.calls.some(({ call }) => call === 'invokeDefaultBackPressHandler');
  phone.emit('hardwareBackPress');
  await phone.clock.pass(1000);
  // The verification keeps the phone's button from ending a check; its header leads out.
  if (!hasLeft() && textsOn(phone).includes('Back')) await press(phone, 'Back');
  return hasLeft();
}

/** What the app kept when it started again without an error. */
const sound = new Set<string | undefined>();

/** Finds out what wrong answers to a screen's requests do to it, and to the app around it. */
export async function harmsTo(screen: Screen) {
  const { phone, answers } = await visit(screen);
  // A tab shows its first screen, which has a tour of its own.
  if (phone.screens.current() !== screen.route) answers.clear();
  const rightTexts = textsOn(phone);
  const movesAnyway = await isWaiting(phone);

  /** What the app says when there is nothing, and nothing has failed. A text of a record, which had no room before, is not the app's. */
  async function emptyTextsOf(question: string) {
    const { phone: empty } = await visit(screen, question, nothingThere);
    const isOfRecord = (text: string) => [...answers.values()].some((answer) => answer.text.includes(JSON.stringify(text)));
    return textsOn(empty).filter((text) => !rightTexts.includes(text) && !isOfRecord(text));
  }

  async function harmsOfWaiting(question: string) {
    const { phone: waiting } = await visit(screen, question);
    const harms = (await canLeave(waiting)) ? [] : ['there is no way out while the screen waits'];
    return [...harms, ...waiting.errors.map(traced)];
  }

  async function harmsOf(question: string, wrong: Wrong, emptyTexts: string[] = []) {
    const { phone: hit, memory } = await visit(screen, question, wrong);
    const lie = textsOn(hit).find((text) => emptyTexts.includes(text));
    const harms = lie ? [`what failed to load reads as empty: “${lie}”`] : [];
    // One that has closed leaves the merchant with another, where things may move.
    if (!movesAnyway && (await isWaiting(hit)) && hit.screens.current() === screen.route) harms.push('the screen waits for ever');
    if (screen.shop && !memory.secrets.get('auth.idToken')) harms.push('the merchant is signed out');
    await canLeave(hit);
    harms.push(...hit.errors.map(traced));
    const kept = memory.kept.get('root');
    if (!sound.has(kept)) {
      const next = await startPhone(screen.shop, { ...memory, ask: askOnce });
      if (next.errors.length === 0) sound.add(kept);
      harms.push(...next.errors.map((error) => `at the next start: ${traced(error)}`));
    }
    return harms;
  }
  return { answers, emptyTextsOf, harmsOfWaiting, harmsOf };
}
export type Harms = Awaited<ReturnType<typeof harmsTo>>;
