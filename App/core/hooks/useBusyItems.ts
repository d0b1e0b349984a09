import {useCallback, useRef, useState} from 'react';

/** Which items of a list are at work. Two quick taps on one come before the next drawing: `ocupar` refuses the second. */
export function useBusyItems<Chave>() {
  const [ocupados, setOcupados] = useState<ReadonlySet<Chave>>(() => new Set());
  const emCurso = useRef(ocupados);

  const mudar = useCallback((chaves: Iterable<Chave>) => {
    emCurso.current = new Set(chaves);
    setOcupados(emCurso.current);
  }, []);
  const ocupar = useCallback(
    (chave: Chave): boolean => {
      if (emCurso.current.has(chave)) return false;
      mudar([...emCurso.current, chave]);
      return true;
    },
    [mudar],
  );
  const liberar = useCallback(
    (chave: Chave) => mudar([...emCurso.current].filter(outra => outra !== chave)),
    [mudar],
  );
  return {ocupados, ocupar, liberar};
}
