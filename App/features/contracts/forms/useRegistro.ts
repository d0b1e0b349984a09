import {useCallback, useMemo} from 'react';
import type {ViewInstance} from 'react-native';

import {type RascunhoDoRegistro, useMudancas} from './useMudancas';

/** Which fields a choice empties: the cities of another state are others. One and the same table for each drawing. */
export type Dependentes = Readonly<Record<string, readonly string[]>>;

/** What a field of a form gets from the record that it shows and changes. */
export interface Campo {
  nome: string;
  valor: unknown;
  onMudar(novos: object): void;
  onEscolher(nome: string, valor: unknown): void;
  /** It must be filled in, and the student has been told so; or what it holds is wrong. */
  flFalta?: boolean;
  /** Learns where the field stands. */
  situar?: (nome: string, campo: ViewInstance | null) => void;
}

/**
 * The record that a form edits: what the server has, with the student's changes over it. They outlive a further load.
 * The fields' handlers stay the same, so that typing in one field draws only that one.
 */
export function useRegistro<R extends object>(
  guardado: R,
  dependentes: Dependentes,
  rascunho?: RascunhoDoRegistro<R>,
) {
  const [mudancas, setMudancas] = useMudancas(guardado, rascunho);
  const registro = useMemo((): R => ({...guardado, ...mudancas}), [guardado, mudancas]);

  const mudar = useCallback(
    (novos: Partial<R>) => setMudancas(antes => ({...antes, ...novos})),
    [setMudancas],
  );
  const escolher = useCallback(
    (nome: string, valor: unknown) =>
      setMudancas(antes => {
        const atual = ({...guardado, ...antes} as Record<string, unknown>)[nome];
        if (String(atual ?? '') === String(valor)) return antes;
        const vazios = (dependentes[nome] ?? []).map(dependente => [dependente, '']);
        return {...antes, [nome]: valor, ...Object.fromEntries(vazios)};
      }),
    [dependentes, guardado, setMudancas],
  );

  return {
    registro,
    mudar,
    descartar: useCallback(() => setMudancas({}), [setMudancas]),
    campo: (nome: keyof R & string): Campo => ({
      nome,
      valor: registro[nome],
      onMudar: mudar,
      onEscolher: escolher,
    }),
  };
}
