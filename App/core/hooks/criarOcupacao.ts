import {criarValor} from './criarValor';

/** Which operations run, by name. A control shows its own; the rest of the page isn't drawn again for it. */
export function criarOcupacao() {
  const emCurso = criarValor<Record<string, boolean>>({});
  return {
    ouvir: emCurso.ouvir,
    isOcupado: (nome: string): boolean => emCurso.ler()[nome] ?? false,
    /** Resolves with nothing at once while one of the same name runs. */
    async durante<T>(nome: string, operacao: () => Promise<T>): Promise<T | undefined> {
      if (emCurso.ler()[nome]) return undefined;
      emCurso.mudar({[nome]: true});
      try {
        return await operacao();
      } finally {
        emCurso.mudar({[nome]: false});
      }
    },
  };
}
