import {university} from '../field.ts';

/**
 * The older system that serves certificates, in production and for homologation. Ordinary certificates always come
 * from production.
 */
export const records = {
  baseCertificadosURL: university('/sistemas-ead'),
  baseCertificadosHomologacaoURL: university('/sistemas-ead'),
};
