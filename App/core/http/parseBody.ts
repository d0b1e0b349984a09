/** The value of a JSON text; any other text stays as it is. */
export function parseBody(text: string): unknown {
  try {
    const value: unknown = JSON.parse(text);
    // A bank slip's line is all digits: read as a number it would lose most of them.
    return typeof value === 'number' && Math.abs(value) > Number.MAX_SAFE_INTEGER ? text : value;
  } catch {
    return text;
  }
}
