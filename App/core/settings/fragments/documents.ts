import {text, university} from '../field.ts';

export const documents = {
  /** Legacy host of the declarations, certificates and transcripts. */
  baseSistemasEadDocumentosURL: university('/sistemas-ead'),
  /** The intranet, which shows the digital diplomas. */
  baseURLIntranet: university('/intranet'),
  /** Where anybody can check a diploma. */
  validaDiplomaUrl: university('/site/validar-diploma'),
  /** The university's seat, where the minutes of a graduation are signed. */
  cidadeSede: text('Vila Drovena'),
};
