type Id = string | number | null | undefined;

/** One server may send a code as a number and another one as a text. Two missing codes aren't the same. */
export const isSameId = (a: Id, b: Id): boolean =>
  a !== null && a !== undefined && b !== null && b !== undefined && String(a) === String(b);
