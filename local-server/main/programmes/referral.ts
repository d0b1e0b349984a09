import type {CupomPalvinco, DetalheIndicacao} from '../../../App/api/main/lyceum/programasTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

/**
 * The student's coupon for inviting friends. It is created when the student first asks for it. If a test has set
 * `recusa`, the server refuses to create the coupon and gives this text as the reason.
 */
const cupomPalvinco = state<{codigo: string; recusa: string}>('cupomPalvinco', () => ({
  codigo: '',
  recusa: '',
}));

/**
 * The invited friends in the three lists of the app: those who used the coupon, those who enrolled, and the resulting
 * discounts.
 */
const indicacoes = state<Record<'utilizados' | 'matriculados' | 'descontos', CupomPalvinco[]>>(
  'indicacoes',
  () => ({utilizados: [], matriculados: [], descontos: []}),
);
/** The months in which each discount applies, by the id of the discount. */
const mesesDoDesconto = state<Record<string, DetalheIndicacao[]>>('mesesDoDesconto', () => ({}));

export default {
  buscarCupomPalvinco: ({of, params}) => {
    const {codigo} = of(cupomPalvinco, params.cdUsuario);
    return codigo ? [{CD_CUPOM: codigo}] : [];
  },
  gerarCupomPalvinco: ({of, aluno: {pessoa, conta}}) => {
    const cupom = of(cupomPalvinco);
    if (cupom.recusa) return [{retorno: 'false', mensagem: cupom.recusa}];
    cupom.codigo ||= `${pessoa.nome.split(' ')[0]}${conta.cdUsuario.slice(0, 3)}`;
    return [{cupom: cupom.codigo}];
  },
  buscarCuponsUtilizados: ({of}) => of(indicacoes).utilizados,
  buscarCuponsMatriculados: ({of}) => of(indicacoes).matriculados,
  buscarCuponsDescontos: ({of}) => of(indicacoes).descontos,
  buscarDetalheIndicacao: ({of, params}) => of(mesesDoDesconto)[params.id] ?? [],
} satisfies Answers<'MainApi'>;
