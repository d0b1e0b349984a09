import {notInDevelopment, outside, university} from '../field.ts';

export const programmes = {
  /** The first of two job portals. The student's course decides which of the two the app opens. */
  empregabilidadeBrotaURL: outside('/parceiros/brota/'),
  /** The sign-in page of the second job portal. The app adds a "?" and the student's token. */
  enderecoAutenticacaoCarrevo: outside('/parceiros/carrevo/HEstAutenticacao.aspx'),
  politicaUrl: notInDevelopment(university('/site/politica-de-privacidade')),
  regrasPalvincoUrl: notInDevelopment(university('/static/palvinco/regras.pdf')),
};
