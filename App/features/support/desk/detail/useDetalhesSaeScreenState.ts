/*
 * Prepares what the ticket details screen shows and does. Two separate loads run, one for the
 * ticket and one for whether it has been rated, so a failure of the second leaves the ticket
 * visible. The lists in the answer go through recordsOf, and the request and the service are each
 * the first record of their list.
 */
import {useRef} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import {mainApi} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import type {ToastHostRef} from '@/shared/toasts/toast';
import {useDownloadDoAnexo} from './useDownloadDoAnexo';

const {logEvent, useLogOpening} = screenEvents('DetalhesSaeScreen');

/**
 * idStatus is converted before the comparison, so '6' and 6 both match, while an undefined one
 * becomes NaN and doesn't.
 */
const CONCLUIDO = 6;

export function useDetalhesSaeScreenState({route: {params}}: ScreenProps<'DetalhesSaeScreen'>) {
  useLogOpening();
  const {sae, flOrigemRegraAcesso} = params;
  const {idSolicitacao} = sae;
  const {getIsAvaliado} = avaApi();
  const {getSae} = mainApi();
  const toastRef = useRef<ToastHostRef>(null);
  const baixarArquivo = useDownloadDoAnexo(idSolicitacao, toastRef);
  const avaliado = useLoad(() => getIsAvaliado(idSolicitacao));
  const detalhe = useLoad(() => getSae(idSolicitacao));
  // Unseen, because a visible load would close the sections that the student has opened.
  useReloadAfterSave({...detalhe, fetch: detalhe.refresh});

  const {solicitacao, atendimento, comentarios, arquivos} = detalhe.data ?? {};
  // With no records, servico is undefined although its inferred type may not say so; the cast
  // below adds that case.
  const [servico] = recordsOf(atendimento);
  return {
    idSolicitacao,
    detalhe,
    solicitacao: recordsOf(solicitacao).at(0),
    atendimento: servico as typeof servico | undefined,
    comentarios: recordsOf(comentarios),
    arquivos: recordsOf(arquivos),
    flPodeAvaliar: Number(servico?.idStatus) === CONCLUIDO && !avaliado.data?.isAvaliado,
    onAvaliarClick() {
      void logEvent('CLICOU', {tipoConteudo: 'BOTÃO', itemTela: 'BOTÃO AVALIAR ATENDIMENTO'});
      // Handing over avaliado.fetch lets the rating screen refresh this screen's flag, which hides
      // the button once the ticket counts as rated.
      navigate('AvaliacaoSaeScreen', {sae, getIsAvaliado: avaliado.fetch, flOrigemRegraAcesso});
    },
    baixarArquivo,
    toastRef,
  };
}

export type DetalhesSaeState = ReturnType<typeof useDetalhesSaeScreenState>;
