import type {InteracaoEspacoCalouro} from '../../../api/main/ensino/espacoCalouro';
import {registros} from '../../../core/http/registros';
import type {ConteudoEspacoCalouro} from './conteudos';

/** What the student did with a video. */
export interface MarcasDoVideo {
  flVisto: boolean;
  /** `null` while unanswered. */
  util: boolean | null;
  observacao: string | null;
}

export type VideoDoAluno = ConteudoEspacoCalouro & MarcasDoVideo;

/** By `cdVideo`. */
export type MarcasPorVideo = Readonly<Record<string, Partial<MarcasDoVideo> | undefined>>;

/** The videos in their order, with what the server has kept of them and, over that, what was changed since. */
export const aplicarInteracoes = (
  videos: readonly ConteudoEspacoCalouro[],
  interacoes?: readonly InteracaoEspacoCalouro[] | null,
  mudancas: MarcasPorVideo = {},
): VideoDoAluno[] =>
  videos.map(video => {
    const salva = registros(interacoes).find(
      ({cdSecao, cdVideo}) => cdSecao === video.cdSecao && cdVideo === video.cdVideo,
    );
    return {
      ...video,
      flVisto: salva?.visualizado === true,
      util: typeof salva?.gostou === 'boolean' ? salva.gostou : null,
      observacao: salva?.observacao ? String(salva.observacao) : null,
      ...mudancas[video.cdVideo],
    };
  });
