interface Dia<T> {
  /** The date as the server writes it. */
  dia: string;
  itens: T[];
}

/**
 * Groups slots by day. Days and slots keep the server's order. The slots of a day form one group even if slots of
 * other days lie between them.
 */
export function porDia<T>(itens: readonly T[], diaDe: (item: T) => string | null | undefined): Dia<T>[] {
  const dias = new Map<string, T[]>();
  for (const item of itens) {
    const dia = diaDe(item) ?? '';
    dias.set(dia, [...(dias.get(dia) ?? []), item]);
  }
  return [...dias].map(([dia, doDia]) => ({dia, itens: doDia}));
}
