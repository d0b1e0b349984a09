import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/** The account with which the app itself signs in to the attendance back end. It must not be logged or stored. */
export const contaProfessor = {
  username: EnvironmentConfig.usernameAuthProfessor,
  password: EnvironmentConfig.passwordAuthProfessor,
};
