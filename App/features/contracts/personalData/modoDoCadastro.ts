import {buscarRegraMapeada} from '../../login/public/regrasMapeadas';
import type {DaRegra} from '../DaRegra';

/** What the form was opened for: by the student's own wish, for an access rule, or on the way to the contract. */
export function modoDoCadastro(origem: DaRegra | undefined): 'normal' | 'regra' | 'contrato' {
  const regra = buscarRegraMapeada(origem?.regraAcessoAtiva?.regra ?? {});
  if (regra?.cdRegra === 'PRIMEIRO_ACESSO_ASSINATURA_CONTRATO') return 'contrato';
  return origem?.flOrigemRegraAcesso ? 'regra' : 'normal';
}
