import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/** Must not be logged or stored. */
export const contaProfessor = {
  username: EnvironmentConfig.usernameAuthProfessor,
  password: EnvironmentConfig.passwordAuthProfessor,
};
