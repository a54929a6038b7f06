/*
 * Makes up the conversations of a shop on Instagram. For the numbered ones, `talkOf` chooses the
 * words and `personOf` the customer, both by the thread's index, and `spread` turns the words into
 * lines with ids and times. `threadOfAllKinds` brings its own contents, but shares `personOf` and
 * `spread`.
 */
import { createHash } from 'node:crypto';
import type { GraphMessage, GraphProfile, GraphUser } from '@/features/messaging/types';
import { personName } from '../data/names';
import { choices, daysAgo, madeOnce } from '../data/values';

/**
 * `spread` adds the id and the time. Sender and receiver are left out, as `isOwn` tells the
 * direction.
 */
type Content = Omit<GraphMessage, 'id' | 'created_time' | 'from' | 'to'>;
/** A message; `isOwn` for one of the shop. */
export interface Line extends Content {
  id: string;
  created_time: string;
  isOwn: boolean;
}
/** What the shop and one person wrote each other, the newest last. */
export interface Thread {
  id: string;
  person: GraphUser & GraphProfile;
  lines: Line[];
}

/** A line of the shop begins with a dash. */
const talks = [
  [
    'Hello, good morning',
    'Please how much is the Ankara maxi dress?',
    '- Good morning! It is ₦28,500 and comes in S to XL.',
    'Do you deliver to Ibadan?',
    '- Yes, two to three working days.',
    'Okay, I will take one in size M',
  ],
  ['Is the teal tote bag still available?', '- It is! We have three left.', 'Great. Can I pick it up at Ikeja tomorrow?', '- Yes, from 10 am.'],
  ['I paid for my order yesterday, has it been sent?', '- It left this morning. You will get a call from the rider.', 'Thank you so much'],
  [
    'Good evening. I need aso-ebi for 40 people, wine and gold, before the 14th. My sister will come with the exact colours, but could you tell me already what 5 yards each would cost with delivery to Abeokuta?',
    '- Congratulations! I will send you a price in the morning.',
  ],
  ['Do you have it in another colour?', '- Mustard, indigo and rust.', 'Rust please'],
  ['Hi', 'Price?', '- Which one do you mean?'],
  ['The gele you sent me is beautiful!', '- So happy to hear that. Send us a picture when you wear it!'],
  ['Can I pay on delivery?', '- Within Lagos, yes.', 'Perfect'],
];

/** One of them has gone on for long. */
const LONGEST = { index: 27, lines: 1000 };
/**
 * In milliseconds. Of three messages, `spread` sets the first 16 minutes before the last one and
 * the second 8 minutes before it.
 */
const EIGHT_MINUTES = 8 * 60 * 1000;

function talkOf(index: number) {
  if (index !== LONGEST.index) return choices(`thread ${index}`).pick('talk', talks);
  const all = talks.flat();
  return Array.from({ length: LONGEST.lines }, (_, place) => all[place % all.length]!);
}

function personOf(index: number): Thread['person'] {
  // One text serves as key for the choices, the name and the picture, so they all hang on the
  // index alone.
  const record = `instagram ${index}`;
  const { between, chance } = choices(record);
  const { first_name, last_name, name } = personName(record);
  // Eight hex digits of the hash; the same index gives the same address each time.
  const face = createHash('md5').update(record).digest('hex').slice(0, 8);
  // Index 27 gives an id ending in 10027. Adding 10,000 keeps the ids equally long for indexes
  // from 0 to 89,999. `name` and `profile_pic` can be undefined, so whoever shows a person must do
  // without them; `username` is always set.
  return {
    id: `178420000000${10_000 + index}`,
    username: `${first_name}.${last_name}${index}`.toLowerCase(),
    name: chance('name', 0.9) ? name : undefined,
    profile_pic: chance('picture', 0.9) ? `{origin}/outside/avatar/${face}` : undefined,
    follower_count: between('followers', 12, 4000),
    is_verified_user: false,
    is_user_follow_business: chance('follows', 0.7),
    is_business_follow_user: chance('followed', 0.2),
  };
}

/** As Instagram writes a time. */
export const timeOf = (time: number) => new Date(time).toISOString().replace(/\.\d+Z$/, '+0000');

/** Messages eight minutes apart, up to the last one. */
const spread = (thread: string, last: number, contents: (Content & { isOwn: boolean })[]): Line[] =>
  contents.map((content, index) => ({ ...content, id: `m_${thread}_${index}`, created_time: timeOf(last - (contents.length - 1 - index) * EIGHT_MINUTES) }));

/**
 * A higher index means an older thread: the last message of index 0 is dated with 0.02 days ago,
 * that of index 4 with 1.02.
 */
export const sampleThreads = madeOnce((index): Thread => {
  const id = `t_${1000 + index}`;
  // `- Yes, from 10 am.` becomes the shop's own message `Yes, from 10 am.` Both tests need the
  // space behind the dash.
  const lines = talkOf(index).map((text) => ({ isOwn: text.startsWith('- '), message: text.replace('- ', '') }));
  return { id, person: personOf(index), lines: spread(id, daysAgo(index / 4 + 0.02).valueOf(), lines) };
});

/**
 * `{origin}` is plain text here, not a value filled in by this code.
 */
const reel = '{origin}/outside/graph/media/reel.webm';
/**
 * An attachment comes with an empty `message`, never without the field.
 */
const attached = (attachment: object) => ({ message: '', attachments: { data: [attachment] } });

/** A conversation with one of everything that Instagram knows. `website` is the shop's. */
export function threadOfAllKinds(website: string): Thread {
  // `isOwn` is given only for the shop's messages. The default of false is put in further down,
  // before the spread, so a given value wins.
  const contents: (Content & { isOwn?: boolean })[] = [
    { message: '', story: { mention: { id: 'story1', link: '{origin}/bucket/stories/coral-bag.jpg' } } },
    { message: 'Where can I get this one?', story: { reply_to: { id: 'story2', link: reel } } },
    { isOwn: true, message: `Here it is: https://${website}/products/1000 We can send it today.` },
    attached({ image_data: { url: '{origin}/bucket/photos/rust-bag.jpg' } }),
    attached({ video_data: { url: reel } }),
    { message: '', shares: { data: [{ id: 'post1', link: '{origin}/bucket/posts/mustard-lace-gown.jpg' }] } },
    { message: '', is_unsupported: true },
    { isOwn: true, message: `Your order is ready, you can pay here:\nhttps://${website}/p/5000` },
    { message: 'Thank you! I would like it like this: www.example.com/ankara-styles' },
  ];
  // The fields set here replace made-up ones, so this person has a name even if `personOf` left it
  // out.
  const person = { ...personOf(-1), id: '17842000000009999', username: 'temi.styles', name: 'Temitope Adebayo' };
  // 999 lies just below the 1000 from which `sampleThreads` counts, which keeps the ids apart.
  return {
    id: 't_999',
    person,
    lines: spread(
      't_999',
      daysAgo(0.003).valueOf(),
      contents.map((content) => ({ isOwn: false, ...content })),
    ),
  };
}
