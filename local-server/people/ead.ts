/*
 * Describes two students of the same course, each with one account. They differ in profile,
 * `aluno` against `aluno - ead`, and only the first gets permissions here, the common ones plus
 * digital exam booking.
 */
import {permissoesComuns} from '../main/account/session.ts';
import type {Pessoa} from '../pessoa.ts';

/**
 * Both accounts hold this same object, so a change made to it through one would show in the other.
 */
const engenharia = {cdCurso: 'EGRAD_ENGSOFT', nmCurso: 'Engenharia de Software'};

export default [
  {
    tipo: 'EAD, um curso',
    exemplo: 'primeiro',
    nome: 'CAMILA FERREIRA DUARTE',
    cpf: '52998224725',
    senha: 'norvel123',
    nascimento: '1999-01-15',
    email: 'camila.duarte@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '123456-7',
        perfil: 'aluno',
        cursos: [engenharia],
        dados: {permissoes: {...permissoesComuns, MENU_LATERAL_ALUNO_AGENDAMENTO_PROVA_DIGITAL: true}},
      },
    ],
  },
  {
    tipo: 'EAD, mudou de perfil',
    nome: 'OTÁVIO BARROS FIGUEIREDO',
    cpf: '84909340610',
    senha: 'norvel123',
    nascimento: '2000-06-21',
    email: 'otavio.figueiredo@aluno.drovenalia.example',
    contas: [{cdUsuario: '133456-0', perfil: 'aluno - ead', cursos: [engenharia]}],
  },
] satisfies Pessoa[];
