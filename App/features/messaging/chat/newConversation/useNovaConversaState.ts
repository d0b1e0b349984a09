/*
 * Keeps the state behind the form of a new conversation and sends it. The choices are React state,
 * while the typed texts sit in a ref, so storing a letter doesn't render the form again. A choice
 * clears those after it, empties the texts and raises `nrEscolhas`. The button's handler builds
 * the request with `montarNovaConversa` and sends it through both drafts to `iniciarConversa`;
 * success leads to the list of conversations.
 */
import {useRef, useState} from 'react';

import type {CentralAnexo} from '@/api/main/anexosTypes';
import type {NovaConversaMediador} from '@/api/main/atendimentoTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {screenEvents} from '@/core/log/screenEvents';
import {replace} from '@/core/navigation/navigate';
import {readParametros} from '@/shared/access/readParametros';
import {useSubmissionDraft} from '@/shared/fields/useSubmissionDraft';
import type {ArquivosAnexados} from '../../useArquivosAnexados';
import {useAnexo} from '../useAnexo';
import {iniciarConversa} from './iniciarConversa';
import {useUltimaEscolha} from './useCombo';
import {type Escolhas, escolher, montarNovaConversa, SEM_TEXTOS, type TextosDaConversa} from './novaConversa';

const {logEvent} = screenEvents('MensageriaScreen');

/** Each of the two screens with this form has its own texts for these warnings. */
export type AvisoNovaConversa = 'semMensagem' | 'falhaAoIniciar' | 'falhaNoUpload';

export function useNovaConversaState(avisar: (aviso: AvisoNovaConversa) => void) {
  const {data: parametros} = useLoad(readParametros);
  // An upload runs in the background and can fail while another screen is open, so its warning
  // goes through `useWhenOnTop`.
  const avisarNaTela = useWhenOnTop(avisar);
  const [escolhas, setEscolhas] = useState<Escolhas>({});
  const [nrEscolhas, setNrEscolhas] = useState(0);
  // Replaced by a new object at each change and never altered in place, because it starts as the
  // shared `SEM_TEXTOS`.
  const textos = useRef(SEM_TEXTOS);

  // Until a category is chosen the form hides the file, and a mediator tapped by mistake would replace it unseen.
  const idMediador = useUltimaEscolha(escolhas.categoria && escolhas.mediador?.id) ?? '';
  // The drafts of message and file go by the mediator's id, so a text begun for one isn't offered
  // for another.
  const digitada = useSubmissionDraft('conversaDigitada', idMediador);
  const anexada = useSubmissionDraft<ArquivosAnexados<CentralAnexo>>('anexoDaConversa', idMediador);
  const {anexoDaMensagem, campoAnexo, flEnviandoAnexo} = useAnexo(
    () => avisarNaTela('falhaNoUpload'),
    anexada.draft,
  );
  const {send, flEnviando} = useSendAndTell({
    // The sends are nested, so both drafts follow the outcome of the same request. The plain
    // message goes along because `nova` holds it only as escaped HTML.
    send: (nova: NovaConversaMediador) =>
      digitada.send(() => anexada.send(() => iniciarConversa(nova, textos.current.mensagem))),
    ifSent() {
      void logEvent('NOVA CONVERSA', {itemTela: 'INICIOU CONVERSA'});
      return {messageIfAway: ['Conversa iniciada'], next: () => replace('MensageriaListagemScreen')};
    },
    ifFailed: {
      message: ['Atenção', 'Ocorreu um erro ao iniciar a conversa.'],
      show: () => avisar('falhaAoIniciar'),
    },
  });

  async function onIniciarConversaPress() {
    const {mediador, categoria} = escolhas;
    // The button appears only with a category, and `escolher` clears the category together with
    // its mediator. This check also narrows both types for the call below.
    if (!mediador || !categoria) return;
    // Read from the ref at the moment of the press, so it includes letters typed since the last
    // render.
    if (!textos.current.mensagem) {
      avisar('semMensagem');
      return;
    }
    await send(montarNovaConversa(mediador, categoria, textos.current, anexoDaMensagem));
  }

  return {
    parametros,
    escolhas,
    /** Part of the text fields' `key`, so that they start anew with each choice. */
    nrEscolhas,
    campoAnexo,
    flEnviandoAnexo,
    flEnviando: flEnviando || digitada.flEnviando,
    rascunho: digitada.draft,
    // The first call fixes the field and the second brings the value, undefined to clear it. Both
    // setters work from the previous state, so two choices before one render both count. The texts
    // are emptied in the same step because the raised `nrEscolhas` remounts their fields.
    onEscolha:
      <Campo extends keyof Escolhas>(campo: Campo) =>
      (valor?: Escolhas[Campo]) => {
        setEscolhas(antes => escolher(antes, campo, valor));
        setNrEscolhas(quantidade => quantidade + 1);
        textos.current = SEM_TEXTOS;
      },
    onTextoChange: (campo: keyof TextosDaConversa) => (texto: string) => {
      textos.current = {...textos.current, [campo]: texto};
    },
    onIniciarConversaPress,
  };
}
