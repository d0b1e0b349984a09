import {outside, text, university} from '../field.ts';

export const login = {
  /** The university's customer management system (CRM). */
  salesforceBaseUrl: outside('/crm'),
  salesforceClientId: text(`${'LOCAL'.repeat(16)}_0_.0`, /^[\w.]{85}$/),
  salesforceClientSecret: text('10CA1'.repeat(13).slice(0, 64), /^[0-9A-F]{64}$/),
  /**
   * The account with which the screens for applicants sign in. Builds that talk to the homologation gateway, where
   * the university tries out changes, use `passwordCaptacaoHmg`.
   */
  usernameCaptacao: text('norvel.captacao'),
  passwordCaptacao: text('local'.repeat(10), /^\S{50}$/),
  passwordCaptacaoHmg: text('lohmg'.repeat(10), /^\S{50}$/),
  /** The server with the form for a forgotten password. */
  baseFormulariosURL: university('/formularios'),
  /** The university's public site. */
  baseSiteURL: university('/site'),
};
