import {notInDevelopment, text, university} from '../field.ts';

export const backEnds = {
  /** The main gateway, with the services in `ApiPrefixes`. */
  baseURL: university('/main'),
  /** The host name of the gateway for trying out changes. `isDevOuHmg` tells whether `baseURL` contains it. */
  hostHomologacao: text('homologacao.invalid', /^[\w.-]+$/),
  /** The learning environment. */
  baseURLAva: university('/ava'),
  /** The gateway of the newer services. The next two settings get its tokens. */
  baseURLMS: university('/ms'),
  msClientId: text('NORVEL_LOCAL', /^[A-Z]+_[A-Z]+$/),
  msClientSecret: text('segredolocal', /^[a-z]+$/),
  /** The students' web portals. */
  baseURLWeb: university('/portal'),
  baseAlunoPresencialURL: notInDevelopment(university('/aluno-presencial')),
  baseAlunoEadURL: notInDevelopment(university('/aluno-ead')),
  /** Older systems with pages, documents and uploads. */
  baseSistemasEadURL: university('/sistemas-ead'),
  sistemasDrovenalia: university('/sistemas'),
  /** The folder with the app's pictures and documents. */
  baseNorvelStatic: university('/static'),
};
