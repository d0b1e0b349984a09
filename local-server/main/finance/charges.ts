/*
 * Keeps the student's open charges and past payments, and moves a charge from one to the other
 * when it is paid. cobranca builds a charge from a number and a count of days, and serves both the
 * initial list and the renewal of an overdue charge. cobrancaAberta is the common lookup for
 * paying and renewing; both then change the stored objects themselves.
 */
import type {Cobranca} from '../../../App/api/main/lyceum/financeiroTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {codigoDaPessoa} from '../../pessoa.ts';
import {state} from '../../state.ts';

const DAY = 86_400_000;

/**
 * The day is taken in UTC: an instant on 2026-03-05 becomes "05/03/2026".
 */
const brazilian = (instant: number) => {
  const [ano, mes, dia] = new Date(instant).toISOString().slice(0, 10).split('-');
  return `${dia}/${mes}/${ano}`;
};

/** `expiraEm` is in days, and negative for an overdue charge. */
export function cobranca(
  now: number,
  boleto: number,
  expiraEm: number,
  more: Partial<Cobranca> = {},
): Cobranca {
  const dataVencimento = brazilian(now + expiraEm * DAY);
  // Month and year are read back from the due date's text, so the three cannot disagree unless
  // more replaces one of them.
  const [, mes, ano] = dataVencimento.split('/');
  // The charge number is derived from the boleto: 7001 gives 507001. Only an overdue charge, with
  // a negative expiraEm, may be renewed; one due today may not.
  return {
    boleto,
    cobranca: boleto + 500_000,
    tipoCobranca: 1,
    valor: 389.9,
    dataVencimento,
    expiraEm,
    permiteArrasto: expiraEm < 0 ? 'S' : 'N',
    mes: Number(mes),
    ano: Number(ano),
    ...more,
  };
}

export const cobrancas = state<Cobranca[]>('cobrancas', ({world}) => [
  cobranca(world.now(), 7001, -12),
  cobranca(world.now(), 7002, 5),
  cobranca(world.now(), 7003, 35, {tipoCobranca: 2, valor: 45}),
  cobranca(world.now(), 700_123, 9, {
    valor: 100,
    valorComDescontoAntecipado: 90,
    valorMultaJuros: 90,
    totalEncargos: 10,
  }),
]);

export const pagamentos = state<Cobranca[]>('pagamentos', ({world}) => [
  {
    boleto: 6990,
    cobranca: 506_990,
    tipo_cobranca: 'Mensalidade',
    valor: 389.9,
    data_pgto: brazilian(world.now() - 40 * DAY),
    mes: 11,
    ano: 2026,
  },
]);

/** Charges of agreements are also found by `marelva`, the card provider's number for them. */
export const cobrancaAberta = ({of}: Pick<Call, 'of'>, numero: unknown, login?: string) =>
  of(cobrancas, login).find(({boleto, marelva}) =>
    [boleto, marelva].some(um => (um ?? '') !== '' && String(um) === String(numero)),
  );

/** False if there is no such unpaid charge. */
export function pagar({of, world}: Pick<Call, 'of' | 'world'>, boleto: unknown, login?: string): boolean {
  const paga = cobrancaAberta({of}, boleto, login);
  if (!paga) return false;
  // indexOf compares by identity, so cobrancaAberta has to return the stored object and not a
  // copy. With a copy the index would be -1, and splice would remove the last charge instead.
  of(cobrancas, login).splice(of(cobrancas, login).indexOf(paga), 1);
  of(pagamentos, login).push({...paga, data_pgto: brazilian(world.now())});
  return true;
}

export default {
  // The charge is spread last, so a payer recorded on it takes precedence over the student.
  getCobrancasEmAberto: ({of, aluno: {pessoa, conta}}) =>
    of(cobrancas).map(aberta => ({
      pessoaResp: codigoDaPessoa(pessoa),
      resp: conta.cdUsuario,
      ...aberta,
    })),
  getExtratoPagamentos: ({of}) => of(pagamentos),
  fazerArrasto: ({of, world, body}) => {
    const vencida = cobrancaAberta({of}, body<{boleto?: unknown}>().boleto);
    // The optional access also covers a number that matches no open charge.
    if (vencida?.permiteArrasto !== 'S') return answer(400, {message: 'Boleto não pode ser reemitido'});
    // The charge is renewed in place and keeps its position. The fresh defaults bring a new
    // boleto, a due date in three days and permiteArrasto "N", so it cannot be renewed again at
    // once. The fields after the spread restore what must survive: without them a charge of 45
    // would turn into one of 389.90.
    Object.assign(vencida, {
      ...cobranca(world.now(), 700_000 + world.nextId(), 3),
      cobranca: vencida.cobranca,
      valor: vencida.valor,
      tipoCobranca: vencida.tipoCobranca,
      teveArrasto: 'S',
    });
    return {boleto: vencida.boleto ?? undefined};
  },
} satisfies Answers<'MainApi'>;
