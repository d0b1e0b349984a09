import {buscarRegraMapeada} from '@/features/login/public/regrasMapeadas';
import type {DaRegra} from '../DaRegra';

/**
 * Why the form was opened: by the student ("normal"), because of an access rule, which is something that the student
 * must do before using the app ("regra"), or on the way to signing the contract ("contrato").
 */
export function modoDoCadastro(origem: DaRegra | undefined): 'normal' | 'regra' | 'contrato' {
  const regra = buscarRegraMapeada(origem?.regraAcessoAtiva?.regra ?? {});
  if (regra?.cdRegra === 'PRIMEIRO_ACESSO_ASSINATURA_CONTRATO') return 'contrato';
  return origem?.flOrigemRegraAcesso ? 'regra' : 'normal';
}
