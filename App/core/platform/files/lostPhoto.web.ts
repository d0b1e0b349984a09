/**
 * Does nothing in the browser. On a phone, `lostPhoto.ts` finds photos that were lost because Android ended the app
 * while its camera was open. A browser keeps the page open while the student chooses a photo.
 */
export const lostPhoto = {
  expect: async (_owner: string): Promise<void> => {},
  forget: async (): Promise<void> => {},
  find: async (_owner: string): Promise<string | undefined> => undefined,
};
