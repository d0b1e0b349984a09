import {outside, text, university} from '../field.ts';

export const subjects = {
  /** Files of classes. */
  baseWebClassDownloadURL: university('/webclass-files/'),
  baseLinkWebClass: university('/webclass'),
  /** Where the two keys of the class page start in their digests: agreed with its server. */
  inicioChaveTransmissao: text('3', /^(\d|1[0-5])$/),
  inicioChaveCliente: text('9', /^(\d|1[0-5])$/),
  baseMaterialDigital: university('/material-digital'),
  /** The university's web address for the app, which embedded videos name as their origin. */
  baseURLApp: university('/app'),
  /** Embed page of a YouTube video: its id follows. */
  urlEmbedYoutube: outside('/youtube/embed/'),
  /** Embed page of a Vimeo video: its id follows. */
  urlEmbedVimeo: outside('/vimeo/video/'),
  /** Answer key of the mock exams: a full address. */
  baseUrlGabarito: university('/gabarito/avaliacao-digital-copia.php'),
  /** The sister institution. */
  baseApiDisciplinaKestraboni: outside('/kestraboni/disciplina'),
  baseApiAreaSeguraKestraboni: outside('/kestraboni/area-segura'),
};
