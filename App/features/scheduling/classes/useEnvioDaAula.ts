import type {OfertaAgendamento, OfertaAgendamentoItem} from '../../../api/main/ambiente/aulasPraticasTypes';
import {ifLoaded} from '../../../core/http/ifLoaded';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {enviarReserva} from '../enviarReserva';
import {codigosDe, corpoDoAgendamento, mesmoHorario} from './horariosDaOferta';
import {useAgendamentoAulasPraticasService} from './useAgendamentoAulasPraticasService';

const {registrar} = eventosDaTela('FormularioAgendamentoAulasPraticasScreen');

/** Gives a function that books a slot of a practical class or moves an existing booking to that slot. */
export function useEnvioDaAula(item: OfertaAgendamento, shortname: string | null | undefined) {
  const {buscarAgendamentosDoAluno, realizarAgendamento, realizarAlteracaoAgendamento} =
    useAgendamentoAulasPraticasService();
  const idAlterado = item.idOfertaAgendamentoItemAluno;

  return (horario: OfertaAgendamentoItem) => {
    const corpo = corpoDoAgendamento(item, horario);
    return enviarReserva({
      chave: `aula prática ${JSON.stringify(corpo)}`,
      enviar: () => {
        if (idAlterado) {
          void registrar('CLICOU', {conteudo: idAlterado, itemTela: 'BOTAO EDITAR AGENDAMENTO', shortname});
          return realizarAlteracaoAgendamento(corpo);
        }
        void registrar('CLICOU', {itemTela: 'BOTAO SALVAR AGENDAMENTO', shortname});
        return realizarAgendamento(corpo);
      },
      antes: mesmoHorario(horario, item.ofertaAgendamentoItem) ? [true] : [],
      procurar: () =>
        ifLoaded(buscarAgendamentosDoAluno(...codigosDe(corpo)), (agendamentos = []) =>
          agendamentos.some(
            ({id, ofertaAgendamentoItem}) =>
              (!idAlterado || mesmoCodigo(id, item.id)) && mesmoHorario(horario, ofertaAgendamentoItem),
          ),
        ),
    });
  };
}
