import {outside, semDesenvolvimento, university} from '../field.ts';

export const programmes = {
  empregabilidadeBrotaURL: outside('/brota/'),
  politicaUrl: semDesenvolvimento(university('/site/politica-de-privacidade')),
  regrasPalvincoUrl: semDesenvolvimento(university('/static/palvinco/regras.pdf')),
};
