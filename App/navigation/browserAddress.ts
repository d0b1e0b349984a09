/** Does nothing on the phone, which shows no addresses. */
export const showAddress = (_name: string): void => undefined;

/** Does nothing on the phone: the navigation library listens to the back button itself. */
export const followBrowser = (): void => undefined;
