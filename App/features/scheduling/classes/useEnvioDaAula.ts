/*
 * Prepares the sending of a practical class booking for `enviarReserva`: a key, the request and a
 * way to look the result up. The item is fixed when the hook runs, while the slot arrives with
 * each call.
 */
import type {OfertaAgendamento, OfertaAgendamentoItem} from '@/api/main/ambiente/aulasPraticasTypes';
import {ifLoaded} from '@/core/http/ifLoaded';
import {screenEvents} from '@/core/log/screenEvents';
import {isSameId} from '@/core/texts/isSameId';
import {enviarReserva} from '../enviarReserva';
import {codigosDe, corpoDoAgendamento, mesmoHorario} from './horariosDaOferta';
import {useAgendamentoAulasPraticasService} from './useAgendamentoAulasPraticasService';

const {logEvent} = screenEvents('FormularioAgendamentoAulasPraticasScreen');

/** Gives a function that books a slot of a practical class or moves an existing booking to that slot. */
export function useEnvioDaAula(item: OfertaAgendamento, shortname: string | null | undefined) {
  const {buscarAgendamentosDoAluno, realizarAgendamento, realizarAlteracaoAgendamento} =
    useAgendamentoAulasPraticasService();
  // Its presence marks a change of an existing booking and also narrows the lookup below.
  const idAlterado = item.idOfertaAgendamentoItemAluno;

  return (horario: OfertaAgendamentoItem) => {
    // Built once per call, so the key changes whenever the slot or the codes do.
    const corpo = corpoDoAgendamento(item, horario);
    return enviarReserva({
      key: `aula prática ${JSON.stringify(corpo)}`,
      send: () => {
        if (idAlterado) {
          void logEvent('CLICOU', {conteudo: idAlterado, itemTela: 'BOTAO EDITAR AGENDAMENTO', shortname});
          return realizarAlteracaoAgendamento(corpo);
        }
        void logEvent('CLICOU', {itemTela: 'BOTAO SALVAR AGENDAMENTO', shortname});
        return realizarAgendamento(corpo);
      },
      recordsBefore: mesmoHorario(horario, item.ofertaAgendamentoItem) ? [true] : [],
      // An answer without a list counts as no bookings. When a booking is moved, finding the slot
      // is not enough: the record must also carry the `id` of `item`.
      findRecords: () =>
        ifLoaded(buscarAgendamentosDoAluno(...codigosDe(corpo)), (agendamentos = []) =>
          agendamentos.some(
            ({id, ofertaAgendamentoItem}) =>
              (!idAlterado || isSameId(id, item.id)) && mesmoHorario(horario, ofertaAgendamentoItem),
          ),
        ),
    });
  };
}
