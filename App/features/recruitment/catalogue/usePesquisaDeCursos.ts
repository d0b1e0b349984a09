/*
 * Searches courses as the applicant types, without overlapping requests. Each change restarts a
 * timer, the timer calls `buscar`, and `buscar` reads the text from a ref at the moment it asks
 * the server. The first search, with empty text, is scheduled on mount.
 */
import {useCallback, useEffect, useRef, useState} from 'react';

import type {Nicho} from '@/api/gateway/captacaoTypes';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import {useLoad} from '@/core/hooks/useLoad';

const ESPERA_MS = 800;

/** One or two letters would find far too many courses. */
const isCurto = ({length}: string) => length === 1 || length === 2;

interface Onde {
  nichos?: Nicho[];
  tipoModalidade?: string;
}

export function usePesquisaDeCursos({nichos = [], tipoModalidade}: Onde) {
  const api = gatewayApi();
  // A ref, so that a search already waiting sees the latest text.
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
    // Another search follows the running one, with the text that the field has by then.
    busca.current.flOutra = busca.current.flEmCurso;
    // The running loop picks up the request through `flOutra`.
    if (busca.current.flEmCurso) return;
    busca.current.flEmCurso = true;
    do {
      // A timer still waiting would repeat the search that starts now.
      clearTimeout(espera.current);
      busca.current.flOutra = false;
      await fetch();
    } while (busca.current.flOutra && !isCurto(texto.current));
    busca.current.flEmCurso = false;
  }, [fetch]);

  const esperar = useCallback(() => {
    clearTimeout(espera.current);
    // With 'ad' the old timer is cancelled and none is set; 'adm' is searched 800 ms after the
    // last key. Empty text is searched too and lists without a text filter.
    if (!isCurto(texto.current)) espera.current = setTimeout(() => void buscar(), ESPERA_MS);
  }, [buscar]);

  useEffect(() => {
    const emCurso = busca.current;
    esperar();
    return () => {
      clearTimeout(espera.current);
      // Ends the loop in `buscar` after the request under way, so none follows once the screen is
      // gone.
      emCurso.flOutra = false;
    };
  }, [esperar]);

  return {
    cursos,
    buscar,
    flTexto,
    mudarTexto: (digitado: string) => {
      texto.current = digitado;
      setFlTexto(digitado !== '');
      esperar();
    },
  };
}
