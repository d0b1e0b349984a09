interface Dia<T> {
  /** As the server writes it. */
  dia: string;
  itens: T[];
}

/** Slots grouped into days. Days and slots keep the server's order, also when a day comes back after another one. */
export function porDia<T>(itens: readonly T[], diaDe: (item: T) => string | null | undefined): Dia<T>[] {
  const dias = new Map<string, T[]>();
  for (const item of itens) {
    const dia = diaDe(item) ?? '';
    dias.set(dia, [...(dias.get(dia) ?? []), item]);
  }
  return [...dias].map(([dia, doDia]) => ({dia, itens: doDia}));
}
