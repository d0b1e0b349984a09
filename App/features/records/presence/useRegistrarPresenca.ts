import {useLayoutEffect, useRef, useState} from 'react';

import type {AulaDada, DisciplinaMomentosAbertos} from '../../../api/gateway/frequenciaTypes';
import {operations} from '../../../core/hooks/operations';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {position} from '../../../core/platform/phone/position';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {registroDePresenca, temAsPresencas, temPresenca} from './presenca';
import {useProfessorService} from './useProfessorService';

const {registrar} = eventosDaTela('PresencaScreen');
const FALHA = 'Não foi possível registrar a frequência, tente novamente.';

const isRecusa = (status = 0) => status >= 400 && status < 500;

interface Props {
  /** Of the class shown now. */
  chave?: string;
  recarregar: () => void;
}

/** Sends what stood on the screen at the press, with the phone's position where there is one. */
export function useRegistrarPresenca({chave = '', recarregar}: Props) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {getAulaDada, registrarPresenca} = useProfessorService();
  const {setMensagem} = useSharedMensagemModalProvider();
  const isOnTop = useOnTop();
  const mostrarGuardado = useWhenOnTop(recarregar);
  const [tokenPresenca, setTokenPresenca] = useState('');
  const chaveAtual = useRef(chave);
  useLayoutEffect(() => {
    chaveAtual.current = chave;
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

  /** The line may have broken after the service had accepted: then the class has the presences. */
  const foiGuardada = async (aula: AulaDada, disciplina: DisciplinaMomentosAbertos) => {
    const guardada = await getAulaDada(disciplina, cdUsuario);
    return guardada.ok && temAsPresencas(aula, guardada.data);
  };

  const enviar = async (aula: AulaDada, disciplina: DisciplinaMomentosAbertos) => {
    const isCurrent = naSessao();
    const registro = registroDePresenca({
      aluno: cdUsuario,
      aula,
      token: tokenPresenca,
      position: await position.current(),
    });
    const answer = await registrarPresenca(registro, isCurrent);
    if (!answer || !isCurrent()) return;
    const flAceito = answer.ok || (!isRecusa(answer.status) && (await foiGuardada(aula, disciplina)));
    if (!isCurrent()) return;
    if (!flAceito) {
      const {message} = (answer.data ?? {}) as {message?: unknown};
      avisar('OCORREU UM ERRO!', typeof message === 'string' && message ? `${FALHA} ${message}` : FALHA);
      // Whoever comes back later has read no message: marks that nobody has must not stand there.
      if (!isOnTop()) mostrarGuardado();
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
      if (chaveAtual.current === chave) setTokenPresenca('');
      avisar('SUCESSO!', 'Frequência registrada com sucesso.');
    } else {
      avisar('ATENÇÃO!', 'Nenhum momento foi marcado como presente.');
    }
    mostrarGuardado();
  };
  const {send, flEnviando} = useSend((aula: AulaDada, disciplina: DisciplinaMomentosAbertos) =>
    operations.join(chave, () => enviar(aula, disciplina)),
  );

  return {tokenPresenca, setTokenPresenca, send, flEnviando};
}
