import {text, university} from '../field.ts';

export const recruitment = {
  /** Candidate API. */
  baseApiDrovenalia: university('/candidato'),
  /** Diagnostic entrance exam. */
  baseIntegrationURL: university('/integracao'),
  tokenIntegration: text('bG9jYWw.bG9jYWw.bG9jYWw', /^[\w-]+\.[\w-]+\.[\w-]+$/),
};
