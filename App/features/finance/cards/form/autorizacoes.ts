/*
 * Works out which consents to automatic debit can be offered for one charge, and marks those that
 * one of the student's active authorisations already covers. The configuration's 'S' flags select
 * the kinds, and the one for agreements also needs the totals to report instalments for this very
 * charge. The result keeps the order of the table in autorizacoesOferecidas.
 */
import type {
  AutorizacaoDebitoCartao,
  ConfiguracaoCartao,
  TotaisPagamento,
} from '@/api/lyceum/financeiroTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {isAcordo} from '../../charges/cobranca';
import {itemDaCobranca, type NovoCartao} from './pagamento';

/**
 * Picks the consent fields of NovoCartao by their prefix, so a misspelt atributo in the table
 * doesn't compile.
 */
type Autorizacao = Extract<keyof NovoCartao, `autoriza${string}`>;

export interface AutorizacaoOferecida {
  atributo: Autorizacao;
  textoDebAut: string;
  /** One of the student's cards already pays this kind of charge automatically. */
  possuiAutorizacaoDebAut: boolean;
}

interface Dados {
  configuracao: ConfiguracaoCartao;
  autorizacoes: AutorizacaoDebitoCartao[];
  totais?: TotaisPagamento;
  cobranca: Cobranca;
}

/** Removes a remark such as "(exceto rematrícula)". */
export const semRessalva = (texto: string): string => texto.replace(/\([^)]*\)/, '');

export function autorizacoesOferecidas({
  configuracao: config,
  autorizacoes,
  totais,
  cobranca,
}: Dados): AutorizacaoOferecida[] {
  // Missing totals, or totals without this charge, give false: the agreement consent stays away
  // until instalments are confirmed.
  const temParcelas = isAcordo(cobranca) && itemDaCobranca(totais, cobranca)?.possuiParcelasAcordo === true;
  const tipos = [
    [
      config.permiteDebAutMensalidade,
      'autorizaDebAutMensalidade',
      config.textoDebAutMensalidade,
      'Mensalidade',
    ],
    [temParcelas && config.permiteDebAutAcordo, 'autorizaDebAutAcordo', config.textoDebAutAcordo, 'Acordo'],
    [config.permiteDebAutServico, 'autorizaDebAutServicos', config.textoDebAutServico, 'Servico'],
    [config.permiteDebAutOutros, 'autorizaDebAutOutros', config.textoDebAutOutros, 'Outros'],
  ] as const;
  // Only exactly 'S' passes, so 'N', undefined and the false from temParcelas all drop the row.
  return tipos
    .filter(([permite]) => permite === 'S')
    .map(([, atributo, texto, processo]) => ({
      atributo,
      textoDebAut: texto ?? '',
      possuiAutorizacaoDebAut: autorizacoes.some(um => um.ativo === 'S' && um.processo === processo),
    }));
}
