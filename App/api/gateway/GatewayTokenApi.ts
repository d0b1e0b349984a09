import {WAITED_FOR} from '@/core/http/deadline';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {once} from '../once';
import {requestToken} from './requestToken';

/** Creates a client that gets access tokens of the microservice gateway. The caller has to store them. */
function create() {
  return {
    /** Gets a token for a user or, without name and password, for the app itself. */
    createToken: (username?: string | null, password?: string | null) =>
      requestToken(
        EnvironmentConfig.baseURLMS,
        username || password
          ? {username: username ?? '', password: password ?? '', grant_type: 'password'}
          : {grant_type: 'client_credentials'},
        WAITED_FOR,
      ),
  };
}

export type GatewayTokenApiClient = ReturnType<typeof create>;

export const gatewayTokenApi = once(create);
