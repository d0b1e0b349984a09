/*
 * Keeps the bank accounts from which a student's charges are paid by automatic Pix. The list in
 * `cofres` starts with one approved account, and accounts added by request join it as pending.
 * Adding or changing an account passes through `tirarDosOutros`, which takes its types of charge
 * away from the student's other accounts.
 */
import type {CadastroPixAutomatico, CofrePixAutomatico} from '../../App/api/kestraboni/financeiroTypes.ts';
import {answer, type Answers} from '../call.ts';
import {state} from '../state.ts';

const bancos = [
  {id: 341, name: 'Banco Araucária', ispb: '60701190'},
  {id: 77, name: 'Banco Ipê', ispb: '00416968'},
  {id: 260, name: 'Banco Roxo', ispb: '18236120'},
];

export const cofres = state<CofrePixAutomatico[]>('cofres', ({pessoa}) => [
  {
    id: 31,
    banco: 'Banco Araucária',
    id_banco: 341,
    agencia: '0123',
    conta: '456789',
    cobranca: ['Mensalidade'],
    status: 'aprovado',
    ispb: '60701190',
    cpf: pessoa.cpf,
    nome: pessoa.nome,
  },
]);

/**
 * Requests name the charges by letter, but accounts store the names, which `tirarDosOutros`
 * compares.
 */
const NOMES: Record<string, string> = {M: 'Mensalidade', R: 'Renegociação', S: 'Serviço'};

/** Each type of charge is paid automatically by one account only. */
function tirarDosOutros(lista: CofrePixAutomatico[], dono: CofrePixAutomatico) {
  // Compares objects, not ids, so `dono` must be the very object in the list; a copy would lose
  // its own charges too. If a new account takes 'Mensalidade', the initial one is left with an
  // empty list.
  for (const cofre of lista)
    if (cofre !== dono) cofre.cobranca = cofre.cobranca?.filter(tipo => !dono.cobranca?.includes(tipo));
}

export default {
  consultarFlagPixAutomatico: () => ({valid: true}),
  buscarDadosCofresPixAutomatico: ({of, query}) => of(cofres, query.get('student') ?? ''),
  buscarBancosPixAutomatico: () => bancos.map(({id, name}) => ({id, name})),
  cadastrarBancoPixAutomatico: ({world, of, body}) => {
    const {student, bank, agency, account, charge = [], document, name} = body<CadastroPixAutomatico>();
    // The bank's name and `ispb` come from the table, so the request needs just the id, as a
    // number.
    const banco = bancos.find(({id}) => id === bank);
    if (!banco || !agency || !account) return answer(400, {errors: ['Informe banco, agência e conta']});
    const novo: CofrePixAutomatico = {
      id: world.nextId(),
      banco: banco.name,
      id_banco: banco.id,
      ispb: banco.ispb,
      agencia: agency,
      conta: account,
      cpf: document,
      nome: name,
      cobranca: charge.map(letra => NOMES[letra]),
      status: 'pendente',
    };
    of(cofres, student).push(novo);
    tirarDosOutros(of(cofres, student), novo);
  },
  atualizarBancoPixAutomatico: ({of, body}) => {
    const {id, student, charge} = body<{id: number; student: string; charge: string[]}>();
    const cofre = of(cofres, student).find(one => one.id === id);
    if (!cofre) return answer(404, {errors: ['Conta não encontrada']});
    // Replaces the whole list, so a type that isn't sent again is no longer paid from this
    // account.
    cofre.cobranca = charge.map(letra => NOMES[letra]);
    tirarDosOutros(of(cofres, student), cofre);
  },
  // The id in the path is text, hence the conversion. An unknown id leaves the list as it was and
  // gives no error.
  removerBancoPixAutomatico: ({of, set, params}) =>
    set(
      cofres,
      of(cofres).filter(({id}) => String(id) !== params.id),
    ),
} satisfies Answers<'KestraboniFinanceiroApi'>;
