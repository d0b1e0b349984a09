import {useState} from 'react';

import type {PortalTurmaInscricao} from '../../../api/main/lyceum/ambientacaoPresencial';
import type {Codigo} from '../../../api/types';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {naSessao} from '../../../core/session/naSessao';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {motivoDaRecusa} from '../recusa';
import {useAmbientacaoPresencialService} from './useAmbientacaoPresencialService';

const {registrar} = eventosDaTela('AmbientacaoPresencialScreen');

/** Deletes bookings. One leaves the list at once, and is back in its place when the server keeps it. */
export function useRemocaoDeAgendamento(avisar: (flSucesso: boolean, dsMensagem: string) => void) {
  const {remover, buscarAgendamentos} = useAmbientacaoPresencialService();
  const {setMensagem} = useSharedMensagemModalProvider();
  const [removidos, setRemovidos] = useState<readonly Codigo[]>([]);

  /** Tells whether the booking is gone; it may be although the answer got lost. */
  const excluir = async (agendamento: PortalTurmaInscricao) => {
    if (!agendamento.id) return false;
    if (motivoDaRecusa(await remover(agendamento)) === undefined) return true;
    const restantes = await buscarAgendamentos();
    return restantes.ok && !restantes.data?.some(({id}) => mesmoCodigo(id, agendamento.id));
  };

  const efetivarRemocao = async (agendamento: PortalTurmaInscricao) => {
    const {id} = agendamento;
    void registrar('REMOVEU AGENDAMENTO');
    setRemovidos(antes => [...antes, id]);
    const isCurrent = naSessao();
    const flRemovido = await excluir(agendamento);
    if (!isCurrent()) return;
    if (!flRemovido) setRemovidos(antes => antes.filter(outro => outro !== id));
    avisar(
      flRemovido,
      flRemovido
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
        onBotaoSecundarioPress: () => void efetivarRemocao(agendamento),
      }),
  };
}
