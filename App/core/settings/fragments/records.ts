import {university} from '../field.ts';

/**
 * The older system that serves certificates. The second address is its copy for homologation, where the university
 * tries out changes. Test builds use the copy for certificates of competences, but not for ordinary ones.
 */
export const records = {
  baseCertificadosURL: university('/sistemas-ead'),
  baseCertificadosHomologacaoURL: university('/sistemas-ead'),
};
