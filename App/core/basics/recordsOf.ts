export const recordsOf = <T>(list: readonly T[] | null | undefined): NonNullable<T>[] =>
  Array.isArray(list) ? list.filter(isRecord) : [];

export const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
