/*
 * Lists made-up postgraduate students, two with a hybrid profile and two with a distance-learning
 * one. The hybrid pair share the same perfil, so only the course and the permissions set the
 * medical student apart. The distance-learning pair share perfil and course and differ in
 * historico alone, which is filled for one and empty for the other.
 */
import {permissoesComuns} from '../main/account/session.ts';
import type {Pessoa} from '../pessoa.ts';

/**
 * The three rows of the filled historico cover the forms that situacao_hist can take here:
 * 'Aprovado', the same word in capitals, and null for a subject without a result. Code that
 * compares the text exactly would count one approved subject instead of two. The code 'MET&PESQ'
 * holds an ampersand, which has to be encoded wherever it goes into a query.
 */
export default [
  {
    tipo: 'Pós-graduação híbrida',
    exemplo: true,
    nome: 'PATRÍCIA ALMEIDA COUTINHO',
    cpf: '99603082430',
    senha: 'norvel123',
    nascimento: '1988-05-02',
    email: 'patricia.coutinho@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '323456-5',
        perfil: 'aluno - pos hibrido',
        cursos: [{cdCurso: 'HPOS_GEST', nmCurso: 'Gestão em Saúde'}],
      },
    ],
  },
  {
    tipo: 'Pós-graduação médica',
    exemplo: true,
    nome: 'HENRIQUE VASCONCELOS LIMA',
    cpf: '62819482112',
    senha: 'norvel123',
    nascimento: '1985-12-19',
    email: 'henrique.lima@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '333456-9',
        perfil: 'aluno - pos hibrido',
        cursos: [{cdCurso: 'HPOS_MED_CARDIO', nmCurso: 'Cardiologia Clínica'}],
        dados: {
          permissoes: {...permissoesComuns, MENU_LATERAL_ALUNO_VORTENA_EAD_AMBIENTACAO_VIRTUAL: true},
        },
      },
    ],
  },
  {
    tipo: 'Pós-graduação EAD, com disciplinas concluídas',
    nome: 'SIMONE TAVEIRA GODOY',
    cpf: '39469148100',
    senha: 'norvel123',
    nascimento: '1990-08-08',
    email: 'simone.godoy@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '343456-2',
        perfil: 'aluno-pos-ead',
        cursos: [{cdCurso: 'EPOS_DOC', nmCurso: 'Docência no Ensino Superior'}],
        dados: {
          historico: [
            {disciplina: 'DIDAT', nome: 'DIDÁTICA DO ENSINO SUPERIOR', situacao_hist: 'Aprovado'},
            {disciplina: 'MET&PESQ', nome: 'METODOLOGIA DA PESQUISA', situacao_hist: 'APROVADO'},
            {disciplina: 'TCC', nome: 'TRABALHO DE CONCLUSÃO', situacao_hist: null},
          ],
        },
      },
    ],
  },
  {
    tipo: 'Pós-graduação EAD, ainda sem disciplinas concluídas',
    nome: 'ÍCARO SAMPAIO DORNELES',
    cpf: '97424448110',
    senha: 'norvel123',
    nascimento: '1993-03-27',
    email: 'icaro.dorneles@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '353456-6',
        perfil: 'aluno-pos-ead',
        cursos: [{cdCurso: 'EPOS_DOC', nmCurso: 'Docência no Ensino Superior'}],
        dados: {historico: []},
      },
    ],
  },
] satisfies Pessoa[];
