import {createValue} from './createValue';

/** Which operations run, by name. A control shows its own; the rest of the page isn't drawn again for it. */
export function criarOcupacao() {
  const emCurso = createValue<Record<string, boolean>>({});
  return {
    ouvir: emCurso.listen,
    isOcupado: (nome: string): boolean => emCurso.get()[nome] ?? false,
    /** Resolves with nothing at once while one of the same name runs. */
    async durante<T>(nome: string, operacao: () => Promise<T>): Promise<T | undefined> {
      if (emCurso.get()[nome]) return undefined;
      emCurso.change({[nome]: true});
      try {
        return await operacao();
      } finally {
        emCurso.change({[nome]: false});
      }
    },
  };
}
