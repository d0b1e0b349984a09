/** Components read it with `useSyncExternalStore(value.listen, value.get)`. */
export function createValue<T extends object>(initial: T) {
  let current = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => current,
    change(change: Partial<T> | ((current: T) => Partial<T>)): void {
      current = {...current, ...(typeof change === 'function' ? change(current) : change)};
      listeners.forEach(listener => listener());
    },
    listen(listener: () => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
