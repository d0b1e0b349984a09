import {university} from '../field.ts';

export const frame = {
  politicaPrivacidadeUrl: university('/site/privacidade'),
};
