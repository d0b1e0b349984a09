/*
 * Keeps each student's agreements on overdue charges and works out what is left to pay. No payment
 * is recorded here: whether a charge is open is asked anew each time.
 */
import type {AcordoGerado} from '../../App/api/ava/servicosTypes.ts';
import type {Codigo} from '../../App/api/types.ts';
import type {Answers, Call} from '../call.ts';
import {cobrancaAberta} from '../main/finance/charges.ts';
import {state} from '../state.ts';

/** `boletos` are the numbers of the charges in `cobrancas` that replaced the overdue ones. */
interface Acordo {
  id: number;
  boletos: Codigo[];
}

export const acordos = state<Acordo[]>('acordos', () => []);

export const acordosAPagar = ({of}: Pick<Call, 'of'>, login?: string): AcordoGerado[] =>
  of(acordos, login).flatMap(({id, boletos}) => {
    // The first open charge in the order of `boletos` stands for the agreement. With two charges
    // and the first one paid, the second is shown; with none open, the agreement drops out.
    const cobranca = boletos.map(boleto => cobrancaAberta({of}, boleto, login)).find(Boolean);
    return cobranca
      ? {
          id,
          descricao: 'Acordo de mensalidades em atraso',
          valor: (cobranca.valor ?? 0).toFixed(2),
          vencimento: cobranca.dataVencimento,
          cod_inscrito: `AC${id}`,
          nosso_numero: cobranca.boleto,
        }
      : [];
  });

export default {
  getIsAcaoInadimplentes: call =>
    acordosAPagar(call).map(acordo => ({...acordo, aluno: call.aluno.conta.cdUsuario})),
} satisfies Answers<'AvaApi'>;
