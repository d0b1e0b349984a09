import type {Regra} from '../../../api/main/acessoTypes';
import {parseStored} from '../../../core/session/parseStored';

/** As the rule gives it, which is also how it goes back. */
export type Nota = number | string;

/** The survey that a rule describes in its parameters. */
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
    // Without a tile nobody could give one.
    flNotaObrigatoria: flPedeNota && notas.length > 0,
  };
}

/** From red for 0 to green for 10. */
export function corDaNota(nota: Nota): string {
  const parte = Math.min(Math.max(Number(nota) || 0, 0), 10) / 10;
  return `rgb(${255 * (1 - parte)}, ${255 * parte}, 0)`;
}
