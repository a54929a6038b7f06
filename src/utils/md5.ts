const SHIFTS = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
] as const;
const SINES = Array.from({ length: 64 }, (_, index) => Math.floor(Math.abs(Math.sin(index + 1)) * 2 ** 32) | 0);

/** The bytes of the text, a 1, zeros up to a full block, and the length in bits: as words, lowest byte first. */
function wordsOf(text: string): Int32Array {
  const bytes = new TextEncoder().encode(text);
  const words = new Int32Array((((bytes.length + 8) >> 6) + 1) * 16);
  bytes.forEach((byte, index) => {
    words[index >> 2]! |= byte << ((index % 4) * 8);
  });
  words[bytes.length >> 2]! |= 0x80 << ((bytes.length % 4) * 8);
  words[words.length - 2] = bytes.length * 8;
  return words;
}

const mixOf = (round: number, b: number, c: number, d: number) => {
  if (round === 0) return (b & c) | (~b & d);
  if (round === 1) return (d & b) | (~d & c);
  return round === 2 ? b ^ c ^ d : c ^ (b | ~d);
};
/** By round: each step's word is this many times the step's number, and some, further on. */
const STRIDES = [1, 5, 3, 7];
const STARTS = [0, 1, 5, 0];

/** The message digest of RFC 1321, in hexadecimal digits. For naming things; it protects nothing. A long list asks for one with each row. */
export function md5(text: string): string {
  const words = wordsOf(text);
  const state = [0x67452301, 0xefcdab89 | 0, 0x98badcfe | 0, 0x10325476] as [number, number, number, number];
  for (let block = 0; block < words.length; block += 16) {
    let [a, b, c, d] = state;
    for (let step = 0; step < 64; step++) {
      const round = step >> 4;
      const word = words[block + ((STRIDES[round]! * step + STARTS[round]!) % 16)]!;
      const sum = (a + mixOf(round, b, c, d) + SINES[step]! + word) | 0;
      const shift = SHIFTS[round]![step % 4]!;
      a = d;
      d = c;
      c = b;
      b = (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0;
    }
    [a, b, c, d].forEach((part, index) => {
      state[index] = (state[index]! + part) | 0;
    });
  }
  const bytes = new Uint8Array(Int32Array.from(state).buffer);
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}
