/** Where each service lies behind the microservice gateway; `tokenApi` is a whole path. */
export const GatewayApiPrefixes = {
  tokenApi: '/auth-server/oauth/token',
  pushnotificationApi: '/push-notification-api',
  /** Recruitment. */
  centralCaptacaoStandaloneApi: '/central-captacao-standalone-api',
  /** Attendance, in the teachers' app. */
  appProfessorApi: '/approfessor-bff-frequency-student-api',
} as const;
