import {useCallback, useMemo} from 'react';
import type {ViewInstance} from 'react-native';

import {type RascunhoDoRegistro, useMudancas} from './useMudancas';

/**
 * For each field, the fields that are emptied when the student chooses another value. For example, another state has
 * other cities. Pass the same object on every render, otherwise every field re-renders each time.
 */
export type Dependentes = Readonly<Record<string, readonly string[]>>;

/** What an input field needs to show and change its value in the record. */
export interface Campo {
  nome: string;
  valor: unknown;
  onMudar(novos: object): void;
  onEscolher(nome: string, valor: unknown): void;
  /** True if the field must be marked as wrong: it is required and still empty, or it holds a wrong value. */
  flFalta?: boolean;
  /** The field passes its view to this function, so that the form can scroll to the field. */
  situar?: (nome: string, campo: ViewInstance | null) => void;
}

/**
 * The record that a form edits: the server's data with the student's changes applied. The changes stay when the data
 * is loaded again. The functions passed to the fields stay the same between renders, so that typing in one field
 * re-renders only that field.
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
