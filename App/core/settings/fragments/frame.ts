import {university} from '../field.ts';

export const frame = {
  /** The university's own privacy policy. */
  politicaPrivacidadeUrl: university('/site/privacidade'),
};
