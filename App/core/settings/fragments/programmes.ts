import {outside, semDesenvolvimento, university} from '../field.ts';

export const programmes = {
  /** The older employability portal. */
  empregabilidadeBrotaURL: outside('/parceiros/brota/'),
  /** Sign-in page of the employability portal: the student's token follows as its whole query. */
  enderecoAutenticacaoCarrevo: outside('/parceiros/carrevo/HEstAutenticacao.aspx'),
  politicaUrl: semDesenvolvimento(university('/site/politica-de-privacidade')),
  regrasPalvincoUrl: semDesenvolvimento(university('/static/palvinco/regras.pdf')),
};
