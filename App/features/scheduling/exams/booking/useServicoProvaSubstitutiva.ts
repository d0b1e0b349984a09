import type {
  AgendamentoAvaliacaoDigital,
  AgendamentoCancelado,
  ServicoProvaSubstitutiva,
} from '@/api/main/agendamentoTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import {atMost} from '@/core/basics/atMost';
import {useSendOnceWithList} from '@/core/hooks/useSendOnceWithList';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {dataOf} from '@/core/http/dataOf';
import {lookTwice} from '@/core/http/lookTwice';
import {screenEvents} from '@/core/log/screenEvents';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {keptForStudent} from '@/core/session/keptForStudent';
import {useAgendamentoAvaliacaoDigitalContext} from '../../AgendamentoAvaliacaoDigitalProvider';
import {cancelamentosDe} from '../linhaDoAgendamento';
import {isSubstitutiva} from './provaSubstitutiva';

const {logEvent} = screenEvents('ConfirmarAgendamentoComponent');

const FALHA = 'Falha na criação do serviço para Prova substitutiva.';
const SEM_COBRANCAS =
  'A prova não foi agendada, pois não foi possível consultar suas cobranças em aberto. Tente novamente.';
/** The value of `tipoCobranca` that marks the charge for a paid service, such as a substitute exam. */
const SERVICO = 2;
const ESPERA = 15_000;
const UM_MES = 30 * 24 * 60 * 60 * 1000;

interface Gerado extends Pick<ServicoProvaSubstitutiva, 'exemptionType'> {
  /**
   * How often the student had already booked this exam when they ordered the paid service. A higher number later on
   * means that a booking has used up the service.
   */
  reservas: number;
}

/**
 * Remembers the charges for substitute exams that the student has ordered before. A charge doesn't tell for which
 * exam it is, so the app needs this list to recognise the charge of a new order.
 */
const cobrancasDoAluno = keptForStudent('cobrancasDeProvasSubstitutivas', UM_MES);

/**
 * Substitute exams that were ordered but not booked yet. If a booking fails because the slot has filled up, the next
 * try uses the same order, so that the student pays no second fee.
 */
const servicosDoAluno = keptForStudent<Gerado>('provasSubstitutivas', UM_MES);

/** Orders the paid service that a student needs before booking a substitute exam. */
export function useServicoProvaSubstitutiva(agendamento: AgendamentoAvaliacaoDigital) {
  const api = mainApi();
  const {agendamentosHistoricos, flFetchingHistorico, flFalhouHistorico} =
    useAgendamentoAvaliacaoDigitalContext();
  const avisar = useWhenOnTop((titulo: string, mensagem?: string) => dialog.alert(titulo, mensagem));
  const {idQuestionario, cdAluno, cdDisciplina, flAgendado} = agendamento;
  const enviarUmaVez = useSendOnceWithList(api.getCobrancasEmAberto, isSubstitutiva(agendamento));
  const flSemHistorico = flFetchingHistorico || flFalhouHistorico;
  const contar = (historico: readonly AgendamentoCancelado[]) =>
    cancelamentosDe(agendamento, historico).length + (flAgendado ? 1 : 0);

  /**
   * Counts how often the student has booked the exam, including cancelled bookings. The number is stored when the
   * student pays for a booking. If it is higher later on, that booking has been made, and the next one must be paid
   * for again.
   *
   * If the cancelled bookings haven't loaded, they are requested here. Otherwise the stored number would be too low,
   * and the student would have to pay twice for one booking.
   */
  async function contarReservas(): Promise<number> {
    const lido = flSemHistorico ? await atMost(ESPERA, api.getHistoricoAgendamento()) : undefined;
    return contar((lido && dataOf(lido)) ?? agendamentosHistoricos);
  }

  async function gerar() {
    const conhecidas = await cobrancasDoAluno();
    const deServicos = (cobrancas: Cobranca[] = []) =>
      cobrancas
        .filter(({tipoCobranca}) => Number(tipoCobranca) === SERVICO)
        .flatMap(({boleto}) => boleto ?? [])
        .filter(boleto => !conhecidas.read(String(boleto)));
    let antes: Codigo[] | undefined;
    const acharNova = async () =>
      deServicos(dataOf(await api.getCobrancasEmAberto())).find(boleto => !antes?.includes(boleto));
    const reconhecer = async (boleto: Codigo | undefined) => {
      const nova = boleto ?? (antes && (await lookTwice(acharNova)));
      if (nova) await conhecidas.keep(String(nova), {});
    };

    const desfecho = await enviarUmaVez({
      key: `prova substitutiva ${idQuestionario}`,
      send: () => api.gerarServicoProvaSub({idQuestionario, cdAluno, origem: 'NORVEL_APP'}),
      // If the server's answer gets lost, a new charge among the student's open charges shows that the service was
      // ordered. A student who needn't pay gets no charge. For them the service may be ordered twice, but both orders
      // are free.
      similarRecords: cobrancas => (antes = deServicos(cobrancas)),
      needsRecordsBefore: true,
      isAccepted: ({ok, data}) => ok && Boolean(data?.idServico),
    });
    const {end, answer} = desfecho;
    if (end === 'enviado') {
      void reconhecer(desfecho.record);
      return {exemptionType: answer && dataOf(answer)?.exemptionType};
    }
    if (end === 'falhou') {
      if (desfecho.lacksRecordsBefore) avisar('Atenção', SEM_COBRANCAS);
      else avisar(answer?.ok ? `${FALHA} Id do serviço não encontrado.` : FALHA);
    }
    return undefined;
  }

  return {
    /**
     * Whether the exam is booked now or was booked before. Undefined if the app can't tell, because the cancelled
     * bookings haven't loaded.
     */
    flJaAgendada: contar(agendamentosHistoricos) > 0 || (flSemHistorico ? undefined : false),
    /**
     * Gives the service that an earlier try has ordered but not used, or orders a new one. If that fails, it tells
     * the student why and gives undefined.
     */
    async gerarServico() {
      const isAtual = captureSession();
      const servicos = await servicosDoAluno();
      const chave = String(idQuestionario);
      const usar = () => servicos.forget(chave);
      const guardado = servicos.read(chave);
      const reservas = await contarReservas();
      // If the exam has been booked more often since the service was ordered, one of these bookings has used the
      // service, even if the server's answer to that booking got lost.
      if (guardado && reservas <= guardado.reservas) return {...guardado, usar};
      const gerado = await gerar();
      if (!gerado) return undefined;
      await servicos.keep(chave, {...gerado, reservas});
      if (!isAtual()) return undefined;
      void logEvent('FINALIZOU', {
        tipoConteudo: 'AGENDAMENTO SUB',
        conteudo: idQuestionario,
        shortname: cdDisciplina,
      });
      return {...gerado, usar};
    },
  };
}
