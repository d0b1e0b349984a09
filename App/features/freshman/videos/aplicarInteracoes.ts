import type {InteracaoEspacoCalouro} from '@/api/main/ensino/espacoCalouro';
import {recordsOf} from '@/core/basics/recordsOf';
import type {ConteudoEspacoCalouro} from './conteudos';

/** What the student did with a video. */
export interface MarcasDoVideo {
  flVisto: boolean;
  /** Whether the student found the video useful; `null` until the student answers. */
  util: boolean | null;
  observacao: string | null;
}

export type VideoDoAluno = ConteudoEspacoCalouro & MarcasDoVideo;

/** What the student did with each video, by the video's `cdVideo`. */
export type MarcasPorVideo = Readonly<Record<string, Partial<MarcasDoVideo> | undefined>>;

/**
 * Adds to each video what the student did with it, as saved on the server. `mudancas` holds newer changes, which are
 * used instead of the saved data.
 */
export const aplicarInteracoes = (
  videos: readonly ConteudoEspacoCalouro[],
  interacoes?: readonly InteracaoEspacoCalouro[] | null,
  mudancas: MarcasPorVideo = {},
): VideoDoAluno[] =>
  videos.map(video => {
    const salva = recordsOf(interacoes).find(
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
