import { crc32, deflateSync } from 'node:zlib';

const [WIDTH, HEIGHT] = [600, 800];
/** On the ground lies a sheet, and on it a heading, lines and a sum: each from the left, from the top, its width and height. */
const [GROUND, SHEET, PRINT] = [0, 1, 2];
const shapes: [colour: number, left: number, top: number, width: number, height: number][] = [
  [SHEET, 60, 60, 480, 680],
  [PRINT, 60, 60, 480, 110],
  [SHEET, 100, 100, 240, 30],
  ...[0, 1, 2, 3, 4].flatMap((line): typeof shapes => [
    [PRINT, 100, 230 + line * 70, 220 - line * 20, 14],
    [PRINT, 420, 230 + line * 70, 80, 14],
  ]),
  [PRINT, 340, 630, 160, 40],
];

function chunk(name: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(name), data]);
  const [length, sum] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, sum]);
}

/** A printed sheet as a real picture: what a merchant saves to the phone's album can't be a drawing. `colour` is written as "#1E8A5F". */
export function photoOfPaper(colour: string): Buffer {
  const print = Buffer.from(colour.slice(1), 'hex');
  const tint = print.map((channel) => 255 - (255 - channel) * 0.18);
  // Each row begins with a byte that says how it is packed.
  const rows = Buffer.alloc((WIDTH + 1) * HEIGHT, GROUND);
  for (const [shade, left, top, width, height] of shapes) {
    for (let y = top; y < top + height; y += 1) rows.fill(shade, y * (WIDTH + 1) + 1 + left, y * (WIDTH + 1) + 1 + left + width);
  }
  const head = Buffer.alloc(13);
  head.writeUInt32BE(WIDTH);
  head.writeUInt32BE(HEIGHT, 4);
  // Eight bits a pixel, which name a colour of the palette.
  head.set([8, 3], 8);
  const parts = [chunk('IHDR', head), chunk('PLTE', Buffer.concat([tint, Buffer.from([255, 255, 255]), print])), chunk('IDAT', deflateSync(rows))];
  return Buffer.concat([Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'), ...parts, chunk('IEND', Buffer.alloc(0))]);
}
