import type {Cobranca} from '../../../App/api/main/lyceum/financeiroTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const DAY = 86_400_000;

/** A charge that is due in so many days. */
export function cobranca(
  now: number,
  boleto: number,
  expiraEm: number,
  more: Partial<Cobranca> = {},
): Cobranca {
  const due = new Date(now + expiraEm * DAY).toISOString();
  const [ano, mes, dia] = due.slice(0, 10).split('-');
  return {
    boleto,
    cobranca: boleto + 500_000,
    tipoCobranca: 1,
    valor: 389.9,
    dataVencimento: `${dia}/${mes}/${ano}`,
    expiraEm,
    permiteArrasto: expiraEm < 0 ? 'S' : 'N',
    mes: Number(mes),
    ano: Number(ano),
    ...more,
  };
}

/** Open charges: one overdue, two to come. */
export const cobrancas = state<Cobranca[]>('cobrancas', ({world}) => [
  cobranca(world.now(), 7001, -12),
  cobranca(world.now(), 7002, 5),
  cobranca(world.now(), 7003, 35, {tipoCobranca: 2, valor: 45}),
]);

export default {
  getCobrancasEmAberto: ({of}) => of(cobrancas),
} satisfies Answers<'MainApi'>;
