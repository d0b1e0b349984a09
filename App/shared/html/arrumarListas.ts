import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {desembrulhar} from './desembrulhar';
import {lerEstilo, mudarEstilo} from './estilo';
import {DO_NAVEGADOR} from './manterConteudo';
import {parentsOf} from './parentsOf';

type Filho = Element['children'][number];

const LISTA = /^[ou]l$/;
const TIPO = /none|disc|circle|square|decimal|(lower|upper)-(roman|alpha|latin|greek)/i;
const TIPOS: Record<string, string> = {
  1: 'decimal',
  I: 'upper-roman',
  i: 'lower-roman',
  A: 'upper-alpha',
  a: 'lower-alpha',
};
const MARCAS = ['disc', 'circle', 'square'];

const flItem = (filho: object) => 'name' in filho && filho.name === 'li';

/** A font or a box may stand around the items of a list. */
function semEmbrulho(filho: Filho): Filho[] {
  if (!('attribs' in filho) || flItem(filho) || LISTA.test(filho.name) || DO_NAVEGADOR.test(filho.name))
    return [filho];
  const conteudo = filho.children.flatMap(semEmbrulho);
  return conteudo.some(flItem) ? conteudo : [filho];
}

function soltarItens(lista: Element) {
  for (const filho of [...lista.children]) {
    const conteudo = semEmbrulho(filho);
    if (!conteudo.includes(filho)) desembrulhar(filho as Element, conteudo);
  }
}

/** The renderer counts all that a list holds, and draws each as an item. */
function soltarDaLista(lista: Element) {
  let item: Element | undefined;
  for (const filho of [...lista.children]) {
    if (flItem(filho)) item = filho as Element;
    else if (item) DomUtils.appendChild(item, filho);
    else DomUtils.prepend(lista, filho);
  }
  if (!item) DomUtils.removeElement(lista);
}

/** A list right below another one, as if they were one. */
function continuar(lista: Element): Element {
  const seguinte = lista.cloneNode();
  mudarEstilo(lista, 'margin-bottom', '0');
  mudarEstilo(seguinte, 'margin-top', '0');
  DomUtils.append(lista, seguinte);
  return seguinte;
}

function tipoDe(element: Element): string | undefined {
  const estilo = lerEstilo(element);
  const declarado = estilo.get('list-style-type') ?? estilo.get('list-style') ?? '';
  const {type = ''} = element.attribs;
  return TIPO.exec(declarado)?.[0] ?? TIPOS[type] ?? TIPO.exec(type)?.[0];
}

function tipoHabitual(lista: Element): string {
  const nivel = parentsOf(lista).filter(({name}) => LISTA.test(name)).length;
  return lista.name === 'ol' ? 'decimal' : MARCAS[Math.min(nivel, 2)];
}

const inteiro = (texto = '', senao: number) => Number(/^\s*(-?\d{1,6})(?!\d)/.exec(texto)?.[1] ?? senao);

/** The renderer counts on from a list's start, in one kind: an item of another number or kind begins a list anew. */
function numerar(lista: Element) {
  const tipoDaLista = tipoDe(lista) ?? tipoHabitual(lista);
  let parte = lista;
  let [numero, tipo] = [inteiro(lista.attribs.start, 1), ''];
  for (const item of [...lista.children] as Element[]) {
    const proprio = inteiro(item.attribs.value, numero);
    const tipoDoItem = tipoDe(item) ?? tipoDaLista;
    if (proprio !== numero || tipoDoItem !== tipo) {
      if (tipo) parte = continuar(parte);
      parte.attribs.start = String(proprio);
      mudarEstilo(parte, 'list-style-type', tipoDoItem);
    }
    if (parte !== lista) DomUtils.appendChild(parte, item);
    [numero, tipo] = [proprio + 1, tipoDoItem];
  }
}

/** Each list gets the numbers that its author saw. */
export function arrumarListas(document: Document): void {
  for (const lista of DomUtils.getElementsByTagName(name => LISTA.test(name), document)) {
    soltarItens(lista);
    soltarDaLista(lista);
    numerar(lista);
  }
}
