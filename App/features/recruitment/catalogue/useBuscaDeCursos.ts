import {useEffect, useRef, useState} from 'react';

import {gatewayApi} from '@/api/gateway/GatewayApi';
import type {Codigo} from '@/api/types';
import {useLoad} from '@/core/hooks/useLoad';
import {useCaptacaoInscricaoContextService} from '../flow/CaptacaoInscricaoContext';
import {isTodos, TODOS} from './unidadesDeEnsino';

export interface Filtros {
  /** The codes of the chosen course types, or only `TODOS`. */
  filtrosPorModalidade?: Codigo[];
  filtrosPorNicho?: Codigo[];
}

/** The route parameters with which the filter screen returns to the course detail. */
export interface FiltrosEscolhidos extends Filtros {
  flLimpar?: boolean;
  flFiltrar?: boolean;
}

interface Estado {
  params?: FiltrosEscolhidos;
  filtros: Required<Filtros>;
  /**
   * Set while the search results are shown. It holds the course that was chosen when the search began. As soon as
   * another course is chosen, the screen shows that course instead of the results.
   */
  busca?: {curso: unknown};
}

const filtrosDe = ({
  filtrosPorModalidade = [],
  filtrosPorNicho = [],
}: FiltrosEscolhidos = {}): Required<Filtros> => ({filtrosPorModalidade, filtrosPorNicho});

export const SEM_FILTROS: Required<Filtros> = {filtrosPorModalidade: [TODOS], filtrosPorNicho: []};

/** The course search on the course detail screen. While it is active, its results are shown instead of the course. */
export function useBuscaDeCursos(params: FiltrosEscolhidos | undefined) {
  const api = gatewayApi();
  const {cursoSelecionado: curso} = useCaptacaoInscricaoContextService();
  const texto = useRef('');
  const [limpezas, setLimpezas] = useState(0);
  const [estado, setEstado] = useState<Estado>({filtros: filtrosDe()});
  const {filtros, busca} = estado;
  const {fetch, ...cursos} = useLoad(
    ({filtrosPorModalidade, filtrosPorNicho}: Required<Filtros>) =>
      api.filtrarPorNichos(
        filtrosPorNicho,
        texto.current,
        isTodos(filtrosPorModalidade) ? [] : filtrosPorModalidade,
      ),
    {manual: true},
  );

  // Takes the filters from `params` each time the applicant returns from the filter screen. Each return gives a new
  // `params` object, so the search runs again even if the filters are the same.
  if (params !== estado.params)
    setEstado({
      params,
      filtros: params?.flLimpar ? SEM_FILTROS : filtrosDe(params),
      busca: params?.flFiltrar ? {curso} : params?.flLimpar ? undefined : busca,
    });
  useEffect(() => {
    if (params?.flFiltrar) void fetch(filtrosDe(params));
  }, [params, fetch]);

  return {
    filtros,
    cursos,
    flModoFiltro: busca !== undefined && busca.curso === curso,
    buscar: () => {
      setEstado({...estado, busca: {curso}});
      void fetch(filtros);
    },
    limparBusca: () => {
      texto.current = '';
      setLimpezas(limpezas + 1);
      setEstado({...estado, filtros: SEM_FILTROS, busca: undefined});
    },
    lerTexto: () => texto.current,
    mudarTexto: (digitado: string) => {
      texto.current = digitado;
    },
    /** Increases when the search is cleared. Use it as `key` of the search field, so that the field becomes empty. */
    limpezas,
  };
}
