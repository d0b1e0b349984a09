/*
 * Turns the server's accounts into the values of the form and answers the questions that the form
 * and its sending ask about them. paraAtualizar settles the mixed field names first, and
 * camposIniciais and isGravada build on its result. The functions keep no state and leave their
 * arguments unchanged.
 */
import type {BancoPixAutomatico, CofrePixAutomatico, TipoTitulo} from '@/api/kestraboni/financeiroTypes';
import type {DadosGeraisECadastrais} from '@/api/main/lyceum/cadastroTypes';
import type {Codigo, Texto} from '@/api/types';
import {validarCNPJ, validarCpf} from '@/core/texts/documents';
import {isSameId} from '@/core/texts/isSameId';
import {Colors} from '@/theme/Colors';

export interface ContaPixAutomatico {
  id?: Codigo | null;
  /** The bank's number in the Pix system. */
  ispb?: Texto;
  bank?: Partial<BancoPixAutomatico> & {ispbParticipant?: Texto};
  agency?: Texto;
  account?: Texto;
  charge?: TipoTitulo[];
  document?: Texto;
  name?: Texto;
}

/**
 * The letters are the codes kept in `charge`; the order is that of the checkboxes.
 */
export const TIPOS_DE_TITULO: readonly [TipoTitulo, string][] = [
  ['M', 'Mensalidade'],
  ['R', 'Renegociação'],
  ['S', 'Serviço'],
];

/**
 * The keys must be lower case, because statusDe lowers the status before the lookup.
 */
const CORES: Record<string, string> = {
  aprovado: Colors.green,
  rejeitada: Colors.redRibbon,
  pendente: Colors.amber,
};

const statusDe = ({status}: CofrePixAutomatico) => String(status ?? '').toLowerCase();
/**
 * 'APROVADO' gives green; a missing or unlisted status gives Colors.cello.
 */
export const corDoStatus = (cofre: CofrePixAutomatico): string => CORES[statusDe(cofre)] ?? Colors.cello;

/**
 * With || an empty string or 0 also falls through to id_banco.
 */
export const bancoDaConta = ({bank, id_banco}: CofrePixAutomatico) => bank || id_banco || undefined;

/** Some answers name the fields in English, others in Portuguese. */
export function paraAtualizar(cofre: CofrePixAutomatico): ContaPixAutomatico {
  // An empty English list counts as absent. Below, each kind is cut to its capital first letter to
  // match TIPOS_DE_TITULO: 'serviço' becomes 'S'. In the answer, `name` belongs to the bank and
  // `nome` to the holder.
  const cobranca = cofre.charge?.length ? cofre.charge : cofre.cobranca;
  return {
    id: cofre.id,
    ispb: cofre.ispb,
    bank: {
      id: bancoDaConta(cofre),
      name: cofre.name || cofre.banco,
      ispbParticipant: cofre.ispbParticipant || cofre.ispb,
    },
    agency: cofre.agency || cofre.agencia,
    account: cofre.account || cofre.conta,
    charge: Array.isArray(cobranca)
      ? cobranca.map(tipo => String(tipo).toUpperCase().slice(0, 1) as TipoTitulo)
      : undefined,
    document: cofre.cpf,
    name: cofre.nome,
  };
}

/** Some answers send the branch and account numbers as numbers. */
const texto = (valor: Codigo | null | undefined): Texto =>
  valor === null || valor === undefined ? null : String(valor);

export const isContaCadastrada = ({id, ispb}: ContaPixAutomatico = {}): boolean => Boolean(id && ispb);

/**
 * Unlike the account's partial bank, the bank here is a complete entry of the loaded list.
 */
export interface Campos extends Pick<
  ContaPixAutomatico,
  'document' | 'name' | 'agency' | 'account' | 'charge'
> {
  bank?: BancoPixAutomatico;
}

/** For a new account, the student is filled in as its holder. */
export function camposIniciais(
  item: ContaPixAutomatico,
  aluno?: DadosGeraisECadastrais,
  bancos?: BancoPixAutomatico[],
): Campos {
  // For an account that isn't registered the student's data win over the item's own, which serve
  // until the student has loaded.
  const titular = isContaCadastrada(item) ? undefined : aluno;
  // The bank stays undefined until the list arrives. The ids are compared strictly, so their types
  // must agree.
  return {
    agency: texto(item.agency),
    account: texto(item.account),
    charge: item.charge,
    document: texto(titular?.cpf ?? item.document),
    name: texto(titular?.nomeAluno ?? item.name),
    bank: bancos?.find(({id}) => id === item.bank?.id),
  };
}

/**
 * The name isn't required.
 */
export const isCompleta = ({bank, account, agency, document, charge}: Campos): boolean =>
  Boolean(bank && account && agency && document && charge?.length);

/**
 * Copies before sorting, since sort changes its array. ['S', 'M'] and ['M', 'S'] both give 'M,S'.
 */
const emOrdem = (tipos: readonly TipoTitulo[] = []) => [...tipos].sort().join();

export function isGravada(
  cofre: CofrePixAutomatico,
  {bank, agency, account, charge}: Campos,
  id?: Codigo | null,
): boolean {
  const conta = paraAtualizar(cofre);
  // With an id, that alone identifies the account. Without one, bank, branch and account number
  // must agree, and a rejected account doesn't count as the one requested.
  const isMesma = id
    ? isSameId(conta.id, id)
    : statusDe(cofre) !== 'rejeitada' &&
      isSameId(conta.bank?.id, bank?.id) &&
      isSameId(conta.agency, agency) &&
      isSameId(conta.account, account);
  return isMesma && emOrdem(conta.charge) === emOrdem(charge);
}

/**
 * Returns a new list, as React state needs.
 */
export const alternarTipo = (tipos: readonly TipoTitulo[] = [], tipo: TipoTitulo): TipoTitulo[] =>
  tipos.includes(tipo) ? tipos.filter(outro => outro !== tipo) : [...tipos, tipo];

/** Accepts up to ten characters, because the student is still typing. */
export function isDocumentoInvalido(documento: Texto | undefined): boolean {
  // The hyphen stays and counts towards the length: '529.982.247-25' becomes '529982247-25',
  // twelve characters.
  const texto = (documento ?? '').replace(/[./]/g, '');
  return texto.length > 10 && !validarCpf(texto) && !validarCNPJ(texto);
}

export function textoDosErros({data, problem}: {data?: unknown; problem?: string | null}): string {
  const {errors} = (data ?? {}) as {errors?: unknown};
  // ['A', 'B'] reads 'A;,B;'. Without listed errors the problem code is shown.
  return Array.isArray(errors) && errors.length
    ? errors.map(erro => `${String(erro)};`).join(',')
    : (problem ?? '');
}
