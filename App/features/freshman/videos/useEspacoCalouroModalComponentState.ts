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
  /**
   * What the server has saved about this student and the videos: which were watched, which were useful, and the
   * comments.
   */
  interacoes: Load<InteracoesEspacoCalouro>;
  onAlterarVisto: (flVisto: boolean) => void;
  /** Resolves with true if the server has saved the answer. */
  onAvaliar: (util: boolean, comentario?: string) => Promise<boolean>;
  onFechar: () => void;
}

/** The student's opinion of the open video. It begins with the saved opinion each time a video is opened. */
export function useEspacoCalouroModalComponentState({
  video,
  interacoes,
  onAlterarVisto,
  onAvaliar,
}: EspacoCalouroModalProps) {
  // Undefined until the student types. Until then the field shows the saved comment, even if the comment is loaded
  // only after the video has opened.
  const [digitado, setDigitado] = useState<string>();
  const [envio, setEnvio] = useState<'enviado' | 'falhou'>();
  const comentario = digitado ?? video.observacao ?? '';
  const {send, flEnviando} = useSend(() => {
    setEnvio(undefined);
    espacoCalouroLog.comentouVideo(video);
    return onAvaliar(false, comentario);
  });
  const tellIfAway = useHoldScreen(flEnviando);
  useMarcarAposAssistir(video.flVisto, () => onAlterarVisto(true));

  return {
    // True if the saved answers couldn't be loaded. The student can't answer then, because a new answer would
    // overwrite an earlier comment that they can't see.
    flSemRespostas: interacoes.hasFailed && !interacoes.data,
    comentario,
    setComentario: setDigitado,
    flEnviando,
    flObrigado: envio === 'enviado',
    hasFailed: envio === 'falhou',
    onUtilPress: (util: boolean) => {
      if (util) setDigitado('');
      if (envio === 'falhou') setEnvio(undefined);
      void onAvaliar(util, util ? undefined : comentario);
      espacoCalouroLog.respondeuUtil(video, util);
    },
    onEnviarComentario: async () => {
      const flSalvo = await send();
      if (flSalvo === false) tellIfAway(video.titulo, NAO_ENVIADA);
      if (flSalvo !== undefined) setEnvio(flSalvo ? 'enviado' : 'falhou');
    },
  };
}
