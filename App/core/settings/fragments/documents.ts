import {text, university} from '../field.ts';

export const documents = {
  /** Serves declarations, certificates and transcripts. */
  baseSistemasEadDocumentosURL: university('/sistemas-ead'),
  /** Shows the digital diplomas. */
  baseURLIntranet: university('/intranet'),
  validaDiplomaUrl: university('/site/validar-diploma'),
  /** Shown on the record of a graduation ceremony. */
  cidadeSede: text('Vila Drovena'),
};
