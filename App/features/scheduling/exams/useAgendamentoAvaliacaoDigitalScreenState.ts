/*
 * Gathers what the list of exams needs: the shared data, the sheets and the actions for each row.
 * Data comes from the context, while reloads pass through the cancellation hook, which can hold
 * them back while its sheet is open. The screen calls `acoesDe` for a row and gets handlers bound
 * to that exam.
 */
import {useRef} from 'react';

import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {useOnTop} from '@/core/hooks/useOnTop';
import {navigate} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';
import {agendamentoLog, useAcessoTela} from './agendamentoLog';
import {aoTocar, cancelamentosDe, nomeDoToque} from './linhaDoAgendamento';
import {useCancelamentoNaLista} from './useCancelamentoNaLista';
import {useEsperaDoInicio} from './useEsperaDoInicio';
import {useInicioDoAgendamento} from './useInicioDoAgendamento';
import {useRecargaDaListagem} from './useRecargaDaListagem';

export function useAgendamentoAvaliacaoDigitalScreenState({
  navigation,
  route,
}: ScreenProps<'AgendamentoAvaliacaoDigitalScreen'>) {
  const contexto = useAgendamentoAvaliacaoDigitalContext();
  const {fetch, agendamentosHistoricos, setHistoricos} = contexto;
  const isOnTop = useOnTop();
  const faqSheet = useRef<BottomSheetRef>(null);
  const historicoSheet = useRef<BottomSheetRef>(null);

  const iniciarAgendamento = useInicioDoAgendamento(navigation);
  // `abrirCancelamento` is kept out of the result because rows reach it through `acoesDe`.
  // `recarregar` replaces a direct `fetch` for the reloads of the list.
  const {abrirCancelamento, fecharCancelamento, recarregar, ...cancelamento} = useCancelamentoNaLista(fetch);
  useRecargaDaListagem(route.params, {...contexto, recarregar});
  useEsperaDoInicio(contexto);
  useAcessoTela();

  // `flAtivos` affects just the spoken name of the tap; the action itself depends on the exam and
  // its cancellations.
  const acoesDe = (agendamento: AgendamentoAvaliacaoDigital, flAtivos: boolean) => {
    const {idQuestionarioAluno} = agendamento;
    const cancelamentos = cancelamentosDe(agendamento, agendamentosHistoricos);
    // The second of two quick taps can still reach the list after the next screen has opened.
    const noTopo = (acao: () => void) => () => {
      // Asked at the moment of the tap, not when the row is drawn, since the row may have been
      // drawn long before.
      if (isOnTop()) acao();
    };
    const acoes = {
      realizar: noTopo(() => {
        agendamentoLog.realizarAvaliacao(idQuestionarioAluno);
        navigate('AvaliacaoDigitalScreen', {item: agendamento});
      }),
      agendar: noTopo(() => iniciarAgendamento(agendamento)),
      // One sheet serves all rows, so the cancellations of this row go into the context before it
      // opens.
      historico: () => {
        setHistoricos([...cancelamentos]);
        historicoSheet.current?.open();
      },
    };
    // The name of the action picks the handler from `acoes`. Without an action `onPress` is left
    // empty, so the row does nothing when tapped.
    const acao = aoTocar(agendamento, cancelamentos);
    return {
      onPress: acao && acoes[acao],
      dsToque: nomeDoToque(acao, flAtivos),
      onRealizar: acoes.realizar,
      onAgendar: noTopo(() => {
        agendamentoLog.editar(idQuestionarioAluno);
        iniciarAgendamento(agendamento);
      }),
      // Needs no `noTopo`, because it opens a sheet on this screen instead of moving to another.
      onCancelar: () => abrirCancelamento(agendamento),
    };
  };

  return {
    ...contexto,
    ...cancelamento,
    faqSheet,
    historicoSheet,
    acoesDe,
    // The other two sheets are closed first, so that the questions don't open on top of them.
    abrirFaq: () => {
      fecharCancelamento();
      historicoSheet.current?.close();
      faqSheet.current?.open();
      agendamentoLog.acessouFaq();
    },
  };
}
