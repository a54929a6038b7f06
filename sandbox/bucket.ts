/*
 * Serves the pictures of the sandbox and keeps those that the app uploads. A request is answered
 * with the upload at that path if there is one, then with a photo of paper for receipts and
 * terminals, and otherwise with an SVG drawn from the name. Nothing is missing, therefore: each
 * further path gets some picture, and the same rules give its colour and shape.
 */
import { Hono } from 'hono';
import { choices } from './data/values';
import { photoOfPaper } from './paper';
import { colours } from './products/goods';
import { perWorld, type Env, type World } from './world';

/** What the app has uploaded, by its place in the bucket. */
const uploadsIn = perWorld(() => new Map<string, Buffer>());

/** Keeps a picture and gives its record. */
export function keepPicture(world: World, folder: string, name: string, base64: string) {
  // A third upload named my bag.jpg in the folder products is kept as products/3_my_bag.jpg.
  const path = `${folder}/${uploadsIn(world).size + 1}_${name.replace(/[^\w.-]/g, '_')}`;
  uploadsIn(world).set(path, Buffer.from(base64, 'base64'));
  return { name: path, path: `/${path}`, thumbnail_path: `/${path}` };
}
/**
 * Records give the path with a leading slash, while the map's keys have none.
 */
export const dropPicture = (world: World, path: string) => uploadsIn(world).delete(path.replace(/^\//, ''));

const bag = 'M30 45h40l5 35H25zM37 45v-8a13 13 0 0 1 26 0v8h-4v-8a9 9 0 0 0-18 0v8z';
const shirt = 'M36 26l-18 12 8 13 8-4v34h32V47l8 4 8-13-18-12q-14 10-28 0z';
const dress = 'M38 22l2 18-16 42h52L60 40l2-18-6 5H44z';
const shoe = 'M18 62q14 0 22-17l8 7q16 8 34 9v9H18z';
const fabric = 'M24 30h46a7 7 0 0 1 0 14H24zM24 44h46a7 7 0 0 1 0 14H24zM24 58h46a7 7 0 0 1 0 14H24z';
const ring = 'M50 74a22 22 0 1 1 .1 0zM50 66a14 14 0 1 0-.1 0z';
const person = 'M50 22a15 15 0 1 1-.1 0zM20 84q2-30 30-30t30 30z';
/**
 * The first match counts, so the order matters: a fabric-dress is drawn as a dress. The last
 * pattern takes any name that is not empty.
 */
const shapes: [RegExp, string][] = [
  [/customers/, person],
  [/bag|clutch|duffel/, bag],
  [/slippers|sneakers|sandals|loafers/, shoe],
  [/dress|gown|skirt|jumpsuit/, dress],
  [/bead|necklace|earrings|cap|fan|pillow/, ring],
  [/fabric|lace|brocade|velvet|oke|scarf|gele|runner/, fabric],
  [/./, shirt],
];

/** A website in one colour. */
function drawWebsite(colour: string) {
  const box = (x: number, y: number, width: number, height: number, opacity: number) =>
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="2" fill="${colour}" opacity="${opacity}"/>`;
  // Two columns and three rows: index 3 lies at x = 6 + 46 = 52 and y = 62 + 38 = 100.
  const goods = [0, 1, 2, 3, 4, 5].map((index) => {
    const [x, y] = [6 + (index % 2) * 46, 62 + Math.floor(index / 2) * 38];
    return box(x, y, 42, 26, 0.25) + box(x, y + 29, 22, 3, 0.6);
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 180" width="600" height="1080"><rect width="100" height="180" fill="#fff"/>
<rect width="100" height="12" fill="${colour}"/>${box(6, 18, 88, 36, 0.45)}${box(12, 26, 40, 5, 1)}${box(12, 36, 24, 3, 0.8)}${goods.join('')}</svg>`;
}

/**
 * The colour must open the file name inside a folder, as in products/teal-bag.jpg. Other names get
 * a colour picked by the name.
 */
const colourOf = (name: string) =>
  Object.entries(colours).find(([colour]) => name.includes(`/${colour.toLowerCase()}-`))?.[1] ?? choices(name).pick('colour', Object.values(colours));

/** A picture that follows from its name: "teal-tote-bag.jpg" is a teal bag, "0-148-68-website.jpg" a green website. */
function draw(name: string) {
  // The three numbers are the red, green and blue of the website, so 0-148-68 becomes
  // rgb(0,148,68).
  const channels = /(\d+)-(\d+)-(\d+)-website\./.exec(name)?.slice(1);
  if (channels) return drawWebsite(`rgb(${channels.join(',')})`);
  const colour = colourOf(name);
  if (name.includes('-theme.')) return drawWebsite(colour);
  const [, shape] = shapes.find(([words]) => words.test(name))!;
  // An article's picture lies across.
  const [left, across] = name.startsWith('blog/') ? [-50, 200] : [0, 100];
  // Shapes are drawn around x = 50. An article's view runs from -50 to 150, which keeps them in
  // the middle of 1200 by 600 pixels.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${left} 0 ${across} 100" width="${across * 6}" height="600"><rect x="${left}" width="${across}" height="100" fill="${colour}" opacity=".18"/>
<path d="${shape}" fill="${colour}" fill-rule="evenodd" stroke="${colour}" stroke-width="3" stroke-linejoin="round"/></svg>`;
}

export const pictures = new Hono<Env>().get('*', (context) => {
  const path = decodeURIComponent(context.req.path.replace('/bucket/', ''));
  const uploaded = uploadsIn(context.var.world).get(path);
  if (uploaded) return context.body(new Uint8Array(uploaded), 200, { 'Content-Type': path.endsWith('.png') ? 'image/png' : 'image/jpeg' });
  if (/^(receipts|terminals)\//.test(path)) return context.body(new Uint8Array(photoOfPaper(colourOf(path))), 200, { 'Content-Type': 'image/png' });
  // Lower case, because the patterns and colour names are compared in lower case.
  return context.body(draw(path.toLowerCase()), 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' });
});
