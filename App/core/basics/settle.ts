export type LoadAnswer<T> =
  // `isMakeshift`: a substitute for the real answer. A reload in the background then keeps what is shown.
  | {ok: true; data?: T; isMakeshift?: boolean}
  // `failureText`: why the request failed, in words for the student.
  | {ok: false; data?: unknown; failureText?: string};

export async function settle<T>(request: () => Promise<LoadAnswer<T>>): Promise<LoadAnswer<T>> {
  try {
    return await request();
  } catch {
    return {ok: false};
  }
}
