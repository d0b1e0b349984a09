/*
 * Reduces the student's origin to one of three modes. The contract's code wins over
 * flOrigemRegraAcesso, and no origin gives 'normal'.
 */
import {buscarRegraMapeada} from '@/features/login/public/regrasMapeadas';
import type {DaRegra} from '../DaRegra';

export function modoDoCadastro(origem: DaRegra | undefined): 'normal' | 'regra' | 'contrato' {
  const regra = buscarRegraMapeada(origem?.regraAcessoAtiva?.regra ?? {});
  if (regra?.cdRegra === 'PRIMEIRO_ACESSO_ASSINATURA_CONTRATO') return 'contrato';
  return origem?.flOrigemRegraAcesso ? 'regra' : 'normal';
}
