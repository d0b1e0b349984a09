import {useState} from 'react';

import type {PortalTurmaInscricao} from '@/api/main/lyceum/ambientacaoPresencial';
import type {Codigo} from '@/api/types';
import {ifLoaded} from '@/core/http/ifLoaded';
import {screenEvents} from '@/core/log/screenEvents';
import {captureSession} from '@/core/session/captureSession';
import {isSameId} from '@/core/texts/isSameId';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {enviarReserva} from '../enviarReserva';
import {useAmbientacaoPresencialService} from './useAmbientacaoPresencialService';

const {logEvent} = screenEvents('AmbientacaoPresencialScreen');

interface Opcoes {
  umaPorVez: <T>(acao: () => Promise<T>) => Promise<T | undefined>;
  avisar: (flSucesso: boolean, dsMensagem: string) => void;
}

/**
 * Deletes bookings of orientation classes. A booking disappears from the list at once. If the server doesn't delete
 * it, it comes back at its old place.
 */
export function useRemocaoDeAgendamento({umaPorVez, avisar}: Opcoes) {
  const {remover, buscarAgendamentos} = useAmbientacaoPresencialService();
  const {setMensagem} = useSharedMensagemModalProvider();
  const [removidos, setRemovidos] = useState<readonly Codigo[]>([]);

  const excluir = async (agendamento: PortalTurmaInscricao) => {
    const {id} = agendamento;
    const {end} = await enviarReserva({
      key: `exclusão de ambientação ${id}`,
      send: () => remover(agendamento),
      findRecords: () =>
        ifLoaded(buscarAgendamentos(), agendamentos => !agendamentos?.some(outro => isSameId(outro.id, id))),
      recordsBefore: [],
    });
    return end;
  };

  const efetivarRemocao = async (agendamento: PortalTurmaInscricao) => {
    const {id} = agendamento;
    void logEvent('REMOVEU AGENDAMENTO');
    setRemovidos(antes => [...antes, id]);
    const isCurrent = captureSession();
    const fim = id ? await excluir(agendamento) : 'falhou';
    if (!isCurrent()) return;
    if (fim !== 'enviado') setRemovidos(antes => antes.filter(outro => outro !== id));
    if (fim !== 'incerto')
      avisar(
        fim === 'enviado',
        fim === 'enviado'
          ? 'Seu agendamento foi removido com sucesso!'
          : 'Não foi possível remover o agendamento, por favor, tente novamente.',
      );
  };

  return {
    removidos,
    onDeletarPress: (agendamento: PortalTurmaInscricao) =>
      setMensagem({
        flExibir: true,
        dsTitulo: 'ATENÇÃO!',
        dsMensagem: 'Deseja realmente deletar este agendamento? Esta operação é irreversível.',
        dsBotaoPrimario: 'Cancelar',
        flExibirBotaoSecundario: true,
        dsBotaoSecundario: 'Excluir',
        onBotaoSecundarioPress: () => void umaPorVez(() => efetivarRemocao(agendamento)),
      }),
  };
}
