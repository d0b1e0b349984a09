/*
 * Gives the signed-in student's profile, joining the person's name, e-mail and CPF with the
 * account's code, profile and course.
 */
import type {Answers} from '../call.ts';

export default {
  'GET /controle-acesso-api-controller/api/usuario/info-login': ({aluno: {pessoa, conta}}) => ({
    cdUsuario: conta.cdUsuario,
    nmUsuario: pessoa.nome,
    nmPerfil: conta.perfil,
    dsEmail: pessoa.email,
    cpf: pessoa.cpf,
    unidadeAssociada: {cdUnidadeEnsino: 'NVL', nmUnidade: 'Campus Central', cdUnidadeFisica: 'CENTRAL'},
    cursoList: [conta.curso],
  }),
} satisfies Answers;
