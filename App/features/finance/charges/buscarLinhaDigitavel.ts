import {usaRotasLormi} from '../../../api/kestraboni/rotasLormi';
import type {LoadAnswer} from '../../../core/hooks/settle';
import type {useFinanceiroService} from '../public/useFinanceiroService';
import type {CobrancaComStatus} from './cobranca';

/** One of the three back ends; each has names of its own. */
interface Resposta {
  ipte?: string | null;
  line?: string | null;
  Linha_Digitavel?: string | null;
  mensagemDetalhada?: string | null;
  Mensagem?: string | null;
}

/** A slip that the bank doesn't know yet has no line, only a text that says so. */
export function lerLinha({ok, data}: {ok: boolean; data?: unknown}): LoadAnswer<string> {
  const resposta: Resposta = (typeof data === 'object' && data) || {};
  const linha = resposta.ipte || resposta.line || resposta.Linha_Digitavel;
  if (ok && linha && !linha.toLowerCase().includes('não registrado')) return {ok: true, data: linha};
  return {ok: false, dsFalha: resposta.mensagemDetalhada || resposta.Mensagem || undefined};
}

/** The line by which a slip is paid, from whichever back end has the slip. */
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
