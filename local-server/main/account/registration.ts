/*
 * Holds each account's registration data and the option lists of the form that shows them. The
 * record stores codes for country, state and city, and the lists take theirs from `places.ts`, so
 * the app can match a stored value with an option. The card payment module also reads its billing
 * address from this record.
 */
import type {DadosCadastrais} from '../../../App/api/main/lyceum/cadastroTypes.ts';
import {answer, type Answers} from '../../call.ts';
import {codigoDaPessoa} from '../../pessoa.ts';
import {MUNICIPIOS, PAISES} from '../../places.ts';
import {state} from '../../state.ts';

/**
 * Identity, contact and course data follow the person and the account; the rest is the same for
 * everyone until the state is changed. `curso` may be missing, which leaves that field undefined.
 * The added `Record` type admits fields that `DadosCadastrais` doesn't declare.
 */
export const dadosCadastrais = state<DadosCadastrais & Record<string, unknown>>(
  'dadosCadastrais',
  ({pessoa, conta, curso}) => ({
    aluno: conta.cdUsuario,
    pessoa: codigoDaPessoa(pessoa),
    nome_compl: pessoa.nome,
    cpf: pessoa.cpf,
    rg_num: '391234567',
    rg_emissor: 'SSP',
    rg_dtexp: '2015-06-10',
    est_civil: 'Solteiro',
    cor_raca: 'Parda',
    sexo: 'F',
    nome_pai: 'ANTONIO CARLOS DUARTE',
    nome_mae: 'MARIA APARECIDA FERREIRA',
    dt_nasc: pessoa.nascimento,
    paisNascimento: '90',
    ufNascimento: 'PR',
    cidadeNascimento: '4115200',
    pais: '90',
    uf: 'PR',
    municipio: '4115200',
    endereco: 'Avenida Brasil',
    end_num: '1250',
    end_compl: 'Apto 32',
    bairro: 'Centro',
    cep: '87013000',
    e_mail: pessoa.email,
    mailbox: pessoa.email,
    lastUpdateMailbox: null,
    ddd_fone: '44',
    fone: '32211234',
    ddd_fone_celular: '44',
    celular: '999881234',
    canalComunicacao: 'Whatsapp',
    sms: 'S',
    curso: curso?.cdCurso,
    modalidade: conta.perfil,
    sit_aluno: 'Ativo',
    tipoCurso: 'N',
    ensinoMedio: 'Sim',
    anoEnsinoMedio: '2016',
    tipoNecessidade: 'Nenhuma',
    escola: {
      tpEscola: 'Escola pública',
      cdUf: 'PR',
      nm_escola: 'Colégio Estadual Vila Drovena',
      cd_pais: '90',
      fl_outros: 'S',
    },
    candidato: 884120,
    concurso: '2026/1',
    ano_ingresso: 2026,
    sem_ingresso: 1,
    tipo_ingresso: 'Vestibular',
    polo: 1,
    nome_polo: 'Polo Vila Drovena',
    e_mail_polo: 'polo.viladrovena@drovenalia.example',
    e_mail_coordenador: 'coordenacao@drovenalia.example',
    nr_pis: '12056412547',
    fl_bolsista: false,
  }),
);

/**
 * Wraps each value in an object under the same key, since these lists differ only in that name:
 * `lista('UF', 'PR', 'SP')` gives `[{UF: 'PR'}, {UF: 'SP'}]`. The cast is needed because
 * TypeScript widens a computed key to any string.
 */
const lista = <Nome extends string>(nome: Nome, ...valores: string[]) =>
  valores.map(valor => ({[nome]: valor}) as Record<Nome, string>);

export default {
  getDadosCadastrais: ({of}) => of(dadosCadastrais),

  // The states are the keys of `MUNICIPIOS`, so `getCidadesPorEstado` finds an entry for each one
  // offered here.
  getRecuperaDadosEstado: () => lista('UF', ...Object.keys(MUNICIPIOS)),
  // An unknown state is a 404 here, while `listarCidades` of the financial system answers with an
  // empty list.
  getCidadesPorEstado: ({params}) => {
    const doEstado = MUNICIPIOS[params.uf];
    if (!doEstado) return answer(404, {message: `Estado "${params.uf}" não encontrado`});
    // City codes stay text, like `municipio` in the record: "4115200" there selects the entry with
    // that code.
    return Object.entries(doEstado).map(([municipio, nome]) => ({municipio, nome}));
  },
  getDadosPaisEstrangeiro: () => Object.entries(PAISES).map(([pais, nome]) => ({pais, nome})),
  getNacionalidades: () => lista('nacionalidade', 'Brasileira', 'Argentina', 'Portuguesa'),
  // The key `tipoFomacaoEnsinoMedio` is part of the answer's format, so its spelling must stay.
  getListaEnsinoMedio: () =>
    lista('tipoFomacaoEnsinoMedio', 'Escola pública', 'Escola particular', 'Supletivo/EJA'),
  getListaCorRaca: () => lista('corRaca', 'Amarela', 'Branca', 'Indígena', 'Parda', 'Preta', 'Não declarada'),
  // Each option has a text and a separate code, so `lista` with its single key doesn't fit. The
  // record's initial "Nenhuma" matches the first option.
  getListaNecessidadesEspeciais: () => [
    {tipoNecessidade: 'Nenhuma', item: 'Nenhuma'},
    {tipoNecessidade: 'Baixa visão', item: 'BAIXA_VISAO'},
    {tipoNecessidade: 'Deficiência auditiva', item: 'AUDITIVA'},
  ],
} satisfies Answers<'MainApi'>;
