/** What the work gives; undefined when it fails or takes longer than so many milliseconds. Never rejects. */
export const atMost = <T>(milliseconds: number, work: Promise<T>): Promise<T | undefined> =>
  new Promise(resolve => {
    const timer = setTimeout(() => resolve(undefined), milliseconds);
    const end = (result?: T) => {
      clearTimeout(timer);
      resolve(result);
    };
    work.then(end, () => end());
  });
