type Codigo = string | number | null | undefined;

/** Back ends send the same code as a number here and as a text there. Two missing codes are not the same. */
export const mesmoCodigo = (a: Codigo, b: Codigo): boolean =>
  a !== null && a !== undefined && b !== null && b !== undefined && String(a) === String(b);
