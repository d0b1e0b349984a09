/*
 * Sends the marks with token and position, finds out what the service has really saved, and tells
 * the student the result. An accepted answer isn't taken as proof: the class is read again and
 * `fimDoRegistro` weighs the marks, the answer and the record. Depending on the end, the token is
 * cleared, the marks are reported as counted and the class is reloaded. Each stage after a wait
 * first checks that the session is still the one that began the sending.
 */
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
/**
 * The keys are the results of `fimDoRegistro` other than 'falhou', which is handled before the
 * lookup.
 */
const AVISOS = {
  registrado: ['SUCESSO!', 'Frequência registrada com sucesso.'],
  semMarcas: ['ATENÇÃO!', 'Marque a sua presença em pelo menos um momento.'],
  faltam: ['ATENÇÃO!', 'Há momentos abertos sem a sua presença. Marque os que faltam e registre novamente.'],
} as const;

interface Props {
  /** Of the subject on the screen. */
  chave?: string;
  hoje: Reloadable;
  aoContar: (enviada: AulaDada) => void;
}

export function useRegistrarPresenca({chave = '', hoje, aoContar}: Props) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {getAulaDada, registrarPresenca} = useProfessorService();
  const {notify} = useSharedMensagemModalProvider();
  const mostrarGuardado = useWhenOnTop(() => void hoje.fetch());
  const procurarNovaAula = useWhenOnTop(() => void hoje.refresh());
  const [tokenPresenca, setTokenPresenca] = useState('');
  const tellIfAway = useTellIfAway();
  // The message is shown once: `notify` runs only if `tellIfAway` hasn't taken it over.
  const contar = (titulo: string, texto: string) => {
    if (!tellIfAway(titulo, texto)) notify(titulo, texto);
  };

  /** Undefined if nothing could be read. */
  const lerGuardada = async (aula: AulaDada, disciplina: DisciplinaMomentosAbertos) => {
    // Keeps the last class that was read, so a failed second look doesn't discard a good first
    // one. The look is judged without `flAceitas`, so a mark that the record doesn't show yet
    // isn't taken as found.
    let guardada: AulaDada | undefined;
    await lookTwice(async () => {
      const {ok, data} = await getAulaDada(disciplina, cdUsuario);
      if (ok && isAula(data)) guardada = data;
      return guardada && temAsPresencas(aula, guardada);
    });
    return guardada;
  };

  const enviar = async (marcada: AulaMarcada, disciplina: DisciplinaMomentosAbertos) => {
    // Must come before the first wait, or a change of session while the position is being found
    // would go unnoticed.
    const isCurrent = captureSession();
    const {aula} = marcada;
    const registro = registroDePresenca({
      aluno: cdUsuario,
      aula,
      token: tokenPresenca,
      position: await position.current(),
    });
    const answer = await registrarPresenca(registro, isCurrent);
    // The answer is undefined if the session changed during the service's sign-in and nothing was
    // sent.
    if (!answer || !isCurrent()) return;
    // The record is read when a failure leaves open whether the marks were saved, or when marks
    // were accepted. A decided refusal needs no reading and ends as 'falhou', and an acceptance
    // without marks ends as 'semMarcas'.
    const flConferir = !answer.ok ? !isDecided(answer) : temMarcas(aula);
    const guardada = flConferir ? await lerGuardada(aula, disciplina) : undefined;
    // Checked again because reading the record takes time too, and the message is meant for the
    // student who registered.
    if (!isCurrent()) return;
    const fim = fimDoRegistro(marcada, answer.ok, guardada);
    if (fim === 'falhou') {
      // The body can have any shape, so the service's message is added only if it is a text with
      // content.
      const {message} = (answer.data ?? {}) as {message?: unknown};
      contar('OCORREU UM ERRO!', typeof message === 'string' && message ? `${FALHA} ${message}` : FALHA);
      // After an acceptance, the teacher has closed the moment. After a refusal, another class may have begun.
      (answer.ok ? mostrarGuardado : procurarNovaAula)();
      return;
    }

    // Anybody who read the class's token in the usage log could register for the class.
    const {token: _, ...semToken} = registro;
    void logEvent('CLICOU', {
      tipoConteudo: 'REGISTRO PRESENÇA',
      shortname: disciplina.cdShortName,
      retorno: JSON.stringify(semToken),
    });
    // After 'faltam' or 'semMarcas' the token stays in the field, since the student is asked to
    // register again.
    if (fim === 'registrado') setTokenPresenca('');
    const [titulo, texto] = AVISOS[fim];
    contar(titulo, texto);
    // Otherwise the marks would vanish until the record shows them.
    if (!guardada || temAsPresencas(aula, guardada)) aoContar(aula);
    // Comes after `aoContar`: marks that have been counted now equal `dita` and follow the new
    // reading, while the others still differ and are carried over by `levarMarcas`.
    mostrarGuardado();
  };
  // Joined under the class's key, which is what the reading in `usePresencaScreenState` waits for.
  const {send, flEnviando} = useSend((marcada: AulaMarcada, disciplina: DisciplinaMomentosAbertos) =>
    operations.join(chave, () => enviar(marcada, disciplina)),
  );
  useHoldScreen(flEnviando);

  return {tokenPresenca, setTokenPresenca, send, flEnviando};
}
