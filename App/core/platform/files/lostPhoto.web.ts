/** A browser keeps the page open while the student chooses a photo, so none gets lost. */
export const lostPhoto = {
  expect: async (_owner: string): Promise<void> => {},
  forget: async (): Promise<void> => {},
  find: async (_owner: string): Promise<string | undefined> => undefined,
};
