const emCurso = new Map<string, Promise<unknown>>();

/**
 * Registrations on their way, by what they belong to: they go on when the student leaves the screen. Whoever reads
 * their record meanwhile waits for the end, or would see the state before it.
 */
export const registrosEmCurso = {
  seguir<T>(chave: string, registro: Promise<T>): Promise<T> {
    const fim = registro.finally(() => emCurso.delete(chave));
    emCurso.set(chave, fim);
    return fim;
  },
  fim: async (chave = ''): Promise<void> => void (await emCurso.get(chave)),
};
