let latest: {token: string | null; id: Promise<number | undefined>} | undefined;

/** By the token, because a student's last event is recorded when she has already signed out. */
export const sessionId = {
  expect: (token: string | null, id: Promise<number | undefined>) => void (latest = {token, id}),
  /** Undefined without a token, or if the usage log hasn't recorded this session since the app's start. */
  of: async (token: string | null): Promise<number | undefined> =>
    token && latest?.token === token ? latest.id : undefined,
};
