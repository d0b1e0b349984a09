import {outside, text, university} from '../field.ts';

export const subjects = {
  /** The folder with the files of video classes. */
  baseWebClassDownloadURL: university('/webclass-files/'),
  baseLinkWebClass: university('/webclass'),
  /** Where in a digest each key for a video class begins, as on the server of the class. */
  inicioChaveTransmissao: text('3', /^(\d|1[0-5])$/),
  inicioChaveCliente: text('9', /^(\d|1[0-5])$/),
  baseMaterialDigital: university('/material-digital'),
  /** Video sites get it as the address of the page that shows their video. */
  baseURLApp: university('/app'),
  /** The app adds the video's id. */
  urlEmbedYoutube: outside('/youtube/embed/'),
  /** The app adds the video's id. */
  urlEmbedVimeo: outside('/vimeo/video/'),
  /** The complete address of the page with the answers of the mock exams. */
  baseUrlGabarito: university('/sistemas/bancoDeQuestoes/webservice/impressao/avaliacao-digital-copia.php'),
  baseApiDisciplinaKestraboni: outside('/kestraboni/disciplina'),
  baseApiAreaSeguraKestraboni: outside('/kestraboni/area-segura'),
};
