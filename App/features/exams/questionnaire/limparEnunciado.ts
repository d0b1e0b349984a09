import {mudarPrimeiraTag} from '../../../shared/html/limparTags';

const ESTILO = /\sstyle\s*=\s*(?:"[^"]*"|'[^']*')/i;
const DISTANCIA = /(?:margin|padding).+?;/;

/** Takes the first margin or padding, which was meant for a wide page, out of a statement's styles. */
export const limparEnunciado = (html: string): string =>
  mudarPrimeiraTag(html, tag => tag.replace(ESTILO, estilo => estilo.replace(DISTANCIA, '')));
