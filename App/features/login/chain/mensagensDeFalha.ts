/*
 * Holds the failure texts of the login steps, which are thrown as error messages, written to the
 * usage log, or both.
 */
import {NO_SERVICE} from '@/store/slices/getInternalServerErrorMessage';

/**
 * `contas` is only logged by `buscarDadosCursosUsuario`, which goes on without the accounts, while
 * `usuario` and `regras` also end the login.
 */
export const mensagensDeFalha = {
  token: 'Falha ao realizar o login, verifique seu usuário / senha.',
  semServico: NO_SERVICE,
  contas: 'Falha ao buscar os dados referentes ao usuário.',
  usuario: 'Falha ao buscar as informações do usuário, por favor, tente novamente.',
  perfil:
    'Somente é permitido as seguintes modalidades de graduação: EAD, Híbrido e Presencial. E outras modalidades: ' +
    'Cursos Profissionalizantes, Cursos Técnicos, Pós-Graduação EAD e Pós-Graduação Híbrida',
  regras: 'Falha ao buscar os dados de acesso, por favor, tente novamente.',
} as const;
