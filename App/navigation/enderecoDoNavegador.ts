/** The phone shows no addresses. */
export const mostrarEndereco = (_name: string): void => undefined;
