import {notInDevelopment, text, university} from '../field.ts';

export const backEnds = {
  /** The main gateway. It offers the token service and the services listed in `ApiPrefixes`. */
  baseURL: university('/main'),
  /**
   * The host name of the homologation gateway, where the university tries out changes. A `baseURL` that contains it
   * marks a test build.
   */
  hostHomologacao: text('homologacao.invalid', /^[\w.-]+$/),
  /** The learning environment, which holds the subjects' classes and exercises. */
  baseURLAva: university('/ava'),
  /**
   * The gateway of the university's newer services. To use them the app needs a token, which it requests with the
   * client id and the secret below.
   */
  baseURLMS: university('/ms'),
  msClientId: text('NORVEL_LOCAL', /^[A-Z]+_[A-Z]+$/),
  msClientSecret: text('segredolocal', /^[a-z]+$/),
  /** The students' web portals. */
  baseURLWeb: university('/portal'),
  baseAlunoPresencialURL: notInDevelopment(university('/aluno-presencial')),
  baseAlunoEadURL: notInDevelopment(university('/aluno-ead')),
  /** Older systems of the university that serve pages and documents and receive uploads. */
  baseSistemasEadURL: university('/sistemas-ead'),
  sistemasDrovenalia: university('/sistemas'),
  /** The folder with the app's pictures and documents. */
  baseNorvelStatic: university('/static'),
};
