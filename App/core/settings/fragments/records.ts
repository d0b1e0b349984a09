import {university} from '../field.ts';

/**
 * The older system that serves certificates, and its copy for homologation, where the university tries out changes.
 * Test builds get certificates of competences from the copy, but ordinary certificates from the first address.
 */
export const records = {
  baseCertificadosURL: university('/sistemas-ead'),
  baseCertificadosHomologacaoURL: university('/sistemas-ead'),
};
