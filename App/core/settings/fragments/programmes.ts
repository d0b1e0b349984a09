import {notInDevelopment, outside, university} from '../field.ts';

export const programmes = {
  /** The older job portal. */
  empregabilidadeBrotaURL: outside('/parceiros/brota/'),
  /** The sign-in page of the newer job portal. The app adds "?" and the student's token. */
  enderecoAutenticacaoCarrevo: outside('/parceiros/carrevo/HEstAutenticacao.aspx'),
  politicaUrl: notInDevelopment(university('/site/politica-de-privacidade')),
  regrasPalvincoUrl: notInDevelopment(university('/static/palvinco/regras.pdf')),
};
