/*
 * Turns a rule's parameters into the survey to show, and a score into its color. Parameters that
 * are missing or unreadable give an empty list of scores.
 */
import type {Regra} from '@/api/main/acessoTypes';
import {parseStored} from '@/core/session/parseStored';

/** As the server has sent it, because the server expects it back in the same form. */
export type Nota = number | string;

export function lerPesquisa({nmRegra = '', parametroRegraList, parametroRegraHash}: Regra) {
  const {exibeOpcoesSimNao, urlBanner, pergunta, textoDescricao} = parametroRegraHash ?? {};
  const texto = parametroRegraList?.find(({nmParametro}) => nmParametro === 'opcoes')?.vlParametro;
  const opcoes = parametroRegraHash ? parseStored<Nota[]>(texto) : null;
  const notas = Array.isArray(opcoes) ? opcoes : [];
  // Asking isn't enough to require a score: without a tile to tap, the student could never
  // continue.
  const flPedeNota = exibeOpcoesSimNao === 'S' || parametroRegraHash?.opcoes !== undefined;
  return {
    nmRegra,
    urlBanner,
    pergunta,
    textoDescricao,
    notas,
    flSimNao: Boolean(exibeOpcoesSimNao),
    flNotaObrigatoria: flPedeNota && notas.length > 0,
  };
}

export function corDaNota(nota: Nota): string {
  // 12 counts as 10, and text that is no number as 0.
  const parte = Math.min(Math.max(Number(nota) || 0, 0), 10) / 10;
  return `rgb(${255 * (1 - parte)}, ${255 * parte}, 0)`;
}
