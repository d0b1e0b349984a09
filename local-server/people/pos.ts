import {permissoesComuns} from '../main/account/session.ts';
import type {Pessoa} from '../pessoa.ts';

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
] satisfies Pessoa[];
