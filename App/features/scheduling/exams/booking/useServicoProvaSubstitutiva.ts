import type {AgendamentoAvaliacaoDigital, ServicoProvaSubstitutiva} from '@/api/main/agendamentoTypes';
import {screenEvents} from '@/core/log/screenEvents';
import {captureSession} from '@/core/session/captureSession';
import {keptForStudent} from '@/core/session/keptForStudent';
import {usePedidoDoServico} from './usePedidoDoServico';
import {useReservasDaProva} from './useReservasDaProva';

const {logEvent} = screenEvents('ConfirmarAgendamentoComponent');

const UM_MES = 30 * 24 * 60 * 60 * 1000;

interface ServicoPedido extends Pick<ServicoProvaSubstitutiva, 'exemptionType'> {
  /** How often the exam had been booked when the service was ordered. */
  reservas: number;
}

/** Ordered, but not used by a booking yet: the next try uses the same service and costs no second fee. */
const servicosSemUso = keptForStudent<ServicoPedido>('provasSubstitutivas', UM_MES);

export function useServicoProvaSubstitutiva(agendamento: AgendamentoAvaliacaoDigital) {
  const {idQuestionario, cdDisciplina} = agendamento;
  const {flJaAgendada, contarReservas} = useReservasDaProva(agendamento);
  const pedirServico = usePedidoDoServico(agendamento);

  return {
    flJaAgendada,
    /** Without a result the exam must not be booked. */
    async gerarServico() {
      const isAtual = captureSession();
      const semUso = await servicosSemUso();
      const chave = String(idQuestionario);
      const usar = () => semUso.forget(chave);

      const anterior = semUso.read(chave);
      const reservas = await contarReservas();
      if (!isAtual()) return undefined;
      // A booking made since the order has used the service, even if the answer to that booking got lost.
      if (anterior && reservas <= anterior.reservas) return {...anterior, usar};

      const novo = await pedirServico();
      if (!novo) return undefined;
      await semUso.keep(chave, {...novo, reservas});
      if (!isAtual()) return undefined;
      void logEvent('FINALIZOU', {
        tipoConteudo: 'AGENDAMENTO SUB',
        conteudo: idQuestionario,
        shortname: cdDisciplina,
      });
      return {...novo, usar};
    },
  };
}
