type Queue = <T>(task: () => Promise<T>) => Promise<T>;

/**
 * Creates a queue that runs tasks one after the other, in the order of the calls. If a task fails, the next one still
 * runs.
 */
export function callQueue(): Queue {
  let last: Promise<unknown> = Promise.resolve();
  return task => {
    const result = last.then(() => task());
    last = result.catch(() => {});
    return result;
  };
}
