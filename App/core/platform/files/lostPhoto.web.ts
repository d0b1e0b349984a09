/** A browser ends no page behind its file chooser. */
export const lostPhoto = {
  expect: async (_owner: string): Promise<void> => {},
  forget: async (): Promise<void> => {},
  find: async (_owner: string): Promise<string | undefined> => undefined,
};
