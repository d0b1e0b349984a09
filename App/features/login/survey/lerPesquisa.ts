import type {Regra} from '@/api/main/acessoTypes';
import {parseStored} from '@/core/session/parseStored';

/**
 * A score that the student can choose in the survey, exactly as the server has sent it. The server expects it back in
 * the same form.
 */
export type Nota = number | string;

/** Reads the survey from the access rule that asks the student to answer it before using the app. */
export function lerPesquisa({nmRegra = '', parametroRegraList, parametroRegraHash}: Regra) {
  const {exibeOpcoesSimNao, urlBanner, pergunta, textoDescricao} = parametroRegraHash ?? {};
  const texto = parametroRegraList?.find(({nmParametro}) => nmParametro === 'opcoes')?.vlParametro;
  const opcoes = parametroRegraHash ? parseStored<Nota[]>(texto) : null;
  const notas = Array.isArray(opcoes) ? opcoes : [];
  const flPedeNota = exibeOpcoesSimNao === 'S' || parametroRegraHash?.opcoes !== undefined;
  return {
    nmRegra,
    urlBanner,
    pergunta,
    textoDescricao,
    notas,
    flSimNao: Boolean(exibeOpcoesSimNao),
    // The student only has to give a score if there are scores to choose from.
    flNotaObrigatoria: flPedeNota && notas.length > 0,
  };
}

/** The colour of a score, from red for 0 to green for 10. */
export function corDaNota(nota: Nota): string {
  const parte = Math.min(Math.max(Number(nota) || 0, 0), 10) / 10;
  return `rgb(${255 * (1 - parte)}, ${255 * parte}, 0)`;
}
