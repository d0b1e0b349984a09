import {useEffect, useRef, useState} from 'react';

import {gatewayApi} from '@/api/gateway/GatewayApi';
import type {Codigo} from '@/api/types';
import {useLoad} from '@/core/hooks/useLoad';
import {useCaptacaoInscricaoContextService} from '../flow/CaptacaoInscricaoContext';
import {isTodos, TODOS} from './unidadesDeEnsino';

export interface Filtros {
  filtrosPorModalidade?: Codigo[];
  filtrosPorNicho?: Codigo[];
}

export interface FiltrosEscolhidos extends Filtros {
  flLimpar?: boolean;
  flFiltrar?: boolean;
}

interface Estado {
  params?: FiltrosEscolhidos;
  filtros: Required<Filtros>;
  /** The course chosen when the search began. The results disappear once another one is chosen. */
  busca?: {curso: unknown};
}

const filtrosDe = ({
  filtrosPorModalidade = [],
  filtrosPorNicho = [],
}: FiltrosEscolhidos = {}): Required<Filtros> => ({filtrosPorModalidade, filtrosPorNicho});

export const SEM_FILTROS: Required<Filtros> = {filtrosPorModalidade: [TODOS], filtrosPorNicho: []};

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

  // Each return from the filter screen gives new `params`, so that even the same filters search again.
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
    /** Use it as `key` of the search field, so that clearing the search empties the field. */
    limpezas,
  };
}
