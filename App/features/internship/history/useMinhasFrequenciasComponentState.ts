/*
 * Loads the attendance days of one internship and derives from them what the list shows. The
 * filter is applied on each render to the loaded days, so changing it sends no request. The same
 * filtered array goes to the list and to the export. It also holds the day being edited and the
 * ref that opens its sheet.
 */
import {useRef, useState} from 'react';

import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {operations} from '@/core/hooks/operations';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {chaveDoDia} from '../attendance/useEnvioDePresenca';
import {useEstagioService} from '../useEstagioService';
import {filtrar, type Filtro} from './filtros';
import {chaveDaCorrecao} from './useCorrecao';
import {useExportarRelatorio} from './useExportarRelatorio';

export function useMinhasFrequenciasComponentState(estagio: EstagioAluno) {
  const {cdRa, nrContrato} = estagio;
  const {wrapperToken, buscarFrequenciaExistente} = useEstagioService();
  const [filtro, setFiltro] = useState<Filtro | undefined>('todos');
  const [itemParaEditar, setItemParaEditar] = useState<FrequenciaEstagio>();
  const folhaDeEdicao = useRef<BottomSheetRef>(null);

  // Without a contract number the list opens empty, and asks the server only when the student reloads it.
  const flPerguntar = useRef(Boolean(nrContrato));
  const carga = useLoad(async () => {
    if (!flPerguntar.current) return {ok: true, data: []};
    // Both kinds of sending for this internship are awaited first, so the list isn't requested
    // ahead of a change still on its way.
    await Promise.all([chaveDoDia(estagio), chaveDaCorrecao(estagio)].map(chave => operations.ended(chave)));
    const answer = await wrapperToken(token => buscarFrequenciaExistente(token, cdRa ?? '', nrContrato));
    // The copy is needed because `reverse` changes an array in place. An answer that is ok but has
    // no data counts as a failure.
    return answer.ok && answer.data ? {ok: true, data: [...answer.data].reverse()} : {ok: false};
  });
  // Uses the load's own `refresh`, not the `fetch` returned below, so a reload after a save leaves
  // the filter alone.
  useReloadAfterSave({fetch: carga.refresh, refresh: carga.refresh});
  // Old days are dropped during a fetch or after a failure, so they can't be exported then.
  const carregadas = carga.flFetching || carga.hasFailed ? [] : (carga.data ?? []);
  const frequencias = filtrar(carregadas, filtro);
  const {exportar, flExportando} = useExportarRelatorio(estagio, frequencias);

  return {
    carga: {
      ...carga,
      data: frequencias,
      // This is the reload the student asks for. The ref must be set before the fetch, because the
      // loader reads it to decide whether to ask the server.
      fetch: () => {
        setFiltro('todos');
        flPerguntar.current = true;
        return carga.fetch();
      },
    },
    frequencias,
    filtro,
    // Touching the active chip turns it off, and without a filter the list is empty.
    toggleFiltro: (tocado: Filtro) => setFiltro(antes => (antes === tocado ? undefined : tocado)),
    exportar,
    flExportando,
    edicao: {estagio, frequencia: itemParaEditar, buscarDados: carga.fetch},
    onEditar: (frequencia: FrequenciaEstagio) => {
      setItemParaEditar(frequencia);
      folhaDeEdicao.current?.open();
    },
    folhaDeEdicao,
  };
}
