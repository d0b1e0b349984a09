const emCurso = new Map<string, Promise<unknown>>();

/**
 * Registrations on their way, by class: they go on when the student leaves the screen. Whoever reads the class
 * meanwhile waits for its registration, or would see the state before it.
 */
export const registrosEmCurso = {
  seguir<T>(chave: string, registro: Promise<T>): Promise<T> {
    const fim = registro.finally(() => emCurso.delete(chave));
    emCurso.set(chave, fim);
    return fim;
  },
  fim: async (chave = ''): Promise<void> => void (await emCurso.get(chave)),
};
