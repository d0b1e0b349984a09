import {useRef, useLayoutEffect, useState} from 'react';

import type {AulaDada, DisciplinaMomentosAbertos} from '../../../api/gateway/frequenciaTypes';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {position} from '../../../core/platform/phone/position';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {registroDePresenca, temPresenca} from './presenca';
import {useProfessorService} from './useProfessorService';

const {registrar} = eventosDaTela('PresencaScreen');
const FALHA = 'Não foi possível registrar a frequência, tente novamente.';

interface Props {
  /** Of the subject chosen now. */
  chave?: string;
  recarregar: () => void;
}

/** Sends what stood on the screen at the press, with the phone's position where there is one. */
export function useRegistrarPresenca({chave, recarregar}: Props) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {registrarPresenca} = useProfessorService();
  const {setMensagem} = useSharedMensagemModalProvider();
  const isOnTop = useOnTop();
  const [tokenPresenca, setTokenPresenca] = useState('');
  const atual = useRef({chave, recarregar});
  useLayoutEffect(() => {
    atual.current = {chave, recarregar};
  });

  const avisar = (dsTitulo: string, dsMensagem: string) => {
    if (isOnTop())
      setMensagem({
        flExibir: true,
        dsTitulo,
        dsMensagem,
        dsBotaoPrimario: 'Ok',
        flExibirBotaoSecundario: false,
      });
  };

  const {send, flEnviando} = useSend(async (aula: AulaDada, disciplina: DisciplinaMomentosAbertos) => {
    const isCurrent = naSessao();
    const registro = registroDePresenca({
      aluno: cdUsuario,
      aula,
      token: tokenPresenca,
      position: await position.current(),
    });
    const answer = await registrarPresenca(registro, isCurrent);
    if (!answer || !isCurrent()) return;
    if (!answer.ok) {
      const {message} = (answer.data ?? {}) as {message?: unknown};
      avisar('OCORREU UM ERRO!', typeof message === 'string' && message ? `${FALHA} ${message}` : FALHA);
      return;
    }

    // The class token opens the register to anybody who reads it.
    const {token: _, ...semToken} = registro;
    void registrar('CLICOU', {
      tipoConteudo: 'REGISTRO PRESENÇA',
      shortname: disciplina.cdShortName,
      retorno: JSON.stringify(semToken),
    });
    if (temPresenca(registro)) {
      if (atual.current.chave === chave) setTokenPresenca('');
      avisar('SUCESSO!', 'Frequência registrada com sucesso.');
    } else {
      avisar('ATENÇÃO!', 'Nenhum momento foi marcado como presente.');
    }
    atual.current.recarregar();
  });

  return {tokenPresenca, setTokenPresenca, send, flEnviando};
}
