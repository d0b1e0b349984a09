import {outside, text, university} from '../field.ts';

/**
 * Creates the setting for a token with which the app uploads files of applicants. Each kind of file has its own
 * token.
 */
const uploadToken = (local: string) => text(local, /^[0-9a-f]{32}$/);

export const recruitment = {
  /** The service for people who apply for a course. */
  baseApiDrovenalia: university('/candidato'),
  /** The service for the entrance exam. */
  baseIntegrationURL: university('/integracao'),
  tokenIntegration: text('bG9jYWw.bG9jYWw.bG9jYWw', /^[\w-]+\.[\w-]+\.[\w-]+$/),
  /**
   * The enrolment site, on which people can apply for a course in a web browser. It also has the pictures of the
   * campaigns.
   */
  baseURLInscricoes: university('/inscricoes'),
  /** The university's privacy policy for applicants. */
  urlPoliticaPrivacidadeCaptacao: university('/site/politica-de-privacidade'),
  /** The search page of a map site. The app adds the address to be found as the parameter `q`. */
  urlPesquisaEndereco: outside('/mapa/busca'),
  /** The folder with the rules of the campaigns, on the site for distance learning. */
  urlRegulamentosEad: university('/site/ead/regulamentos/'),
  /** This token and the next two must be kept secret. */
  tokenUploadAproveitamento: uploadToken('a0000000000000000000000000000001'),
  tokenUploadComprovanteVinculo: uploadToken('c0000000000000000000000000000002'),
  /** The token for the selfies of "Trote do Bem", a campaign that gives applicants the first month for free. */
  tokenUploadTroteDoBem: uploadToken('5e1f1e00000000000000000000000003'),
};
