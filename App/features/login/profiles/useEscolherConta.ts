/*
 * Opens the account that the student picked. It first clears what belongs to the previous account,
 * then logs in again with the password of the current session. If that fails, the reason goes to
 * the crash report, the usage log and a message to the student.
 */
import {useState} from 'react';

import type {PerfilUsuario} from '@/api/main/acessoTypes';
import {useSend} from '@/core/hooks/useSend';
import {screenEvents} from '@/core/log/screenEvents';
import {setFlExibirMenu} from '@/core/navigation/menuVisibility';
import {crashes} from '@/core/platform/services/crashes';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {estadoPlayerInicial} from '@/features/player/public/EstadoPlayerAula';
import {useAcessoAoPlayer} from '@/features/player/public/WrapperAssistirAulaContext';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {useLoginService} from '../chain/useLoginService';

const {logEvent} = screenEvents('SelecaoPerfilScreen');
const FALHA = 'Falha ao efetuar o login, por favor, tente novamente';

export function useEscolherConta() {
  const {password, setFlagsControleServico} = useGlobalContextService();
  const {realizarLogin} = useLoginService();
  const {notify} = useSharedMensagemModalProvider();
  const {setEstadoPlayer} = useAcessoAoPlayer();
  // Stays true after a failed login too, since the state of the previous account has been cleared
  // by then and going back to it is no longer possible.
  const [flEscolheu, setFlEscolheu] = useState(false);

  const {send, flEnviando} = useSend(async ({cdUsuario}: PerfilUsuario) => {
    // Without a user code there is nothing to log in with, so the press ends before anything is
    // cleared.
    if (!cdUsuario) return;
    // The screens below belong to the previous account, so neither back button nor menu may open them.
    setFlEscolheu(true);
    setFlExibirMenu(false);
    setFlagsControleServico(null);
    setEstadoPlayer(estadoPlayerInicial);
    try {
      // The code may arrive as a number, and `String` turns 4334566 into '4334566'.
      await realizarLogin(String(cdUsuario), password ?? '', true);
    } catch (error) {
      // An error with an empty message falls back to `FALHA`, as does a thrown value that is no
      // `Error`.
      const mensagem = (error instanceof Error && error.message) || FALHA;
      crashes.error(new Error(mensagem));
      void logEvent('ERRO', {tipoConteudo: 'LOGIN', conteudo: cdUsuario, retorno: mensagem});
      notify('FALHA NO LOGIN!', mensagem);
    }
  });

  return {escolher: send, flEntrando: flEnviando, flEscolheu};
}
