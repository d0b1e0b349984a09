/*
 * Joins the fixed videos with what the server has saved and what the student has changed since.
 * The result keeps the order and number of `videos`; records without a matching video are dropped.
 */
import type {InteracaoEspacoCalouro} from '@/api/main/ensino/espacoCalouro';
import {recordsOf} from '@/core/basics/recordsOf';
import type {ConteudoEspacoCalouro} from './conteudos';

export interface MarcasDoVideo {
  flVisto: boolean;
  /** Null until the student answers. */
  util: boolean | null;
  observacao: string | null;
}

export type VideoDoAluno = ConteudoEspacoCalouro & MarcasDoVideo;

/** By `cdVideo`. */
export type MarcasPorVideo = Readonly<Record<string, Partial<MarcasDoVideo> | undefined>>;

/** `mudancas` are newer than what the server has saved. */
export const aplicarInteracoes = (
  videos: readonly ConteudoEspacoCalouro[],
  interacoes?: readonly InteracaoEspacoCalouro[] | null,
  mudancas: MarcasPorVideo = {},
): VideoDoAluno[] =>
  videos.map(video => {
    // The first match wins if a video has two records. Section and video must both agree.
    const salva = recordsOf(interacoes).find(
      ({cdSecao, cdVideo}) => cdSecao === video.cdSecao && cdVideo === video.cdVideo,
    );
    // The changes are spread last and replace only the fields they contain: `{flVisto: true}`
    // keeps the saved comment, while an explicit `observacao: null` removes it.
    return {
      ...video,
      flVisto: salva?.visualizado === true,
      util: typeof salva?.gostou === 'boolean' ? salva.gostou : null,
      observacao: salva?.observacao ? String(salva.observacao) : null,
      ...mudancas[video.cdVideo],
    };
  });
