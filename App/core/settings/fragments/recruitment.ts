import {outside, text, university} from '../field.ts';

/** What an applicant sends to the legacy systems goes out with the token of its kind. */
const tokenDeEnvio = (local: string) => text(local, /^[0-9a-f]{32}$/);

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
  /** Secret, as the next two are. */
  tokenUploadAproveitamento: tokenDeEnvio('a0000000000000000000000000000001'),
  tokenUploadComprovanteVinculo: tokenDeEnvio('c0000000000000000000000000000002'),
  /** Selfies of the campaign that gives the first month. */
  tokenUploadTroteDoBem: tokenDeEnvio('5e1f1e00000000000000000000000003'),
};
