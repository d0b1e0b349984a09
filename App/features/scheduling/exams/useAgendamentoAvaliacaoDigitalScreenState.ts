import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';

import type {AgendamentoAvaliacaoDigital} from '../../../api/main/agendamentoTypes';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {gravou, useRelerAposGravar} from '../../../core/hooks/useRelerAposGravar';
import {navigate} from '../../../core/navigation/navigate';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';
import {agendamentoLog, useAcessoTela} from './agendamentoLog';
import {aoTocar, cancelamentosDe} from './linhaDoAgendamento';
import {useCancelarAgendamento} from './useCancelarAgendamento';
import {abrirListagem} from './voltarParaListagem';

/** The student's exams, and the way from each to its booking, its cancellation, its start and its history. */
export function useAgendamentoAvaliacaoDigitalScreenState({
  navigation,
  route: {params},
}: ScreenProps<'AgendamentoAvaliacaoDigitalScreen'>) {
  const contexto = useAgendamentoAvaliacaoDigitalContext();
  const {fetch, agendamentosHistoricos, agendamentoSendoRealizado, setAgendamentoSendoRealizado} = contexto;
  const {setPoloSelecionado, setHistoricos} = contexto;
  const isOnTop = useOnTop();
  const faqSheet = useRef<BottomSheetRef>(null);
  const cancelarSheet = useRef<BottomSheetRef>(null);
  const historicoSheet = useRef<BottomSheetRef>(null);
  const [agendamentoParaCancelar, setAgendamentoParaCancelar] = useState<AgendamentoAvaliacaoDigital>();

  const limparEscolha = useEffectEvent(() => {
    setAgendamentoSendoRealizado(undefined);
    setPoloSelecionado(undefined);
  });
  // Before the first drawing, which would show what an earlier visit has left.
  useLayoutEffect(() => {
    limparEscolha();
    fetch();
  }, [fetch]);
  // Not when it is taken down: by then the next list may be in use.
  useEffect(() => navigation.addListener('beforeRemove', () => limparEscolha()), [navigation]);
  useAcessoTela();
  useRelerAposGravar(fetch);

  const paramsDaAbertura = useRef(params);
  useEffect(() => {
    if (params !== paramsDaAbertura.current && params?.refreshListagem) fetch();
    paramsDaAbertura.current = params;
  }, [params, fetch]);

  const escolherHorario = useEffectEvent((agendamento: AgendamentoAvaliacaoDigital) => {
    if (!isOnTop()) return;
    setAgendamentoSendoRealizado(undefined);
    navigate('SelecionarHorarioAgendamentoAvaliacaoDigitalScreen', {agendamento: {...agendamento}});
  });
  useEffect(() => {
    if (agendamentoSendoRealizado) escolherHorario(agendamentoSendoRealizado);
  }, [agendamentoSendoRealizado]);

  const {cancelar, flEnviando} = useCancelarAgendamento(
    () => cancelarSheet.current?.close(),
    () => (isOnTop() ? abrirListagem() : gravou()),
  );

  // The second of two quick taps still meets this screen on its way out.
  const noTopo = (acao: () => void) => () => {
    if (isOnTop()) acao();
  };
  const iniciarAgendamento = (agendamento: AgendamentoAvaliacaoDigital) =>
    noTopo(() => setAgendamentoSendoRealizado({...agendamento}));
  const realizar = (item: AgendamentoAvaliacaoDigital) =>
    noTopo(() => {
      agendamentoLog.realizarAvaliacao(item.idQuestionarioAluno);
      navigate('AvaliacaoDigitalScreen', {item});
    });

  return {
    ...contexto,
    flFetching: contexto.flFetchingAtivos || contexto.flFetchingEncerrados,
    faqSheet,
    cancelarSheet,
    historicoSheet,
    confirmacao: {
      flCancelando: flEnviando,
      onCancelar: () => {
        if (agendamentoParaCancelar)
          void cancelar(agendamentoParaCancelar, agendamentoParaCancelar.idQuestionarioAluno);
      },
      onClose: () => cancelarSheet.current?.close(),
    },
    abrirFaq: () => {
      cancelarSheet.current?.close();
      historicoSheet.current?.close();
      faqSheet.current?.open();
      agendamentoLog.acessouFaq();
    },
    /** What can be done with a row, and what a tap on it does. */
    acoesDe: (agendamento: AgendamentoAvaliacaoDigital) => {
      const cancelamentos = cancelamentosDe(agendamento, agendamentosHistoricos);
      const acao = aoTocar(agendamento, cancelamentos);
      const acoes = {
        realizar: realizar(agendamento),
        agendar: iniciarAgendamento(agendamento),
        historico: () => {
          setHistoricos(cancelamentos);
          historicoSheet.current?.open();
        },
      };
      return {
        onPress: acao && acoes[acao],
        flHistorico: acao === 'historico',
        onRealizar: acoes.realizar,
        onAgendar: () => {
          if (!isOnTop()) return;
          agendamentoLog.editar(agendamento.idQuestionarioAluno);
          acoes.agendar();
        },
        onCancelar: () => {
          setAgendamentoParaCancelar({...agendamento});
          cancelarSheet.current?.open();
        },
      };
    },
  };
}
