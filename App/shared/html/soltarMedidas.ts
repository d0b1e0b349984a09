import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {DO_NAVEGADOR} from './manterConteudo';

const IMPORTANTE = /!\s*important/gi;

const propriedades = (nomes: string) => new RegExp(`(^|;)\\s*(?:${nomes})\\s*:[^;]*`, 'gi');
const POSICAO = propriedades('position');
// Without its position an element would still be moved by the others.
const LUGAR = propriedades('position|top|right|bottom|left|transform');
const MEDIDAS = propriedades('(?:min-)?width|(?:min-|max-)?height|aspect-ratio|flex[\\w-]*');
const LIMITES = propriedades('min-\\w+|max-width');
// It stood for the height of an embedded page.
const PROPORCAO = /(^|;)\s*padding[\w-]*\s*:[^;%]*%[^;]*/gi;

/** A coloured bar or square is nothing but its size. */
const flVazio = ({children}: Element) =>
  children.every(child => !('children' in child) && !DomUtils.textContent(child).trim());

/**
 * Pages are written for wide screens: a text with a size or position of its own would run off a phone's. Tables scroll
 * by themselves, and pictures are fitted, which limits of their own would undo.
 */
export function soltarMedidas(document: Document): void {
  const doNavegador = new Set<unknown>();
  for (const element of DomUtils.getElementsByTagName('*', document) as Element[]) {
    const {name, attribs, parent} = element;
    if (DO_NAVEGADOR.test(name) || doNavegador.has(parent)) doNavegador.add(element);
    if (!attribs.style) continue;
    // The renderer takes "red !important" for the name of a colour.
    const estilo = attribs.style.replace(IMPORTANTE, '');
    if (doNavegador.has(element)) {
      attribs.style = estilo.replace(POSICAO, '$1');
      continue;
    }
    attribs.style = estilo.replace(LUGAR, '$1').replace(PROPORCAO, '$1');
    if (name === 'img') attribs.style = attribs.style.replace(LIMITES, '$1');
    else if (!flVazio(element)) attribs.style = attribs.style.replace(MEDIDAS, '$1');
  }
}
