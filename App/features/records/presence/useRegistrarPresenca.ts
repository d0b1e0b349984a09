import {useState} from 'react';

import type {AulaDada, DisciplinaMomentosAbertos} from '../../../api/gateway/frequenciaTypes';
import {operations} from '../../../core/hooks/operations';
import {useHoldScreen} from '../../../core/hooks/useHoldScreen';
import {useSend} from '../../../core/hooks/useSend';
import {useTellIfAway} from '../../../core/hooks/useTellIfAway';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {isDecidido} from '../../../core/http/isDecidido';
import {lookTwice} from '../../../core/http/lookTwice';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {position} from '../../../core/platform/phone/position';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {isAula, registroDePresenca, temAsPresencas, temMarcas, temPresenca} from './presenca';
import {useProfessorService} from './useProfessorService';

const {registrar} = eventosDaTela('PresencaScreen');
const FALHA = 'Não foi possível registrar a frequência, tente novamente.';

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
  const mostrarGuardado = useWhenOnTop(recarregar);
  const [tokenPresenca, setTokenPresenca] = useState('');
  const tellIfAway = useTellIfAway();
  const avisar = (dsTitulo: string, dsMensagem: string) => {
    if (tellIfAway(dsTitulo, dsMensagem)) return;
    setMensagem({
      flExibir: true,
      dsTitulo,
      dsMensagem,
      dsBotaoPrimario: 'Ok',
      flExibirBotaoSecundario: false,
    });
  };

  /** What the service holds by now, which the university's systems may tell late. Nothing when it can't be read. */
  const foiGuardada = (aula: AulaDada, disciplina: DisciplinaMomentosAbertos) =>
    lookTwice(async () => {
      const guardada = await getAulaDada(disciplina, cdUsuario);
      return guardada.ok && isAula(guardada.data) ? temAsPresencas(aula, guardada.data) : undefined;
    });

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
    const flConferir = !answer.ok ? !isDecidido(answer) : temMarcas(aula);
    const flGuardada = flConferir ? await foiGuardada(aula, disciplina) : undefined;
    if (!isCurrent()) return;
    // The service says yes also to a moment that the teacher has just closed, and keeps nothing.
    if (!(flGuardada ?? answer.ok)) {
      const {message} = (answer.data ?? {}) as {message?: unknown};
      avisar('OCORREU UM ERRO!', typeof message === 'string' && message ? `${FALHA} ${message}` : FALHA);
      if (answer.ok) mostrarGuardado();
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
      setTokenPresenca('');
      avisar('SUCESSO!', 'Frequência registrada com sucesso.');
    } else {
      avisar('ATENÇÃO!', 'Nenhum momento foi marcado como presente.');
    }
    mostrarGuardado();
  };
  const {send, flEnviando} = useSend((aula: AulaDada, disciplina: DisciplinaMomentosAbertos) =>
    operations.join(chave, () => enviar(aula, disciplina)),
  );
  useHoldScreen(flEnviando);

  return {tokenPresenca, setTokenPresenca, send, flEnviando};
}
