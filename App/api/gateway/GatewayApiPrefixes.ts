/**
 * The path under which each service is reached through the microservice gateway. `tokenApi` is a complete path, the
 * others are prefixes.
 */
export const GatewayApiPrefixes = {
  tokenApi: '/auth-server/oauth/token',
  pushnotificationApi: '/push-notification-api',
  /** The service for the recruitment of new students. */
  centralCaptacaoStandaloneApi: '/central-captacao-standalone-api',
  /** The service for attendance, which belongs to the teachers' app. */
  appProfessorApi: '/approfessor-bff-frequency-student-api',
} as const;
