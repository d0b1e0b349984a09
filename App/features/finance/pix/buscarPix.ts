import {usaRotasLormi} from '@/api/kestraboni/rotasLormi';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {LoadAnswer} from '@/core/basics/settle';
import {lerValor} from '../charges/cobranca';
import type {useFinanceiroService} from '../public/useFinanceiroService';

export interface DadosPix {
  qrCode: string;
  valorTotal?: number;
}

/** Builds the result of loading a Pix code. An answer without a code counts as a failure. */
const comCodigo = (qrCode: unknown, valor?: unknown): LoadAnswer<DadosPix> =>
  typeof qrCode === 'string' && qrCode
    ? {ok: true, data: {qrCode, valorTotal: lerValor(valor)}}
    : {ok: false};

/**
 * Requests the Pix code from the server that manages the charge: that of the university, or that of its sister
 * institution Kestraboni. A charge that has a slip number (`boleto`) but no charge number (`cobranca`) is one for an
 * early payment. Only Kestraboni knows these charges.
 */
export async function buscarPix(
  service: ReturnType<typeof useFinanceiroService>,
  item: Cobranca,
  codAluno: string,
): Promise<LoadAnswer<DadosPix>> {
  const {boleto, cobranca, resp, valorMultaJuros, pessoaResp} = item;
  if (boleto && (!cobranca || (await usaRotasLormi()))) {
    const {ok, data} = await service.buscarFinanceiroPixKestraboni(boleto);
    return ok ? comCodigo(data?.qrCode, data?.valuePaid) : {ok: false};
  }
  const totais = await service.calculaValoresTotaisPagamento([
    {cobranca, codAluno, codResponsavelFinanceiro: resp, valorDiferenca: valorMultaJuros},
  ]);
  const valorTotal = totais.ok ? totais.data?.calculoValores?.valorFinalAcordo : undefined;
  const {ok, data} = await service.gerarPix({
    candidato: null,
    concurso: null,
    codPessoaLogada: pessoaResp,
    listaDeCobrancas: [cobranca],
    valorTotal,
  });
  return ok ? comCodigo(data?.payload, valorTotal) : {ok: false};
}
