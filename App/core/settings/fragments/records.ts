import {university} from '../field.ts';

/** Legacy host of the certificates. Ordinary ones always come from production. */
export const records = {
  baseCertificadosURL: university('/sistemas-ead'),
  baseCertificadosHomologacaoURL: university('/sistemas-ead'),
};
