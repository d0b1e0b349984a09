import {text, university} from '../field.ts';

export const documents = {
  /** The system that serves declarations, certificates and transcripts. */
  baseSistemasEadDocumentosURL: university('/sistemas-ead'),
  /** The intranet, which shows the digital diplomas. */
  baseURLIntranet: university('/intranet'),
  /** The public page on which anybody can check whether a diploma is genuine. */
  validaDiplomaUrl: university('/site/validar-diploma'),
  /** The city where the university has its seat. It is printed on the record of a graduation ceremony. */
  cidadeSede: text('Vila Drovena'),
};
