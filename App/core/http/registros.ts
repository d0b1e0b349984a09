/** The records of a list, whatever else stood in it; none for what is no list. */
export const registros = <T>(lista: readonly T[] | null | undefined): NonNullable<T>[] =>
  Array.isArray(lista) ? lista.filter(isRegistro) : [];

export const isRegistro = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
