import {raw} from '../../core/http/path';

/** Where each service lies behind the microservice gateway; `tokenApi` is a whole path. */
export const GatewayApiPrefixes = {
  tokenApi: raw('/auth-server/oauth/token'),
  pushnotificationApi: raw('/push-notification-api'),
  /** Recruitment. */
  centralCaptacaoStandaloneApi: raw('/central-captacao-standalone-api'),
  /** Attendance, in the teachers' app. */
  appProfessorApi: raw('/approfessor-bff-frequency-student-api'),
};

export const gatewayHeaders = {'Cache-Control': 'no-cache', Connection: 'keep-alive', Accept: '*/*'};
