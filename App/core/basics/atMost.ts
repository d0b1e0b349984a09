/** Gives undefined if `work` fails or takes longer. */
export const atMost = <T>(milliseconds: number, work: Promise<T>): Promise<T | undefined> =>
  new Promise(resolve => {
    const timer = setTimeout(() => resolve(undefined), milliseconds);
    const end = (result?: T) => {
      clearTimeout(timer);
      resolve(result);
    };
    work.then(end, () => end());
  });
