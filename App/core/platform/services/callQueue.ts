type Queue = <T>(task: () => Promise<T>) => Promise<T>;

/** Runs tasks one after the other, in the order of the calls; a failed one holds up nobody. */
export function callQueue(): Queue {
  let last: Promise<unknown> = Promise.resolve();
  return task => {
    const result = last.then(() => task());
    last = result.catch(() => {});
    return result;
  };
}
