import {outside, text, university} from '../field.ts';

export const login = {
  salesforceBaseUrl: outside('/crm'),
  salesforceClientId: text(`${'LOCAL'.repeat(16)}_0_.0`, /^[\w.]{85}$/),
  salesforceClientSecret: text('10CA1'.repeat(13).slice(0, 64), /^[0-9A-F]{64}$/),
  /** For the applicants' screens. With the gateway for trying out changes the last password is used. */
  usernameCaptacao: text('norvel.captacao'),
  passwordCaptacao: text('local'.repeat(10), /^\S{50}$/),
  passwordCaptacaoHmg: text('lohmg'.repeat(10), /^\S{50}$/),
  /** Has the form for a forgotten password. */
  baseFormulariosURL: university('/formularios'),
  baseSiteURL: university('/site'),
};
