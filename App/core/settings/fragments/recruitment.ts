import {outside, text, university} from '../field.ts';

/** A token with which the older systems accept files from applicants. Each kind of file has its own. */
const uploadToken = (local: string) => text(local, /^[0-9a-f]{32}$/);

export const recruitment = {
  /** The service for people who apply for a course. */
  baseApiDrovenalia: university('/candidato'),
  /** The service for the entrance exam. */
  baseIntegrationURL: university('/integracao'),
  tokenIntegration: text('bG9jYWw.bG9jYWw.bG9jYWw', /^[\w-]+\.[\w-]+\.[\w-]+$/),
  /** The enrolment site, with the web version of the application and the pictures of the campaigns. */
  baseURLInscricoes: university('/inscricoes'),
  /** The university's privacy policy for applicants. */
  urlPoliticaPrivacidadeCaptacao: university('/site/politica-de-privacidade'),
  /** The search of a map site. The app adds the address to be found as `q`. */
  urlPesquisaEndereco: outside('/mapa/busca'),
  /** The folder with the rules of the campaigns, on the site for distance learning. */
  urlRegulamentosEad: university('/site/ead/regulamentos/'),
  /** A secret, like the next two tokens. */
  tokenUploadAproveitamento: uploadToken('a0000000000000000000000000000001'),
  tokenUploadComprovanteVinculo: uploadToken('c0000000000000000000000000000002'),
  /** For the selfies of a campaign ("Trote do Bem") that gives applicants the first month for free. */
  tokenUploadTroteDoBem: uploadToken('5e1f1e00000000000000000000000003'),
};
