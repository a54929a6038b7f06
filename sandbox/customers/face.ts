const SIZE = 64;
const HEADER = 54;

/**
 * A head and shoulders in one colour. A bitmap, like the photos that it stands for: for a vector picture a browser sets up a whole
 * document, and a long list of them would stumble.
 */
export function face(seed: number) {
  const colour = (light: number, strength: number) => [0, 2, 4].map((third) => light + strength * Math.cos(seed + (third * Math.PI) / 3));
  const [ground, person] = [colour(218, 22), colour(115, 45)];
  const picture = Buffer.alloc(HEADER + SIZE * SIZE * 3);
  picture.write('BM');
  for (const [place, value] of [
    [2, picture.length],
    [10, HEADER],
    [14, 40],
    [18, SIZE],
    [22, SIZE],
    [26, 1 + (24 << 16)],
  ] as const)
    picture.writeUInt32LE(value, place);
  for (let pixel = 0; pixel < SIZE * SIZE; pixel++) {
    // The lowest row comes first.
    const [x, y] = [(pixel % SIZE) - SIZE / 2, Math.floor(pixel / SIZE)];
    const inside = Math.min(1, Math.max(0, 12 - Math.hypot(x, y - 38), 23 - Math.hypot(x, y)));
    for (let channel = 0; channel < 3; channel++) picture[HEADER + pixel * 3 + channel] = ground[channel]! + (person[channel]! - ground[channel]!) * inside;
  }
  return picture;
}
