/** The phone shows no addresses. */
export const mostrarEndereco = (_name: string): void => undefined;

/** On the phone the navigation container itself hears of the back button. */
export const seguirNavegador = (): void => undefined;
