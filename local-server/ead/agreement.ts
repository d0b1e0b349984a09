import type {DadosRenegociacao} from '../../App/api/ead/acordoOnlineTypes.ts';
import type {Answers} from '../call.ts';
import {cobrancas} from '../main/finance/charges.ts';
import {state} from '../state.ts';

/** What may be negotiated; the debts themselves are the overdue charges. */
export const renegociacao = state<DadosRenegociacao>('renegociacao', () => ({acoes: []}));

export default {
  dadosCobrancaAluno: ({of, aluno: {pessoa, conta}}) => ({
    aluno: {email: pessoa.email, ra: conta.cdUsuario, nome: pessoa.nome},
    boletos: of(cobrancas)
      .filter(({expiraEm}) => (expiraEm ?? 0) < 0)
      .map(({cobranca, mes, ano, dataVencimento, valor}) => ({
        cobranca,
        mes,
        ano,
        dt_vencimento: dataVencimento,
        vl_original: valor,
        vl_total: valor,
      })),
    ...of(renegociacao),
  }),
} satisfies Answers<'AcordoOnlineApi'>;
