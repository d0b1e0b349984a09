import {outside, text, university} from '../field.ts';

export const recruitment = {
  /** Candidate API. */
  baseApiDrovenalia: university('/candidato'),
  /** Diagnostic entrance exam. */
  baseIntegrationURL: university('/integracao'),
  tokenIntegration: text('bG9jYWw.bG9jYWw.bG9jYWw', /^[\w-]+\.[\w-]+\.[\w-]+$/),
  /** The enrolment site: applications on the web, and the campaigns' banners. */
  baseURLInscricoes: university('/inscricoes'),
  /** What the university does with an applicant's personal data. */
  urlPoliticaPrivacidadeCaptacao: university('/site/politica-de-privacidade'),
  /** Web search on a map: the address looked for follows as `q`. */
  urlPesquisaEndereco: outside('/mapa/busca'),
  /** Regulations of the campaigns, on the site for distance learning. */
  urlRegulamentosEad: university('/site/ead/regulamentos/'),
};
