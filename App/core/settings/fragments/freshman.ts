/*
 * Holds web addresses for the local server: `university` ones use its own address, `outside` ones
 * its second name.
 */
import {outside, university} from '../field.ts';

export const freshman = {
  boasVindasEadURL: university('/material-digital/bem-vindo'),
  instagramURL: outside('/site/instagram'),
  internacionalizacaoURL: university('/site/internacionalizacao'),
  entradaBibliotecaDigitalURL: outside('/site/biblioteca-digital'),
  monitoriaTavessaURL: university('/site/monitoria-tavessa'),
};
