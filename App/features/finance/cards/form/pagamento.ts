/*
 * Turns the state of the form into the payload of a card payment and interprets the answer to it.
 * montarPagamento joins the part for the saved or the new card with the address, the charge and
 * its totals; conteudoDoLog reduces the same payload for the usage log. Once the server has
 * answered, isRecusado separates a definite refusal from an outcome that is still open, and
 * mensagemDetalhada supplies the text for the student.
 */
import type {
  CartaoSalvoLyceum,
  ItemCobranca,
  PagamentoComCartao,
  RecusaDetalhada,
  TotaisPagamento,
} from '@/api/lyceum/financeiroTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {isDecided} from '@/core/http/isDecided';
import type {ApiResponse} from '@/core/http/types';
import type {UserDetail} from '@/core/session/types';
import {isSameId} from '@/core/texts/isSameId';
import {validarEmail} from '@/core/texts/validarEmail';
import {nomeDoTipo} from '../../charges/cobranca';
import {digitosDoCep, type Endereco} from './endereco';

/**
 * Holds the input as typed. Its format changes only in doCartaoNovo, when the payload is built.
 */
export interface NovoCartao {
  nroCartao?: string;
  /** "MM/AA" */
  nrValidade?: string;
  nrCvv?: string;
  nmTitular?: string;
  docPortadorCartao?: string;
  salvarCartao?: boolean;
  autorizaDebAutMensalidade?: boolean;
  autorizaDebAutAcordo?: boolean;
  autorizaDebAutServicos?: boolean;
  autorizaDebAutOutros?: boolean;
}

export interface DadosDoPagamento {
  cobranca: Cobranca;
  totais: TotaisPagamento;
  cartao: NovoCartao;
  /**
   * Its presence alone decides which card pays. From cartao, only nrCvv is used then.
   */
  cartaoSalvo?: CartaoSalvoLyceum;
  endereco: Endereco;
  /** The payment uses the registered address, not one that the student has typed. */
  flDadosDoAluno: boolean;
  email?: string;
  usuario: UserDetail | null;
}

/**
 * One id may be text and the other a number, so isSameId compares them: charge 1200777 finds the
 * item '1200777'. Without totals or a match the result is undefined.
 */
export const itemDaCobranca = (totais: TotaisPagamento | undefined, {cobranca}: Cobranca) =>
  recordsOf<ItemCobranca | null>(totais?.cartaoItensCobrancas).find(item =>
    isSameId(item.cobranca, cobranca),
  );

/**
 * Tests only that the five fields aren't empty, not that their contents are valid.
 */
export const isCartaoPreenchido = (cartao: NovoCartao): boolean =>
  [cartao.nroCartao, cartao.nrValidade, cartao.nrCvv, cartao.nmTitular, cartao.docPortadorCartao].every(
    Boolean,
  );

/**
 * Checks nothing but the e-mail, where an invalid entry gives way to the registered address. The
 * total amount is used twice, for the payment and for its single item, so the two agree.
 */
export function montarPagamento(dados: DadosDoPagamento): PagamentoComCartao {
  const {cobranca, totais, email, usuario} = dados;
  return {
    ...(dados.cartaoSalvo ? doCartaoSalvo(dados, dados.cartaoSalvo) : doCartaoNovo(dados.cartao)),
    ...doEndereco(dados),
    email: validarEmail(email) ? email : usuario?.dsEmail,
    parcelas: '01',
    valorDocumento: totais.cartaoValorDocumento,
    codPessoaLogada: cobranca.pessoaResp,
    deviceFingerPrint: cobranca.code,
    dataCalculoValor: totais.dataCalculoValor,
    origem: totais.origem,
    itensCobrancaTD: [
      {
        cobranca: cobranca.cobranca,
        descricao: nomeDoTipo(cobranca),
        valorCobrancaAPagar: totais.cartaoValorDocumento,
        numCobranca: itemDaCobranca(totais, cobranca)?.numCobranca ?? null,
      },
    ],
  };
}

/** Without the consents to automatic payment, whose checkboxes the student sees only for a new card. */
const doCartaoSalvo = ({cartao, usuario}: DadosDoPagamento, salvo: CartaoSalvoLyceum) => ({
  numCartao: String(salvo.final_cartao ?? ''),
  cvc2: cartao.nrCvv,
  nomePortador: usuario?.nmUsuario,
  token: salvo.token,
});

/**
 * Relies on the slash at index 2 of nrValidade: '12/30' gives '1230', month '12' and year '2030'.
 * An empty expiry yields no year instead of a bare '20'.
 */
const doCartaoNovo = (cartao: NovoCartao) => ({
  autorizaDebAutMensalidade: cartao.autorizaDebAutMensalidade,
  salvarCartao: cartao.salvarCartao,
  numCartao: cartao.nroCartao?.replace(/\s/g, ''),
  nrValidade: cartao.nrValidade?.replace('/', ''),
  cvc2: cartao.nrCvv,
  nomePortador: cartao.nmTitular,
  docPortadorCartao: cartao.docPortadorCartao?.replace(/[./]/g, ''),
  mesValidadeCartao: cartao.nrValidade?.slice(0, 2),
  anoValidadeCartao: cartao.nrValidade && `20${cartao.nrValidade.slice(3, 5)}`,
});

const doEndereco = ({endereco, flDadosDoAluno}: DadosDoPagamento) => ({
  usarEnderecoRespFinanceiro: flDadosDoAluno,
  bairro: endereco.bairro,
  complemento: endereco.complemento,
  enderecoNumero: endereco.numero,
  cep: digitosDoCep(endereco.cep),
  // For the registered address, the server fills in these fields itself.
  ...(!flDadosDoAluno && {
    cidade: endereco.cidade,
    estado: endereco.uf,
    pais: endereco.pais,
    endereco: endereco.endereco,
  }),
});

/**
 * Names of payload fields that the log leaves out. A new field with card data has to be added
 * here, since a name that isn't in the set is logged with its value.
 */
const DO_CARTAO = new Set([
  'numCartao',
  'nrValidade',
  'cvc2',
  'mesValidadeCartao',
  'anoValidadeCartao',
  'token',
]);

/** Without the card data that somebody could pay with. */
export const conteudoDoLog = (pagamento: PagamentoComCartao): string =>
  JSON.stringify(pagamento, (campo, valor: unknown) => (DO_CARTAO.has(campo) ? undefined : valor));

/**
 * A text body such as '<html>' has no such property, and a missing one becomes {}. An empty
 * message counts as none, so callers can supply their own text with ??.
 */
export function mensagemDetalhada({data}: ApiResponse): string | undefined {
  const {mensagemDetalhada: mensagem} = (data ?? {}) as RecusaDetalhada;
  return mensagem ? String(mensagem) : undefined;
}

/** After any other error the card may have been charged. */
export const isRecusado = (answer: ApiResponse): boolean =>
  !answer.ok && (isDecided(answer) || mensagemDetalhada(answer) !== undefined);
