/** Does nothing: a browser doesn't end the page while its file chooser is open. */
export const lostPhoto = {
  expect: async (_owner: string): Promise<void> => {},
  forget: async (): Promise<void> => {},
  find: async (_owner: string): Promise<string | undefined> => undefined,
};
