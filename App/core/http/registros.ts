/**
 * The records of a list from a server, without entries that aren't records. Empty if the value isn't a list at all.
 */
export const registros = <T>(lista: readonly T[] | null | undefined): NonNullable<T>[] =>
  Array.isArray(lista) ? lista.filter(isRegistro) : [];

export const isRegistro = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
