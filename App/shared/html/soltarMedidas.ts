import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {type Estilo, gravarEstilo, lerEstilo} from './estilo';
import {DO_NAVEGADOR} from './manterConteudo';

// Each goes once, at its first place.
const PRIMEIROS = ['overflow', 'padding-bottom', 'padding-top', 'padding-right', 'padding-left'];

// Without its position an element would still be moved by the others.
const LUGAR = /^(position|top|right|bottom|left|transform)$/;
const TAMANHO = /^((min-)?width|(min-|max-)?height|aspect-ratio|flex.*)$/;
const LIMITE = /^(min-.*|max-width)$/;

const DISTANCIA = /^(margin|padding)/;
const MAIOR_DISTANCIA = 80;
/** All lines are equally high: those of larger letters would lie over each other. */
export const MAIOR_LETRA = 28;

const MEDIDA = /([\d.]+)([a-z%]*)/gi;
const PONTOS: Record<string, number> = {px: 1, pt: 4 / 3, pc: 16, in: 96, cm: 96 / 2.54, mm: 9.6 / 2.54};
/** In parts of the text's own size. */
const LETRAS: Record<string, number> = {em: 1, rem: 1, '%': 0.01};

/** The renderer takes a centimetre for six. */
function emPontos(propriedade: string, valor: string, fontSize: number): string {
  const flLetra = propriedade.startsWith('font');
  const maior = flLetra ? MAIOR_LETRA : DISTANCIA.test(propriedade) ? MAIOR_DISTANCIA : Infinity;
  return valor.replace(MEDIDA, (medida, numero: string, unidade: string) => {
    if (unidade === '%' && !flLetra) return medida;
    const pontos = Number(numero) * (PONTOS[unidade.toLowerCase()] ?? LETRAS[unidade] * fontSize);
    return pontos ? `${Math.min(pontos, maior)}px` : medida;
  });
}

/** A coloured bar or square is nothing but its size. */
const flVazio = ({children}: Element) =>
  children.every(child => !('children' in child) && !DomUtils.textContent(child).trim());

function soltar(element: Element, estilo: Estilo, fontSize: number) {
  const medidas = element.name === 'img' ? LIMITE : flVazio(element) ? LUGAR : TAMANHO;
  estilo.forEach((valor, propriedade) => {
    // Such a padding stood for the height of an embedded page.
    const flProporcao = propriedade.startsWith('padding') && valor.includes('%');
    if (flProporcao || LUGAR.test(propriedade) || medidas.test(propriedade)) estilo.delete(propriedade);
    else estilo.set(propriedade, emPontos(propriedade, valor, fontSize));
  });
  // The renderer keeps lines under this name alone.
  if (/^(pre|break)-/.test(estilo.get('white-space') ?? '')) estilo.set('white-space', 'pre');
}

/**
 * Pages are written for wide screens: a text with a size or position of its own would run off a phone's. Tables scroll
 * by themselves, and pictures are fitted, which limits of their own would undo.
 */
export function soltarMedidas(document: Document, fontSize: number): void {
  const primeiros = new Set(PRIMEIROS);
  const doNavegador = new Set<unknown>();
  for (const element of DomUtils.getElementsByTagName('*', document) as Element[]) {
    if (DO_NAVEGADOR.test(element.name) || doNavegador.has(element.parent)) doNavegador.add(element);
    const estilo = lerEstilo(element);
    for (const primeiro of primeiros) if (estilo.delete(primeiro)) primeiros.delete(primeiro);
    if (doNavegador.has(element)) estilo.delete('position');
    else soltar(element, estilo, fontSize);
    gravarEstilo(element, estilo);
  }
}
