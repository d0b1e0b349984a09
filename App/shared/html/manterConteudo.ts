import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {isDrawn} from './elementModels';
import {parentsOf} from './parentsOf';

const SEM_TEXTO = /^(style|template|title|datalist)$/;
// A browser shows them closed.
const FECHADO = /^(details|dialog|select)$/;
const BLOCO = /^(center|form|fieldset|legend|summary|optgroup|option|caption)$/;
/** What a browser draws within a text. */
export const DO_NAVEGADOR = /^(table|svg|math|video|audio)$/;

const RAISED = /^su[bp]$/;
/** "2" to the power of "x²" needs two of them. Each moves its text by a line: a hundred would lay it over other texts. */
const isRaisedTooFar = (element: Element) =>
  RAISED.test(element.name) && parentsOf(element).filter(({name}) => RAISED.test(name)).length > 1;

/**
 * The renderer would drop each element that it doesn't know, with all that it holds. A browser draws tables, drawings
 * and printed pages, and knows them all.
 */
export function manterConteudo(document: Document, flPagina = false): void {
  const doNavegador = new Set<unknown>(flPagina ? [document] : []);
  for (const element of DomUtils.getElementsByTagName('*', document) as Element[]) {
    const flDoNavegador = doNavegador.has(element.parent);
    // The settings of a word processor, which a browser would show as text.
    if (element.name === 'xml' || (!flDoNavegador && SEM_TEXTO.test(element.name))) {
      DomUtils.removeElement(element);
    } else if (FECHADO.test(element.name)) {
      element.name = 'div';
    } else if (!flDoNavegador && (!isDrawn(element.name) || isRaisedTooFar(element))) {
      element.name = BLOCO.test(element.name) ? 'div' : 'span';
    }
    // Without them a sound shows nothing, and a video can't be started.
    if (/^(video|audio)$/.test(element.name)) element.attribs.controls = '';
    if (flDoNavegador || DO_NAVEGADOR.test(element.name)) doNavegador.add(element);
  }
}
