/*
 * Holds a form's record as the loaded data with the student's changes laid over it, and hands each
 * field its value and handlers. Typing goes through `mudar`, which just adds to the changes; a
 * choice goes through `escolher`, which also empties the fields depending on it. The handlers keep
 * their identity between keystrokes, so memoised fields whose value is unchanged aren't drawn
 * again.
 */
import {useCallback, useMemo} from 'react';
import type {ViewInstance} from 'react-native';

import {type RascunhoDoRegistro, useMudancas} from './useMudancas';

/** For each field, those that a new choice empties. A new object on each render re-renders all fields. */
type Dependentes = Readonly<Record<string, readonly string[]>>;

export interface Campo {
  nome: string;
  valor: unknown;
  onMudar(novos: object): void;
  onEscolher(nome: string, valor: unknown): void;
  /** Also true for a wrong value. */
  flFalta?: boolean;
  /** Lets the form scroll to the field. */
  situar?: (nome: string, campo: ViewInstance | null) => void;
}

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
        // Compared as text, so choosing '90' over a stored 90 changes nothing and the dependent
        // fields keep their values.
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
