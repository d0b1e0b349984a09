import {useCallback, useRef, useState} from 'react';

/**
 * Keeps track of which items of a list are being worked on, such as files being downloaded. `ocupar` marks an item
 * and gives false if it was already marked. That also refuses the second of two quick taps, which arrives before the
 * list has re-rendered.
 */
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
