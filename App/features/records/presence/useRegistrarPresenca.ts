import {useState} from 'react';

import type {AulaDada, DisciplinaMomentosAbertos} from '@/api/gateway/frequenciaTypes';
import {operations} from '@/core/hooks/operations';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import type {Reloadable} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {useTellIfAway} from '@/core/hooks/useTellIfAway';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {isDecided} from '@/core/http/isDecided';
import {lookTwice} from '@/core/http/lookTwice';
import {screenEvents} from '@/core/log/screenEvents';
import {position} from '@/core/platform/phone/position';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {type AulaMarcada, fimDoRegistro} from './aulaMarcada';
import {isAula, registroDePresenca, temAsPresencas, temMarcas} from './presenca';
import {useProfessorService} from './useProfessorService';

const {logEvent} = screenEvents('PresencaScreen');
const FALHA = 'Não foi possível registrar a frequência, tente novamente.';
const AVISOS = {
  registrado: ['SUCESSO!', 'Frequência registrada com sucesso.'],
  semMarcas: ['ATENÇÃO!', 'Marque a sua presença em pelo menos um momento.'],
  faltam: ['ATENÇÃO!', 'Há momentos abertos sem a sua presença. Marque os que faltam e registre novamente.'],
} as const;

interface Props {
  /** Identifies the class that is shown at the moment. */
  chave?: string;
  hoje: Reloadable;
  /** Called when the student has been told the result of the registration. */
  aoContar: (enviada: AulaDada) => void;
}

/**
 * Registers the student as present in the parts of the class (`momentos`) that they have marked on the screen. The
 * request contains the phone's position if it is known.
 */
export function useRegistrarPresenca({chave = '', hoje, aoContar}: Props) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {getAulaDada, registrarPresenca} = useProfessorService();
  const {notify} = useSharedMensagemModalProvider();
  const mostrarGuardado = useWhenOnTop(() => void hoje.fetch());
  const procurarNovaAula = useWhenOnTop(() => void hoje.refresh());
  const [tokenPresenca, setTokenPresenca] = useState('');
  const tellIfAway = useTellIfAway();
  const contar = (titulo: string, texto: string) => {
    if (!tellIfAway(titulo, texto)) notify(titulo, texto);
  };

  /**
   * Reads what the attendance service has saved. If the presence isn't there yet, reads again two seconds later,
   * because the university's systems may need a moment to show a change. Gives undefined if nothing could be read.
   */
  const lerGuardada = async (aula: AulaDada, disciplina: DisciplinaMomentosAbertos) => {
    let guardada: AulaDada | undefined;
    await lookTwice(async () => {
      const {ok, data} = await getAulaDada(disciplina, cdUsuario);
      if (ok && isAula(data)) guardada = data;
      return guardada && temAsPresencas(aula, guardada);
    });
    return guardada;
  };

  const enviar = async (marcada: AulaMarcada, disciplina: DisciplinaMomentosAbertos) => {
    const isCurrent = captureSession();
    const {aula} = marcada;
    const registro = registroDePresenca({
      aluno: cdUsuario,
      aula,
      token: tokenPresenca,
      position: await position.current(),
    });
    const answer = await registrarPresenca(registro, isCurrent);
    if (!answer || !isCurrent()) return;
    const flConferir = !answer.ok ? !isDecided(answer) : temMarcas(aula);
    const guardada = flConferir ? await lerGuardada(aula, disciplina) : undefined;
    if (!isCurrent()) return;
    const fim = fimDoRegistro(marcada, answer.ok, guardada);
    if (fim === 'falhou') {
      const {message} = (answer.data ?? {}) as {message?: unknown};
      contar('OCORREU UM ERRO!', typeof message === 'string' && message ? `${FALHA} ${message}` : FALHA);
      // The attendance service may have accepted the request without saving the student's marks. The screen then
      // loads what is saved. If the service has refused the request, another class may have begun since the screen
      // was opened. The screen then loads the current class in the background.
      (answer.ok ? mostrarGuardado : procurarNovaAula)();
      return;
    }

    // The token doesn't go into the usage log, because anybody who reads it there could register for the class.
    const {token: _, ...semToken} = registro;
    void logEvent('CLICOU', {
      tipoConteudo: 'REGISTRO PRESENÇA',
      shortname: disciplina.cdShortName,
      retorno: JSON.stringify(semToken),
    });
    if (fim === 'registrado') setTokenPresenca('');
    const [titulo, texto] = AVISOS[fim];
    contar(titulo, texto);
    aoContar(aula);
    mostrarGuardado();
  };
  const {send, flEnviando} = useSend((marcada: AulaMarcada, disciplina: DisciplinaMomentosAbertos) =>
    operations.join(chave, () => enviar(marcada, disciplina)),
  );
  useHoldScreen(flEnviando);

  return {tokenPresenca, setTokenPresenca, send, flEnviando};
}
