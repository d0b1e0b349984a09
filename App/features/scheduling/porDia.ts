/**
 * Groups items by day, with days in order of first appearance and items in their given order.
 * Items without a day share the group ''.
 */
interface Dia<T> {
  dia: string;
  itens: T[];
}

export function porDia<T>(itens: readonly T[], diaDe: (item: T) => string | null | undefined): Dia<T>[] {
  const dias = new Map<string, T[]>();
  for (const item of itens) {
    const dia = diaDe(item) ?? '';
    dias.set(dia, [...(dias.get(dia) ?? []), item]);
  }
  return [...dias].map(([dia, doDia]) => ({dia, itens: doDia}));
}
