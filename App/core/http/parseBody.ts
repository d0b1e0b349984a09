export function parseBody(text: string): unknown {
  try {
    const value: unknown = JSON.parse(text);
    // The code of a bank slip has 47 digits, most of which a number would lose.
    return typeof value === 'number' && Math.abs(value) > Number.MAX_SAFE_INTEGER ? text : value;
  } catch {
    return text;
  }
}
