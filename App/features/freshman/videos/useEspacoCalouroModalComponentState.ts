/*
 * Holds the state of the open window: the comment being typed and the outcome of sending it. The
 * answer buttons save at once through `onAvaliar`, while the comment goes through `send`, whose
 * result decides between thanks and an error. It also starts the timer that marks the video as
 * seen.
 */
import {useState} from 'react';

import type {InteracoesEspacoCalouro} from '@/api/main/ensino/espacoCalouro';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import type {Load} from '@/core/hooks/useLoad';
import {useSend} from '@/core/hooks/useSend';
import {espacoCalouroLog} from '../space/espacoCalouroLog';
import type {VideoDoAluno} from './aplicarInteracoes';
import {useMarcarAposAssistir} from './useMarcarAposAssistir';

export const NAO_ENVIADA = 'Não foi possível enviar sua opinião. Tente novamente.';

export interface EspacoCalouroModalProps {
  video: VideoDoAluno;
  interacoes: Load<InteracoesEspacoCalouro>;
  onAlterarVisto: (flVisto: boolean) => void;
  /** Gives true if the server has saved the answer. */
  onAvaliar: (util: boolean, comentario?: string) => Promise<boolean>;
  onFechar: () => void;
}

export function useEspacoCalouroModalComponentState({
  video,
  interacoes,
  onAlterarVisto,
  onAvaliar,
}: EspacoCalouroModalProps) {
  // Undefined at first, because the saved comment may load only after the video has opened.
  const [digitado, setDigitado] = useState<string>();
  const [envio, setEnvio] = useState<'enviado' | 'falhou'>();
  // Typed text comes before the saved comment. `??` lets an emptied field stay empty, where `||`
  // would bring the saved comment back.
  const comentario = digitado ?? video.observacao ?? '';
  const {send, flEnviando} = useSend(() => {
    setEnvio(undefined);
    espacoCalouroLog.comentouVideo(video);
    return onAvaliar(false, comentario);
  });
  const tellIfAway = useHoldScreen(flEnviando);
  useMarcarAposAssistir(video.flVisto, () => onAlterarVisto(true));

  return {
    // Without the saved answers, a new one would overwrite an earlier comment that the student can't see.
    flSemRespostas: interacoes.hasFailed && !interacoes.data,
    comentario,
    setComentario: setDigitado,
    flEnviando,
    flObrigado: envio === 'enviado',
    hasFailed: envio === 'falhou',
    onUtilPress: (util: boolean) => {
      // The empty text, unlike undefined, hides the saved comment, so a later "Não" starts with an
      // empty field.
      if (util) setDigitado('');
      if (envio === 'falhou') setEnvio(undefined);
      // A "Não" sends the current comment along, since an answer without one would save null over
      // it.
      void onAvaliar(util, util ? undefined : comentario);
      espacoCalouroLog.respondeuUtil(video, util);
    },
    onEnviarComentario: async () => {
      const flSalvo = await send();
      if (flSalvo === false) tellIfAway(video.titulo, NAO_ENVIADA);
      // An undefined result leaves the state as it is; only true and false count as an outcome.
      if (flSalvo !== undefined) setEnvio(flSalvo ? 'enviado' : 'falhou');
    },
  };
}
