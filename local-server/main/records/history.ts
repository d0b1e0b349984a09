/*
 * Answers the requests for completed subjects, their details and the student's general data. The
 * subjects and the term of entry are held in state, while the general data mixes values from the
 * student's account with fixed text. `ingresso` is exported, so other modules can work with the
 * same term of entry.
 */
import type {DisciplinaHistorico} from '../../../App/api/main/lyceum/notasTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

/**
 * One passed and one failed subject; the failed one, FIS1, is also the code that gets no details
 * below.
 */
const historico = state<DisciplinaHistorico[]>('historico', () => [
  {
    disciplina: 'INTRO',
    nome: 'INTRODUÇÃO À ENGENHARIA',
    ano: 2025,
    semestre: 2,
    nota_final: '9.0',
    situacao_hist: 'Aprovado',
    horas_aula: 80,
  },
  {
    disciplina: 'FIS1',
    nome: 'FÍSICA GERAL',
    ano: 2025,
    semestre: 2,
    nota_final: '4.5',
    situacao_hist: 'Reprovado',
    horas_aula: 60,
  },
]);

export const ingresso = state<{ano: number; semestre: number}>('ingresso', () => ({ano: 2025, semestre: 1}));

export default {
  getHistoricoAcademicoDisciplinasConcluidas: ({of}) => of(historico),
  getConteudoHistoricoAcademico: ({params}) =>
    params.disciplina === 'FIS1'
      ? []
      : [
          {id: 1, descricao: 'Prova', conceito: '9.0'},
          {id: 2, descricao: 'Mapa conceitual', conceito: '9.0'},
        ],
  // The answer is an array with one record. Without a `curso`, `nomeCurso` is undefined. Year and
  // semester of entry follow `ingresso`, but `dtIngresso` and `concurso` are fixed text and don't
  // move with it.
  getDadosGeraisECadastrais: ({aluno: {pessoa, conta, curso}, of}) => [
    {
      nomeAluno: pessoa.nome,
      nomeCurso: curso?.nmCurso,
      faculdade: 'EAD01',
      nomeFaculdade: 'Drovenalia EAD',
      turno: 'Noturno',
      curriculo: '2026.1',
      serie: 2,
      situacao: 'Ativo',
      tipoAluno: 'Regular',
      unidadeFisica: 12,
      nomeUnidadeFisica: 'Campus Sede',
      codParceiro: 340,
      nomeParceiro: 'Polo Centro',
      candidato: 88123,
      tipoIngresso: 'Vestibular',
      anoIngresso: of(ingresso).ano,
      dtIngresso: '03/02/2025',
      concurso: 'VEST2025',
      semIngresso: of(ingresso).semestre,
      endereco: 'Rua das Acácias',
      numEndereco: 120,
      bairro: 'Centro',
      nomeMunicipioEndereco: 'Curitiba',
      ufMunicipioEndereco: 'PR',
      cep: '80000-000',
      dddCelular: '41',
      celular: '99999-0000',
      email: pessoa.email,
      rgTipo: 'RG',
      rgEmissor: 'SSP',
      rgNumero: '12.345.678-9',
      rgDtExp: '10/05/2015',
      rgUf: 'PR',
      cpf: pessoa.cpf,
      grupo: conta.cdUsuario,
    },
  ],
} satisfies Answers<'MainApi'>;
