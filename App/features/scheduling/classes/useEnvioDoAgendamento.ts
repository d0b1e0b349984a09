import {useRef} from 'react';

import type {
  OfertaAgendamento,
  OfertaAgendamentoItem,
  OfertaAgendamentoItemAluno,
} from '../../../api/main/ambiente/aulasPraticasTypes';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {useUmPorVez} from '../useUmPorVez';
import {codigosDe, corpoDoAgendamento, mesmoHorario} from './horariosDaOferta';
import {useAgendamentoAulasPraticasService} from './useAgendamentoAulasPraticasService';

const {registrar} = eventosDaTela('FormularioAgendamentoAulasPraticasScreen');

/**
 * Books or changes, and tells whether the server has it. When the answer got lost the student's bookings tell, so that
 * nobody books twice. Resolves with nothing while another booking is on its way.
 */
export function useEnvioDoAgendamento(item: OfertaAgendamento, cdDisciplina: string | null | undefined) {
  const {buscarAgendamentosDoAluno, realizarAgendamento, realizarAlteracaoAgendamento} =
    useAgendamentoAulasPraticasService();
  const {flEnviando, umPorVez} = useUmPorVez();
  /** The slot of which nobody knows whether it was booked. */
  const incerto = useRef<OfertaAgendamentoItem>(undefined);
  const idAlterado = item.idOfertaAgendamentoItemAluno;

  /** Nothing while the server doesn't tell. */
  const procurar = async (corpo: OfertaAgendamentoItemAluno) => {
    const {ok, data} = await buscarAgendamentosDoAluno(...codigosDe(corpo));
    if (!ok) return undefined;
    return Boolean(
      data?.some(
        ({id, ofertaAgendamentoItem}) =>
          (!idAlterado || mesmoCodigo(id, item.id)) &&
          mesmoHorario(corpo.ofertaAgendamentoItem, ofertaAgendamentoItem),
      ),
    );
  };

  const enviar = (horario: OfertaAgendamentoItem) =>
    umPorVez(async (): Promise<boolean> => {
      const corpo = corpoDoAgendamento(item, horario);
      if (mesmoHorario(horario, incerto.current)) {
        const flAgendado = await procurar(corpo);
        if (flAgendado !== false) return flAgendado ?? false;
      }
      void (idAlterado
        ? registrar('CLICOU', {
            conteudo: idAlterado,
            itemTela: 'BOTAO EDITAR AGENDAMENTO',
            shortname: cdDisciplina,
          })
        : registrar('CLICOU', {itemTela: 'BOTAO SALVAR AGENDAMENTO', shortname: cdDisciplina}));
      const {ok} = await (idAlterado ? realizarAlteracaoAgendamento(corpo) : realizarAgendamento(corpo));
      const flAgendado = ok || (await procurar(corpo));
      incerto.current = flAgendado === undefined ? horario : undefined;
      return flAgendado ?? false;
    });

  return {flEnviando, enviar};
}
