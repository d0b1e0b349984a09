import {outside, text, university} from '../field.ts';

const uploadToken = (local: string) => text(local, /^[0-9a-f]{32}$/);

export const recruitment = {
  /** For people who apply for a course. */
  baseApiDrovenalia: university('/candidato'),
  /** For the entrance exam. */
  baseIntegrationURL: university('/integracao'),
  tokenIntegration: text('bG9jYWw.bG9jYWw.bG9jYWw', /^[\w-]+\.[\w-]+\.[\w-]+$/),
  /** Also has the pictures of the campaigns. */
  baseURLInscricoes: university('/inscricoes'),
  urlPoliticaPrivacidadeCaptacao: university('/site/politica-de-privacidade'),
  /** The app adds the address to be found as `q`. */
  urlPesquisaEndereco: outside('/mapa/busca'),
  /** The folder with the rules of the campaigns. */
  urlRegulamentosEad: university('/site/ead/regulamentos/'),
  /** Must be kept secret, like the next two. */
  tokenUploadAproveitamento: uploadToken('a0000000000000000000000000000001'),
  tokenUploadComprovanteVinculo: uploadToken('c0000000000000000000000000000002'),
  /** For the selfies of a campaign that gives applicants the first month for free. */
  tokenUploadTroteDoBem: uploadToken('5e1f1e00000000000000000000000003'),
};
