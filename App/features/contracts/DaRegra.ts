import type {RegraAcesso} from '@/api/main/acessoTypes';

/** Handed on from screen to screen on the way to the signed contract. */
export interface DaRegra {
  flOrigemRegraAcesso?: boolean;
  regraAcessoAtiva?: RegraAcesso;
}

/** The code that the server uses, which can differ from `cdRegra` in `RegrasAcessoMapeadas`. */
export const codigoDaRegra = (params: DaRegra | undefined): string | undefined =>
  params?.flOrigemRegraAcesso ? params.regraAcessoAtiva?.regra?.cdRegra : undefined;
