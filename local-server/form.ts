export interface Field {
  name: string;
  value: string;
  bytes: Buffer;
  fileName?: string;
  type?: string;
}

export function fieldsOf(bytes: Buffer, contentType = ''): Field[] {
  const boundary = /^multipart\/form-data;.*boundary="?([^";]+)/.exec(contentType)?.[1];
  if (!boundary) {
    const entries = [...new URLSearchParams(bytes.toString())];
    return entries.map(([name, value]) => ({name, value, bytes: Buffer.from(value)}));
  }
  // In Latin-1 each byte is one character, so the body can be split as text without damaging the files in it.
  return bytes.toString('latin1').split(`--${boundary}`).slice(1, -1).map(part);
}

function part(text: string): Field {
  const end = text.indexOf('\r\n\r\n');
  const head = Buffer.from(text.slice(0, end), 'latin1').toString();
  const bytes = Buffer.from(text.slice(end + 4, -2), 'latin1');
  const [, name = ''] = /\bname="([^"]*)"/.exec(head) ?? [];
  const [, fileName] = /\bfilename="([^"]*)"/.exec(head) ?? [];
  const [, type] = /content-type: *([^\r\n]+)/i.exec(head) ?? [];
  return {name, value: bytes.toString(), bytes, fileName, type};
}
