/*
 * Gets the code for a Pix payment of one charge, from one of two back ends. Kestraboni answers to
 * a slip number alone; the other way first has the total calculated and then generates a Pix for
 * that total.
 */
import {usaRotasLormi} from '@/api/kestraboni/rotasLormi';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {LoadAnswer} from '@/core/basics/settle';
import {lerValor} from '../charges/cobranca';
import type {useFinanceiroService} from '../public/useFinanceiroService';

export interface DadosPix {
  qrCode: string;
  valorTotal?: number;
}

/**
 * An answer without a non-empty string as its code counts as a failure, even if the request
 * succeeded.
 */
const comCodigo = (qrCode: unknown, valor?: unknown): LoadAnswer<DadosPix> =>
  typeof qrCode === 'string' && qrCode
    ? {ok: true, data: {qrCode, valorTotal: lerValor(valor)}}
    : {ok: false};

/** A charge with a slip number but no charge number is for an early payment. Only Kestraboni knows it. */
export async function buscarPix(
  service: ReturnType<typeof useFinanceiroService>,
  item: Cobranca,
  codAluno: string,
): Promise<LoadAnswer<DadosPix>> {
  const {boleto, cobranca, resp, valorMultaJuros, pessoaResp} = item;
  // With a slip but no charge number, `usaRotasLormi` is not even called. With both, its answer
  // decides.
  if (boleto && (!cobranca || (await usaRotasLormi()))) {
    const {ok, data} = await service.buscarFinanceiroPixKestraboni(boleto);
    return ok ? comCodigo(data?.qrCode, data?.valuePaid) : {ok: false};
  }
  const totais = await service.calculaValoresTotaisPagamento([
    {cobranca, codAluno, codResponsavelFinanceiro: resp, valorDiferenca: valorMultaJuros},
  ]);
  // A failed calculation does not end the attempt: the Pix is then requested without a total.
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
