/*
 * Turns the prices and scholarship of a course into the texts shown to the applicant. Amounts come
 * as numbers, text or nothing, and pass through `numeroDe` before they are compared or formatted.
 * Without a currency code, no amount is shown.
 */
import type {OfertaCursoPolo, PrecoCursoPolo} from '@/api/gateway/captacaoTypes';
import {formatCurrency, readAmount} from '@/core/texts/formatCurrency';
import {percentage} from '@/core/texts/percentage';

export const SEM_VALORES = 'Erro ao carregar valores';

type Valor = number | string | null | undefined;

/**
 * Gives undefined for null, an empty string, NaN and infinity, so callers have one case for "no
 * amount".
 */
function numeroDe(valor: Valor): number | undefined {
  const numero = typeof valor === 'string' && valor ? readAmount(valor) : valor;
  return typeof numero === 'number' && Number.isFinite(numero) ? numero : undefined;
}

function emDinheiro({cdMoeda}: PrecoCursoPolo, valor: Valor): string | undefined {
  const numero = numeroDe(valor);
  return numero === undefined ? undefined : `${cdMoeda} ${formatCurrency(numero, false)}`;
}

export function primeiraMensalidade(preco: PrecoCursoPolo | undefined): string {
  if (!preco?.cdMoeda) return SEM_VALORES;
  const valor = preco.vlPrimeira ?? 0;
  // A missing first instalment was set to 0 above and is free. Text that can't be read counts as 1
  // here, so it isn't called free and ends as `SEM_VALORES`.
  if ((numeroDe(valor) ?? 1) <= 0) return 'Gratuita';
  return emDinheiro(preco, valor) ?? SEM_VALORES;
}

export function demaisMensalidades(
  preco: PrecoCursoPolo | undefined,
): {de?: string; por: string} | undefined {
  if (!preco?.cdMoeda) return undefined;
  const de = emDinheiro(preco, preco.vlDemaisBruto);
  const por = emDinheiro(preco, preco.vlDemais);
  return por ? {de, por} : undefined;
}

export const isComDesconto = (preco: PrecoCursoPolo | undefined): boolean =>
  (numeroDe(preco?.vlDemaisBruto) ?? 0) > (numeroDe(preco?.vlDemais) ?? 0);

const PONTUALIDADE = 10;

export function legendaDaBolsa(oferta: OfertaCursoPolo | undefined): string | undefined {
  const bolsa = numeroDe(oferta?.percentualBolsa);
  if (oferta?.dsPreco && !(bolsa && bolsa > 0))
    return `**Valor referente à campanha ${oferta.dsPreco}. Sujeito à disponibilidade de vagas no polo e alteração anual conforme contrato de prestação de serviços educacionais.`;
  if (bolsa === undefined) return undefined;
  // The punctuality discount is added to the campaign's: a scholarship of 30 is announced as 40 in
  // total, 30 + 10.
  return `**Valor com ${percentage(bolsa + PONTUALIDADE)} de desconto, sendo ${percentage(bolsa)} da campanha promocional do polo + ${PONTUALIDADE}% de\n    pontualidade.`;
}
