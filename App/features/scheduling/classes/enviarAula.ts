/*
 * Books a slot of a practical class, or moves an existing booking to it, through `enviarReserva`.
 * One body serves the key, the request and the codes for the lookup, so all three describe the
 * same booking.
 */
import type {OfertaAgendamento, OfertaAgendamentoItem} from '@/api/main/ambiente/aulasPraticasTypes';
import {mainApi} from '@/api/main/MainApi';
import {ifLoaded} from '@/core/http/ifLoaded';
import {screenEvents} from '@/core/log/screenEvents';
import {isSameId} from '@/core/texts/isSameId';
import {enviarReserva} from '../enviarReserva';
import {codigosDe, corpoDoAgendamento, mesmoHorario} from './horariosDaOferta';

const {logEvent} = screenEvents('FormularioAgendamentoAulasPraticasScreen');

export function enviarAula(
  item: OfertaAgendamento,
  horario: OfertaAgendamentoItem,
  shortname: string | null | undefined,
) {
  const api = mainApi();
  // Present on an existing booking, where it selects PUT instead of POST.
  const idAlterado = item.idOfertaAgendamentoItemAluno;
  const corpo = corpoDoAgendamento(item, horario);
  return enviarReserva({
    key: `aula prática ${JSON.stringify(corpo)}`,
    send: () => {
      if (idAlterado) {
        void logEvent('CLICOU', {conteudo: idAlterado, itemTela: 'BOTAO EDITAR AGENDAMENTO', shortname});
        return api.putAgendamentoAulasPraticas(corpo);
      }
      void logEvent('CLICOU', {itemTela: 'BOTAO SALVAR AGENDAMENTO', shortname});
      return api.postAgendamentoAulasPraticas(corpo);
    },
    recordsBefore: mesmoHorario(horario, item.ofertaAgendamentoItem) ? [true] : [],
    // For a new booking, any record of the same slot counts. A change must also match the
    // booking's `id`, so another booking of that slot does not pass for it.
    findRecords: () =>
      ifLoaded(api.getAgendamentosRealizados(...codigosDe(corpo)), (agendamentos = []) =>
        agendamentos.some(
          ({id, ofertaAgendamentoItem}) =>
            (!idAlterado || isSameId(id, item.id)) && mesmoHorario(horario, ofertaAgendamentoItem),
        ),
      ),
  });
}
