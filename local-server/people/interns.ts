/*
 * Describes one student whose internship is registered under a different number from that of her
 * account, so the two can't be assumed equal.
 */
import {permissoesComuns} from '../main/account/session.ts';
import {estagio} from '../main/internship/internships.ts';
import type {Aluno, Pessoa} from '../pessoa.ts';

export default [
  {
    tipo: 'O contrato de estágio corre sob outro R.A.',
    nome: 'ÍRIS VALENTIM FARIAS',
    cpf: '40291736599',
    senha: 'norvel123',
    nascimento: '1999-08-14',
    email: 'iris.farias@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '983456-7',
        perfil: 'aluno',
        cursos: [{cdCurso: 'EGRAD_PED', nmCurso: 'Pedagogia'}],
        dados: {
          permissoes: {...permissoesComuns, MENU_LATERAL_ALUNO_ESTAGIO_ORIGATORIO_REMUNERADO: true},
          // `cdRa` is `173456-9`, while the account is `983456-7`; everything else is left to
          // `estagio`.
          estagios: (aluno: Aluno) => [estagio(aluno, 50201, {cdRa: '173456-9'})],
        },
      },
    ],
  },
] satisfies Pessoa[];
