/*
 * Opens each screen with one of its requests answered wrongly at a time and fails a test when harm
 * shows. The shared tour makes one test per screen, walks the right answers that harmsTo gathered,
 * and hands each to a check, which reports harms through note. One check sends whole wrong
 * answers, the other changes the types of single fields.
 */
import { appendFileSync } from 'node:fs';
import { test } from '@playwright/test';
import { leftOut } from './build';
import { harmsTo, type Harms } from './harm';
import type { Answer } from './native/expoModules';
import { screens } from './screens';
import { fieldsOf, wrongAnswers, wrongFields, wrongTypes, type Field } from './wrongAnswers';

type Note = (harms: string[], cause: string) => void;

/** Every screen is opened again and again, while one of its requests after the other is answered wrongly. */
function tour(name: string, check: (harms: Harms, question: string, right: Answer, note: Note) => Promise<void>) {
  for (const screen of screens) {
    test(`${screen.area}: ${screen.key} with ${name}`, async () => {
      test.setTimeout(0);
      // Without PHONE_END the number is NaN, the comparison is false, and no screen is left out.
      const isLate = () => Date.now() > Number(process.env.PHONE_END);
      const leaveOut = () => appendFileSync(leftOut, `${screen.area}\n`);
      if (isLate()) {
        leaveOut();
        test.skip();
      }
      // Keyed by harm, so one that many requests cause is reported once, with its first cause, the
      // number of others and the last of them.
      const causes = new Map<string, string[]>();
      const harms = await harmsTo(screen);
      for (const [question, right] of harms.answers) {
        if (isLate()) {
          leaveOut();
          break;
        }
        const request = question.replace(/http:\/\/[^/]+\/api\//, '');
        await check(harms, question, right, (found, cause) => {
          for (const harm of found) causes.set(harm, [...(causes.get(harm) ?? []), `${request} ${cause}`]);
        });
      }
      const lines = [...causes].map(
        ([harm, [first, ...others]]) => `${harm}\n  after ${first}${others.length > 0 ? `\n  and ${others.length} more, as ${others.at(-1)}` : ''}`,
      );
      if (lines.length > 0) throw new Error(lines.join('\n'));
    });
  }
}

tour('wrong answers', async ({ emptyTextsOf, harmsOfWaiting, harmsOf }, question, _right, note) => {
  note(await harmsOfWaiting(question), 'without an answer');
  const emptyTexts = await emptyTextsOf(question);
  for (const [kind, wrong] of Object.entries(wrongAnswers)) note(await harmsOf(question, wrong, emptyTexts), `answered with ${kind}`);
});

/** This many fields are wrong at once. Where that does harm, the one that does it is searched for. */
const TOGETHER = 8;

tour('fields of another type', async ({ harmsOf }, question, right, note) => {
  const search = async (fields: Field[], type: string): Promise<boolean> => {
    const harms = await harmsOf(question, wrongFields(fields, wrongTypes[type]!));
    if (harms.length === 0) return false;
    // A fraction is fine, as slice cuts it off: 5 fields give 2.5, so the parts are fields 0 to 1
    // and 2 to 4.
    const middle = fields.length / 2;
    // Both halves are searched before includes looks, so a second culprit is found too. If neither
    // half does harm alone, the whole group is noted.
    const isInPart = fields.length > 1 && [await search(fields.slice(0, middle), type), await search(fields.slice(middle), type)].includes(true);
    if (!isInPart) note(harms, `with ${type} as ${fields.map((field) => field.join('.')).join(', ')}`);
    return true;
  };
  const fields = fieldsOf(right);
  // 20 fields make 3 groups of 7, 7 and 6. Taking every third field parts neighbours, such as a
  // record and its first field.
  const groups = Math.ceil(fields.length / TOGETHER);
  for (const type of Object.keys(wrongTypes)) {
    for (let group = 0; group < groups; group += 1)
      await search(
        fields.filter((_, index) => index % groups === group),
        type,
      );
  }
});
