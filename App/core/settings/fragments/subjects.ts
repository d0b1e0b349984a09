import {outside, university} from '../field.ts';

export const subjects = {
  /** Files of classes. */
  baseWebClassDownloadURL: university('/webclass-files/'),
  baseLinkWebClass: university('/webclass'),
  baseMaterialDigital: university('/material-digital'),
  /** The university's web address for the app, which embedded videos name as their origin. */
  baseURLApp: university('/app'),
  /** Embed page of a YouTube video: its id follows. */
  urlEmbedYoutube: outside('/youtube/embed/'),
  /** Answer key of the mock exams: a full address. */
  baseUrlGabarito: university('/gabarito/avaliacao-digital-copia.php'),
  /** The sister institution. */
  baseApiDisciplinaKestraboni: outside('/kestraboni/disciplina'),
  baseApiAreaSeguraKestraboni: outside('/kestraboni/area-segura'),
};
