import {usaRotasLormi} from '@/api/kestraboni/rotasLormi';
import type {LoadAnswer} from '@/core/basics/settle';
import type {useFinanceiroService} from '../public/useFinanceiroService';
import type {CobrancaComStatus} from './cobranca';

/** Each of the three servers has its own name for the line. */
interface Resposta {
  ipte?: string | null;
  line?: string | null;
  Linha_Digitavel?: string | null;
  mensagemDetalhada?: string | null;
  Mensagem?: string | null;
}

/** If the bank hasn't registered the slip yet, the line only says so, which counts as a failure. */
export function lerLinha({ok, data}: {ok: boolean; data?: unknown}): LoadAnswer<string> {
  const resposta: Resposta = (typeof data === 'object' && data) || {};
  const linha = resposta.ipte || resposta.line || resposta.Linha_Digitavel;
  if (ok && linha && !linha.toLowerCase().includes('não registrado')) return {ok: true, data: linha};
  return {ok: false, failureText: resposta.mensagemDetalhada || resposta.Mensagem || undefined};
}

export async function buscarLinhaDigitavel(
  service: ReturnType<typeof useFinanceiroService>,
  {boleto, pessoaResp}: CobrancaComStatus,
  flAntigoLyceum: boolean,
): Promise<LoadAnswer<string>> {
  if (!boleto) return {ok: false};
  if (await usaRotasLormi()) return lerLinha(await service.buscarLinhaDigitavelKestraboni(boleto));
  if (!pessoaResp && !flAntigoLyceum) return {ok: false};
  return lerLinha(
    await service.buscarLinhaDigitavel({cdBoleto: boleto, cdPessoa: pessoaResp}, flAntigoLyceum),
  );
}
