/*
 * Writes a JPEG by hand in which each square of 8 × 8 pixels has a single colour. `jpeg` lays out
 * the headers, and `squares` asks the painter for colours and turns them into a bit stream through
 * `brightnessAndHue` and `codeOf`.
 */
import type {Painter} from './pictures.ts';

/**
 * Also fills the quantization table. The average coefficient of a flat square is 8 times its
 * value, so dividing by 8 leaves the value itself to encode.
 */
const BLOCK = 8;
/** Just enough for squares of a single colour. */
const HUFFMAN = [
  ...[0xff, 0xc4, 0, 29, 0x00, 0, 0, 0, 10, ...Array<number>(12).fill(0), 0, 1, 2, 3, 4, 5, 6, 7, 8, 9],
  ...[0xff, 0xc4, 0, 20, 0x10, 1, ...Array<number>(15).fill(0), 0],
];

/** `paint` gets the centre of each square of 8 × 8 pixels. Width and height must be multiples of 8. */
export function jpeg(width: number, height: number, paint: Painter): Buffer {
  // Two bytes each, high byte first, and height before width: 600 becomes 2, 88.
  const size = [height >> 8, height & 255, width >> 8, width & 255];
  return Buffer.from([
    ...[0xff, 0xd8],
    ...[0xff, 0xdb, 0, 67, 0, ...Array<number>(64).fill(BLOCK)],
    ...[0xff, 0xc0, 0, 17, 8, ...size, 3, 1, 0x11, 0, 2, 0x11, 0, 3, 0x11, 0],
    ...HUFFMAN,
    ...[0xff, 0xda, 0, 12, 3, 1, 0, 2, 0, 3, 0, 0, 63, 0],
    ...squares(width / BLOCK, height / BLOCK, paint),
    ...[0xff, 0xd9],
  ]);
}

/**
 * Stores differences from the previous square, separately for each channel, so squares must be
 * visited row by row.
 */
function squares(columns: number, rows: number, paint: Painter): number[] {
  const before = [0, 0, 0];
  let bits = '';
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      brightnessAndHue(paint((column + 0.5) / columns, (row + 0.5) / rows)).forEach((value, channel) => {
        bits += codeOf(value - before[channel]);
        before[channel] = value;
      });
    }
  }
  // Fills the last byte with ones. A byte of 255 needs a 0 after it, or a decoder would take it
  // for a marker.
  const bytes = bits.padEnd(Math.ceil(bits.length / 8) * 8, '1').match(/.{8}/g) ?? [];
  return bytes.map(byte => parseInt(byte, 2)).flatMap(byte => (byte === 255 ? [255, 0] : [byte]));
}

/**
 * Pure blue gives 127.5, which would round to 128 without the limit.
 */
const brightnessAndHue = ([red, green, blue]: ReturnType<Painter>) =>
  [
    0.299 * red + 0.587 * green + 0.114 * blue - 128,
    -0.1687 * red - 0.3313 * green + 0.5 * blue,
    0.5 * red - 0.4187 * green - 0.0813 * blue,
  ].map(value => Math.round(Math.min(value, 127)));

/**
 * Writes the bit length in four bits, then the digits, then a 0 that ends the square. 5 gives 0011
 * 101 0 and -5 gives 0011 010 0, as -5 + 8 - 1 = 2.
 */
function codeOf(difference: number): string {
  const length = difference ? Math.abs(difference).toString(2).length : 0;
  const digits = difference < 0 ? difference + 2 ** length - 1 : difference;
  const value = length ? digits.toString(2).padStart(length, '0') : '';
  return `${length.toString(2).padStart(4, '0')}${value}0`;
}
