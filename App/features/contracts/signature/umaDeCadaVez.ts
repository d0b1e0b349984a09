import {naSessao} from '../../../core/session/naSessao';

interface EmCurso<T> {
  isAtual: () => boolean;
  fim: Promise<T>;
}

/**
 * For what must not happen twice to a student. It outlives the screen that started it: whoever leaves and comes back
 * meanwhile joins the one on its way.
 */
export function umaDeCadaVez<T>() {
  let emCurso: EmCurso<T> | undefined;
  return {
    /** Ends with the one on its way, at once without one. */
    fim: async (): Promise<T | undefined> => (emCurso?.isAtual() ? emCurso.fim : undefined),
    iniciar(tarefa: () => Promise<T>): Promise<T> {
      if (emCurso?.isAtual()) return emCurso.fim;
      const esta: EmCurso<T> = {
        isAtual: naSessao(),
        fim: tarefa().finally(() => {
          if (emCurso === esta) emCurso = undefined;
        }),
      };
      emCurso = esta;
      return esta.fim;
    },
  };
}
