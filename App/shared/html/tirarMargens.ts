import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {mudarEstilo} from './estilo';
import {DO_NAVEGADOR} from './manterConteudo';

function tirarNaPonta({children}: Document | Element, margem: string, ponta: 0 | -1) {
  const filho = children.filter(child => 'children' in child || DomUtils.textContent(child).trim()).at(ponta);
  if (!filho || !('attribs' in filho) || DO_NAVEGADOR.test(filho.name)) return;
  mudarEstilo(filho, margem, '0');
  // What an item holds has its own turn.
  if (filho.name !== 'li') tirarNaPonta(filho, margem, ponta);
}

/** What stands around a text, or beside an item's number, keeps its own distance. */
export function tirarMargens(document: Document): void {
  for (const texto of [document, ...(DomUtils.getElementsByTagName('li', document) as Element[])]) {
    tirarNaPonta(texto, 'margin-top', 0);
    tirarNaPonta(texto, 'margin-bottom', -1);
  }
}
