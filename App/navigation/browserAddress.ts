/** Phones show no addresses. */
export const showAddress = (_name: string): void => undefined;

/** On phones the navigation library listens to the back button itself. */
export const followBrowser = (): void => undefined;
