import {outside, text, university} from '../field.ts';

export const subjects = {
  /** The folder with the files of video classes. */
  baseWebClassDownloadURL: university('/webclass-files/'),
  baseLinkWebClass: university('/webclass'),
  /**
   * The page of a video class expects two keys, each cut out of a digest. These numbers tell at which character of
   * the digest each key begins. The server of that page uses the same numbers.
   */
  inicioChaveTransmissao: text('3', /^(\d|1[0-5])$/),
  inicioChaveCliente: text('9', /^(\d|1[0-5])$/),
  baseMaterialDigital: university('/material-digital'),
  /** The app's own web address. Video sites get it as the address of the page that shows their video. */
  baseURLApp: university('/app'),
  /** The address of an embedded YouTube video. The app adds the video's id. */
  urlEmbedYoutube: outside('/youtube/embed/'),
  /** The address of an embedded Vimeo video. The app adds the video's id. */
  urlEmbedVimeo: outside('/vimeo/video/'),
  /** The complete address of the page with the answers of the mock exams. */
  baseUrlGabarito: university('/gabarito/avaliacao-digital-copia.php'),
  /** Services of the university's sister institution. */
  baseApiDisciplinaKestraboni: outside('/kestraboni/disciplina'),
  baseApiAreaSeguraKestraboni: outside('/kestraboni/area-segura'),
};
