/*
 * Answers the general addresses of the website with titled pages. The key with a placeholder
 * covers other addresses of a single part, under the home page's title.
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /': page('Drovenalia'),
  'GET /atendimento/': page('Central de Atendimento Drovenalia'),
  'GET /politica-de-privacidade': page('Política de privacidade'),
  'GET /game': page('Game'),
  'GET /validar-diploma': page('Consulta pública de diplomas'),
  'GET /campanhas/NorvelApp': page('Fale com a gente'),
  'GET /ead/regulamentos/': page('Regulamentos'),
  'GET /{pagina}': page('Drovenalia'),
} satisfies Answers;
