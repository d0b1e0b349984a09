import {useEffect, useRef, useState} from 'react';

import {useGatewayApi} from '../../../api/gateway/GatewayApi';
import type {Codigo} from '../../../api/types';
import {useLoad} from '../../../core/hooks/useLoad';
import {useCaptacaoInscricaoContextService} from '../flow/CaptacaoInscricaoContext';
import {isTodos, TODOS} from './unidadesDeEnsino';

export interface Filtros {
  /** Teaching units, or `TODOS` alone. */
  filtrosPorModalidade?: Codigo[];
  filtrosPorNicho?: Codigo[];
}

/** What the filter screen brings back. */
export interface FiltrosEscolhidos extends Filtros {
  flLimpar?: boolean;
  flFiltrar?: boolean;
}

interface Estado {
  params?: FiltrosEscolhidos;
  filtros: Required<Filtros>;
  /**
   * The chosen course when the search began, while it is on: as soon as another one is chosen, that one comes up in the
   * place of the results.
   */
  busca?: {curso: unknown};
}

const filtrosDe = ({
  filtrosPorModalidade = [],
  filtrosPorNicho = [],
}: FiltrosEscolhidos = {}): Required<Filtros> => ({filtrosPorModalidade, filtrosPorNicho});

export const SEM_FILTROS: Required<Filtros> = {filtrosPorModalidade: [TODOS], filtrosPorNicho: []};

/** The search of the course detail: while it is on, its results stand in the place of the detail. */
export function useBuscaDeCursos(params: FiltrosEscolhidos | undefined) {
  const api = useGatewayApi();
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

  // Parameters that come anew count, also with the same choice.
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
    /** Changes whenever the search text has to begin anew. */
    limpezas,
  };
}
