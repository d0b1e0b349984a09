import {EnvironmentConfig} from '../../core/settings/EnvironmentConfig';

/** The app's own account at the attendance back end: it stands in no log and no storage. */
export const contaProfessor = {
  username: EnvironmentConfig.usernameAuthProfessor,
  password: EnvironmentConfig.passwordAuthProfessor,
};
