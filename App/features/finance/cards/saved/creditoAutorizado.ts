/*
 * Joins saved cards with their consents and finds a consent by process. The filtering is done
 * once, in `cartoesComAutorizacoes`, so `autorizacaoDe` can rely on what it finds being active.
 */
import type {AutorizacaoDebitoCartao, CartaoSalvoLyceum} from '@/api/lyceum/financeiroTypes';
import {isSameId} from '@/core/texts/isSameId';

/** The server's spelling first, then the name that the student reads. */
export const PROCESSOS = [
  ['Mensalidade', 'Mensalidade'],
  ['Acordo', 'Acordo'],
  ['Servico', 'Serviço'],
  ['Outros', 'Outros'],
] as const;

export interface CartaoComAutorizacoes extends CartaoSalvoLyceum {
  /** Only the active ones. */
  autorizacoesDoCartao: AutorizacaoDebitoCartao[];
}

/**
 * Just the exact 'S' counts; 'N', null and a missing value don't.
 */
const isAtivo = ({ativo}: {ativo?: string | null}) => ativo === 'S';

export const cartoesComAutorizacoes = (
  cartoes: CartaoSalvoLyceum[],
  autorizacoes: AutorizacaoDebitoCartao[],
): CartaoComAutorizacoes[] =>
  cartoes.filter(isAtivo).map(cartao => ({
    ...cartao,
    autorizacoesDoCartao: autorizacoes.filter(
      autorizacao => isAtivo(autorizacao) && isSameId(autorizacao.id_cartao_salvo, cartao.id),
    ),
  }));

/**
 * `nome` must be in the server's spelling, 'Servico' and not 'Serviço'. If several consents match,
 * the first is taken.
 */
export const autorizacaoDe = (
  {autorizacoesDoCartao}: CartaoComAutorizacoes,
  nome: string,
): AutorizacaoDebitoCartao | undefined => autorizacoesDoCartao.find(({processo}) => processo === nome);
