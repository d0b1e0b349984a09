import {university} from '../field.ts';

export const records = {
  baseCertificadosURL: university('/sistemas-ead'),
  /** For certificates of competence, unless the build is for production. */
  baseCertificadosHomologacaoURL: university('/sistemas-ead'),
};
