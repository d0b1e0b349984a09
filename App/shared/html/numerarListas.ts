import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

const NUMERACAO: Record<string, string> = {
  I: 'upper-roman',
  i: 'lower-roman',
  A: 'upper-alpha',
  a: 'lower-alpha',
};

/** The renderer knows Roman numbers and letters by their style only, and hands it down to the lists within. */
export function numerarListas(document: Document): void {
  const listas: Element[] = DomUtils.getElementsByTagName(name => name === 'ol' || name === 'ul', document);
  const numeracaoDe = ({name, attribs}: Element) => name === 'ol' && NUMERACAO[attribs.type];
  if (!listas.some(numeracaoDe)) return;
  for (const lista of listas) {
    const tipo = numeracaoDe(lista) || (lista.name === 'ul' ? 'disc' : 'decimal');
    lista.attribs.style = `list-style-type:${tipo};${lista.attribs.style ?? ''}`;
  }
}
