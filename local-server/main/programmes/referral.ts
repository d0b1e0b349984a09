/*
 * Issues a student's referral coupon and lists how it was used. `gerarCupomPalvinco` stores the
 * code that `buscarCupomPalvinco` later finds; before that, the search gives an empty list.
 */
import type {CupomPalvinco, DetalheIndicacao} from '../../../App/api/main/lyceum/programasTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const cupomPalvinco = state<{codigo: string; recusa: string}>('cupomPalvinco', () => ({
  codigo: '',
  recusa: '',
}));

const indicacoes = state<Record<'utilizados' | 'matriculados' | 'descontos', CupomPalvinco[]>>(
  'indicacoes',
  () => ({utilizados: [], matriculados: [], descontos: []}),
);
const mesesDoDesconto = state<Record<string, DetalheIndicacao[]>>('mesesDoDesconto', () => ({}));

export default {
  buscarCupomPalvinco: ({of, params}) => {
    // Reads the state of the user named in the path, not simply that of the requester.
    const {codigo} = of(cupomPalvinco, params.cdUsuario);
    return codigo ? [{CD_CUPOM: codigo}] : [];
  },
  gerarCupomPalvinco: ({of, aluno: {pessoa, conta}}) => {
    const cupom = of(cupomPalvinco);
    if (cupom.recusa) return [{retorno: 'false', mensagem: cupom.recusa}];
    // An existing code is kept, so repeated requests give the same coupon. A new one joins the
    // first name and three characters of the user code: 'ANA LIMA' with 'xyz789' gives 'ANAxyz'.
    cupom.codigo ||= `${pessoa.nome.split(' ')[0]}${conta.cdUsuario.slice(0, 3)}`;
    return [{cupom: cupom.codigo}];
  },
  buscarCuponsUtilizados: ({of}) => of(indicacoes).utilizados,
  buscarCuponsMatriculados: ({of}) => of(indicacoes).matriculados,
  buscarCuponsDescontos: ({of}) => of(indicacoes).descontos,
  buscarDetalheIndicacao: ({of, params}) => of(mesesDoDesconto)[params.id] ?? [],
} satisfies Answers<'MainApi'>;
