import {outside, university} from '../field.ts';

export const freshman = {
  /** Welcome page for distance-learning students, on the site of the digital books. */
  boasVindasEadURL: university('/material-digital/bem-vindo'),
  /** The university's Instagram profile. */
  instagramURL: outside('/site/instagram'),
  /** Exchanges and partner universities. */
  internacionalizacaoURL: university('/site/internacionalizacao'),
  /** Sign-in page of the digital library, which leads on to its books. */
  entradaBibliotecaDigitalURL: outside('/site/biblioteca-digital'),
  /** The tutoring programme. */
  monitoriaTavessaURL: university('/site/monitoria-tavessa'),
};
