/**
 * Adds the "#" that six bare hex digits lack; anything but a short name or number gives ''.
 */
export function attributeColor(color = ''): string {
  if (/^[\da-f]{6}$/i.test(color)) return `#${color}`;
  return /^#?\w{1,30}$/.test(color) ? color : '';
}
