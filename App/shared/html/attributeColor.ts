/** The colour of an attribute: a name or a number, which may lack its "#". */
export function attributeColor(color = ''): string {
  if (/^[\da-f]{6}$/i.test(color)) return `#${color}`;
  return /^#?\w{1,30}$/.test(color) ? color : '';
}
