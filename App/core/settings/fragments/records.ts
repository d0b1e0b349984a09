import {university} from '../field.ts';

/**
 * The system that serves certificates, and the copy of it in which the university tries out changes. The app uses the
 * copy only in test builds, and only for certificates of professional competences.
 */
export const records = {
  baseCertificadosURL: university('/sistemas-ead'),
  baseCertificadosHomologacaoURL: university('/sistemas-ead'),
};
