/** Parses a JSON text. A text that isn't JSON stays as it is. */
export function parseBody(text: string): unknown {
  try {
    const value: unknown = JSON.parse(text);
    // Keeps very long numbers as text. The code of a bank slip consists of 47 digits, and a number would lose most of
    // them.
    return typeof value === 'number' && Math.abs(value) > Number.MAX_SAFE_INTEGER ? text : value;
  } catch {
    return text;
  }
}
