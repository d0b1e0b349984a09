/**
 * Builds small PDF and MP3 files in memory, without a library. The PDF consists of five numbered
 * objects, followed by a table with the position of each and a trailer that says where the table
 * begins. The MP3 is a title tag followed by one frame repeated until the wanted length is
 * reached.
 */
export function pdf(...texts: string[]): Buffer {
  // Parentheses delimit text in a PDF, so those within it, and backslashes, get a backslash in
  // front: "a(b)" becomes "a\(b\)". `T*` then moves down by the 28 points set with `TL`.
  const lines = texts.map(text => `(${text.replace(/[\\()]/g, '\\$&')}) Tj T*`);
  const line = `BT /F1 18 Tf 60 760 Td 28 TL ${lines.join(' ')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${line.length} >>\nstream\n${line}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let body = '%PDF-1.4\n';
  const starts = objects.map((object, index) => {
    // Counts characters, but the table needs bytes. Both agree because the file is written as
    // Latin-1, with one byte for each character; UTF-8 would shift the positions after the first
    // accent.
    const start = body.length;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(start).padStart(10, '0')} 00000 n \n`;
  });
  // A reader finds an entry by its number, so each must be exactly 20 bytes long, including the
  // space before the line break. Entry 0 is the obligatory free one, hence the size of one more
  // than the number of objects.
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${starts.join('')}`;
  // The table follows the body directly, so the length of the body is the position of the table.
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return Buffer.from(body + table + end, 'latin1');
}

/** Silent, in frames of 0.026122 seconds. */
export function mp3(title: string, seconds = 20): Buffer {
  const frame = Buffer.alloc(417);
  frame.set([0xff, 0xfb, 0x90, 0x64]);
  const text = Buffer.concat([Buffer.from([3]), Buffer.from(title)]);
  // The size leaves out the frame's own header. With seven bits to a byte, a length of 200 is
  // written as 0, 0, 1, 72, since 200 = 1 × 128 + 72.
  const tag = Buffer.concat([Buffer.from('TIT2'), size(text.length), Buffer.alloc(2), text]);
  const head = Buffer.concat([Buffer.from('ID3'), Buffer.from([4, 0, 0]), size(tag.length), tag]);
  // Rounds up, so the sound is never shorter than asked: 20 seconds take 766 frames. They all
  // refer to one buffer, which `concat` copies.
  return Buffer.concat([head, ...Array<Buffer>(Math.ceil(seconds / 0.026122)).fill(frame)]);
}

/** Title tags use only seven bits of each byte. */
const size = (length: number) => Buffer.from([21, 14, 7, 0].map(shift => (length >> shift) & 0x7f));
