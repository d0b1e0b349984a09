/** A value that lives outside React: `useSyncExternalStore(valor.ouvir, valor.ler)`. */
export function criarValor<T extends object>(inicial: T) {
  let atual = inicial;
  const ouvintes = new Set<() => void>();
  return {
    ler: () => atual,
    mudar(mudanca: Partial<T> | ((atual: T) => Partial<T>)): void {
      // A new object each time, because `useSyncExternalStore` compares by identity and would miss
      // a change made in place. It is set before the listeners run, so that `ler` already gives
      // them the new value.
      atual = {...atual, ...(typeof mudanca === 'function' ? mudanca(atual) : mudanca)};
      ouvintes.forEach(ouvinte => ouvinte());
    },
    ouvir(ouvinte: () => void): () => void {
      ouvintes.add(ouvinte);
      return () => void ouvintes.delete(ouvinte);
    },
  };
}
