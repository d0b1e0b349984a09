type Queue = <T>(task: () => Promise<T>) => Promise<T>;

export function callQueue(): Queue {
  let last: Promise<unknown> = Promise.resolve();
  return task => {
    const result = last.then(() => task());
    last = result.catch(() => {});
    return result;
  };
}
