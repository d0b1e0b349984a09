import {semDesenvolvimento, text, university} from '../field.ts';

export const backEnds = {
  /** Main gateway: the token service and every prefix of `ApiPrefixes`. */
  baseURL: university('/main'),
  /** Name of the host of the homologation gateway, which no other record's `baseURL` contains. */
  hostHomologacao: text('homologacao.invalid', /^[\w.-]+$/),
  /** Learning environment. */
  baseURLAva: university('/ava'),
  /** Microservice gateway with its OAuth2 server. */
  baseURLMS: university('/ms'),
  msClientId: text('NORVEL_LOCAL', /^[A-Z]+_[A-Z]+$/),
  msClientSecret: text('segredolocal', /^[a-z]+$/),
  /** The students' web portals. */
  baseURLWeb: university('/portal'),
  baseAlunoPresencialURL: semDesenvolvimento(university('/aluno-presencial')),
  baseAlunoEadURL: semDesenvolvimento(university('/aluno-ead')),
  /** Legacy systems: pages, uploads, documents. */
  baseSistemasEadURL: university('/sistemas-ead'),
  sistemasDrovenalia: university('/sistemas'),
  /** Pictures and documents of the app. */
  baseNorvelStatic: university('/static'),
};
