import {outside, university} from '../field.ts';

export const freshman = {
  /** The welcome page for students of distance learning. */
  boasVindasEadURL: university('/material-digital/bem-vindo'),
  instagramURL: outside('/site/instagram'),
  /** The page about exchange programmes and partner universities. */
  internacionalizacaoURL: university('/site/internacionalizacao'),
  /** The sign-in page of the digital library. */
  entradaBibliotecaDigitalURL: outside('/site/biblioteca-digital'),
  /** The page about the tutoring programme. */
  monitoriaTavessaURL: university('/site/monitoria-tavessa'),
};
