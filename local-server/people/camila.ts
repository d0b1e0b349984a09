/*
 * One person as plain data, exported by name: identity, password and a single account with the
 * profile `aluno`.
 */
import type {Pessoa} from './Pessoa.ts';

export const camila: Pessoa = {
  tipo: 'EAD, um curso',
  nome: 'CAMILA FERREIRA DUARTE',
  cpf: '52998224725',
  senha: 'norvel123',
  nascimento: '1999-01-15',
  email: 'camila.duarte@aluno.drovenalia.example',
  contas: [
    {cdUsuario: '123456-7', perfil: 'aluno', curso: {cdCurso: 'ENGSOFT', nmCurso: 'Engenharia de Software'}},
  ],
};
