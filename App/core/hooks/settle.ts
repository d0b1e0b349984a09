/** What a request answers: every API call does. */
export type LoadAnswer<T> =
  // `isMakeshift`: it stands in for what didn't come. An unseen reading leaves what shows instead.
  | {ok: true; data?: T; isMakeshift?: boolean}
  // `dsFalha` says why, in words for the student.
  | {ok: false; data?: unknown; dsFalha?: string};

/** A request that throws or rejects counts as a failed answer. */
export async function settle<T>(request: () => Promise<LoadAnswer<T>>): Promise<LoadAnswer<T>> {
  try {
    return await request();
  } catch {
    return {ok: false};
  }
}
