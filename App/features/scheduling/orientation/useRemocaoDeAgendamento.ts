/*
 * Deletes a booking after the student has confirmed it. The booking disappears from the history at
 * once, through its id in `removidos`, and comes back if the deletion doesn't end as sent. The
 * caller has to filter its list by `removidos`.
 */
import {useState} from 'react';

import type {PortalTurmaInscricao} from '@/api/main/lyceum/ambientacaoPresencial';
import type {Codigo} from '@/api/types';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {ifLoaded} from '@/core/http/ifLoaded';
import type {Outcome} from '@/core/http/sendOnce';
import {screenEvents} from '@/core/log/screenEvents';
import {isSameId} from '@/core/texts/isSameId';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {enviarReserva} from '../enviarReserva';
import {useAmbientacaoPresencialService} from './useAmbientacaoPresencialService';

const {logEvent} = screenEvents('AmbientacaoPresencialScreen');

export function useRemocaoDeAgendamento() {
  const {remover, buscarAgendamentos} = useAmbientacaoPresencialService();
  const {notify, setMensagem} = useSharedMensagemModalProvider();
  const [removidos, setRemovidos] = useState<readonly Codigo[]>([]);

  const excluir = (agendamento: PortalTurmaInscricao) =>
    enviarReserva({
      key: `exclusão de ambientação ${agendamento.id}`,
      send: () => remover(agendamento),
      // Looks for the absence of the booking: the result is true once its id is no longer in the
      // list, and also if the answer has no list.
      findRecords: () =>
        ifLoaded(
          buscarAgendamentos(),
          agendamentos => !agendamentos?.some(({id}) => isSameId(id, agendamento.id)),
        ),
      recordsBefore: [],
    });

  const {send: efetivarRemocao} = useSendAndTell({
    operation: 'agendamento de ambientação',
    about: 'Ambientação presencial',
    async send(agendamento: PortalTurmaInscricao) {
      const {id} = agendamento;
      void logEvent('REMOVEU AGENDAMENTO');
      // Updates build on the previous list, so two deletions that overlap don't overwrite each
      // other's ids.
      setRemovidos(antes => [...antes, id]);
      // A booking without an id can't be deleted on the server, so it counts as failed without a
      // request.
      const desfecho: Outcome = id ? await excluir(agendamento) : {end: 'falhou'};
      // After success the id stays in `removidos`, which keeps the booking hidden even though the
      // loaded list still contains it.
      if (desfecho.end !== 'enviado') setRemovidos(antes => antes.filter(outro => outro !== id));
      return desfecho;
    },
    ifSent: {
      message: ['SUCESSO!', 'Seu agendamento foi removido com sucesso!'],
      show: notify,
      // Loading at once would lose the class that the student has chosen to book.
      isShown: true,
    },
    ifFailed: {
      message: ['OCORREU UM ERRO!', 'Não foi possível remover o agendamento, por favor, tente novamente.'],
      show: notify,
    },
  });

  return {
    removidos,
    // Only opens the question. Cancelling is the primary button, and the deletion starts from the
    // secondary one alone.
    onDeletarPress: (agendamento: PortalTurmaInscricao) =>
      setMensagem({
        flExibir: true,
        dsTitulo: 'ATENÇÃO!',
        dsMensagem: 'Deseja realmente deletar este agendamento? Esta operação é irreversível.',
        dsBotaoPrimario: 'Cancelar',
        flExibirBotaoSecundario: true,
        dsBotaoSecundario: 'Excluir',
        onBotaoSecundarioPress: () => void efetivarRemocao(agendamento),
      }),
  };
}
