/*
 * Draws pictures in memory, so that the server needs no image files. A painter gives the colour of
 * one point, png calls it for each pixel and packs the result, and the name passed in sets the hue
 * or the curve, so the same name gives the same picture each time.
 */
import {crc32, deflateSync} from 'node:zlib';

type Colour = [red: number, green: number, blue: number, alpha?: number];
/** `x` and `y` go from 0 to 1. */
export type Painter = (x: number, y: number) => Colour;

export function png(width: number, height: number, paint: Painter): Buffer {
  // Each row has one byte before its pixels, PNG's filter type, which stays 0 for no filter.
  const rows = Buffer.alloc((width * 4 + 1) * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const [red, green, blue, alpha = 255] = paint(x / width, y / height);
      rows.set([red, green, blue, alpha], y * (width * 4 + 1) + 1 + x * 4);
    }
  }
  const head = Buffer.alloc(13);
  head.writeUInt32BE(width, 0);
  head.writeUInt32BE(height, 4);
  // Eight bits per channel, with red, green, blue and alpha; the last three bytes stay 0.
  head.set([8, 6], 8);
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return Buffer.concat([signature, chunk('IHDR', head), chunk('IDAT', deflateSync(rows)), chunk('IEND')]);
}

function chunk(type: string, data = Buffer.alloc(0)): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  // The checksum covers the type and the data, but the length counts the data alone.
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

export const inside = (x: number, y: number, centreX: number, centreY: number, radius: number) =>
  (x - centreX) ** 2 + (y - centreY) ** 2 < radius ** 2;

/**
 * Stays within 0 to 359: "A" gives (7 * 31 + 65) % 360 = 282, and an empty name gives 7.
 */
export const hueOf = (name: string) =>
  [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);

export function hsl(hue: number, saturation: number, light: number): Colour {
  const channel = (offset: number) => {
    const k = (offset + hue / 30) % 12;
    const part = saturation * Math.min(light, 1 - light);
    return Math.round(255 * (light - part * Math.max(-1, Math.min(k - 3, 9 - k, 1))));
  };
  return [channel(0), channel(8), channel(4)];
}

export function noticePicture(name: string): Buffer {
  const hue = hueOf(name);
  return png(720, 300, (x, y) => {
    // The picture is 2.4 times as wide as it is high, so this scaling keeps the discs round.
    const wide = x * 2.4;
    const disc = [
      inside(wide, y, 2, 0.2, 0.55),
      inside(wide, y, 1.6, 0.95, 0.35),
      inside(wide, y, 0.2, 1, 0.3),
    ];
    return hsl((hue + x * 40) % 360, 0.62, 0.32 + y * 0.1 + disc.filter(Boolean).length * 0.12);
  });
}

export function portrait(name: string): Buffer {
  const hue = hueOf(name);
  return png(300, 400, (x, y) => {
    const tall = y * (4 / 3);
    // The first match wins, so the face has to come before the larger disc of hair behind it.
    if (inside(x, tall, 0.5, 0.5, 0.2)) return [224, 176, 146];
    if (inside(x, tall, 0.5, 0.45, 0.25) && tall < 0.5) return [62, 42, 34];
    if (inside(x, tall, 0.5, 1.2, 0.45)) return hsl(hue, 0.5, 0.4);
    return hsl(hue, 0.35, 0.86);
  });
}

export function formulaPicture(name: string): Buffer {
  const steep = 2 + (hueOf(name) % 5);
  return png(600, 200, (x, y) => {
    const [across, up] = [(x - 0.5) * 3, 0.85 - y];
    const isCurve = Math.abs(up - steep * 0.3 * across ** 2) < 0.03 + Math.abs(across) * 0.05 && up > 0;
    const isAxis = Math.abs(up) < 0.012 || Math.abs(across) < 0.012;
    // Points off the curve and axes are transparent.
    return [0, 0, 0, isCurve || isAxis ? 255 : 0];
  });
}
