/** The answer of a request in the form that `useLoad` expects. Every call of an API client gives such an answer. */
export type LoadAnswer<T> =
  // `isMakeshift`: the data is a substitute, because the real answer didn't come. A reload in the background ignores
  // a substitute and keeps what the screen shows.
  | {ok: true; data?: T; isMakeshift?: boolean}
  // `failureText`: why the request failed, in words for the student.
  | {ok: false; data?: unknown; failureText?: string};

/** Runs the request. If it throws or rejects, gives a failed answer instead. */
export async function settle<T>(request: () => Promise<LoadAnswer<T>>): Promise<LoadAnswer<T>> {
  try {
    return await request();
  } catch {
    return {ok: false};
  }
}
