import {WAITED_FOR} from '../../core/http/deadline';
import {EnvironmentConfig} from '../../core/settings/EnvironmentConfig';
import {requestToken} from './requestToken';

/** Gives access tokens of the microservice gateway; who asks keeps them. */
function create(baseURL: string = EnvironmentConfig.baseURLMS) {
  return {
    /** For a user, or without name and password for the app itself. */
    createToken: (username?: string | null, password?: string | null) =>
      requestToken(
        baseURL,
        username || password
          ? {username: username ?? '', password: password ?? '', grant_type: 'password'}
          : {grant_type: 'client_credentials'},
        WAITED_FOR,
      ),
  };
}

export type GatewayTokenApiClient = ReturnType<typeof create>;

export const GatewayTokenApi = {create};
