import {useCallback, useEffect, useRef, useState} from 'react';

import type {Nicho} from '../../../api/gateway/captacaoTypes';
import {useGatewayApi} from '../../../api/gateway/GatewayApi';
import {useLoad} from '../../../core/hooks/useLoad';

const ESPERA_MS = 800;

/** One or two letters are in nearly every name. */
const isCurto = ({length}: string) => length === 1 || length === 2;

interface Onde {
  nichos?: Nicho[];
  tipoModalidade?: string;
}

/** Searches by name as it is typed, once the typing pauses. Never two searches at once. */
export function usePesquisaDeCursos({nichos = [], tipoModalidade}: Onde) {
  const api = useGatewayApi();
  const texto = useRef('');
  const espera = useRef<ReturnType<typeof setTimeout>>(undefined);
  const busca = useRef({flEmCurso: false, flOutra: false});
  const [flTexto, setFlTexto] = useState(false);
  const {fetch, ...cursos} = useLoad(
    () =>
      api.filtrarPorNichos(
        nichos.map(({idNicho}) => idNicho),
        texto.current,
        tipoModalidade ? [tipoModalidade] : [],
      ),
    {manual: true},
  );

  const buscar = useCallback(async () => {
    // It takes its turn after the one that runs, with the text that is shown then.
    busca.current.flOutra = busca.current.flEmCurso;
    if (busca.current.flEmCurso) return;
    busca.current.flEmCurso = true;
    do {
      clearTimeout(espera.current);
      busca.current.flOutra = false;
      await fetch();
    } while (busca.current.flOutra && !isCurto(texto.current));
    busca.current.flEmCurso = false;
  }, [fetch]);

  const esperar = useCallback(() => {
    clearTimeout(espera.current);
    if (!isCurto(texto.current)) espera.current = setTimeout(() => void buscar(), ESPERA_MS);
  }, [buscar]);

  useEffect(() => {
    const emCurso = busca.current;
    esperar();
    return () => {
      clearTimeout(espera.current);
      emCurso.flOutra = false;
    };
  }, [esperar]);

  return {
    cursos,
    buscar,
    /** Something is typed. */
    flTexto,
    mudarTexto: (digitado: string) => {
      texto.current = digitado;
      setFlTexto(digitado !== '');
      esperar();
    },
  };
}
