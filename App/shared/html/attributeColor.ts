/**
 * Reads a colour from an HTML attribute: a name, or a hexadecimal number whose "#" may be missing. Returns an empty
 * text for anything else.
 */
export function attributeColor(color = ''): string {
  if (/^[\da-f]{6}$/i.test(color)) return `#${color}`;
  return /^#?\w{1,30}$/.test(color) ? color : '';
}
