/**
 * Path prefixes of the services behind the gateway, without the base URL.
 */
export const GatewayApiPrefixes = {
  tokenApi: '/auth-server/oauth/token',
  pushnotificationApi: '/push-notification-api',
  centralCaptacaoStandaloneApi: '/central-captacao-standalone-api',
  appProfessorApi: '/approfessor-bff-frequency-student-api',
} as const;
