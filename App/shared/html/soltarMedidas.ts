import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {type Estilo, gravarEstilo, lerEstilo} from './estilo';
import {DO_NAVEGADOR} from './manterConteudo';

// Without its position an element would still be moved by the others.
const LUGAR = /^(position|top|right|bottom|left|transform|min-width)$/;
const TAMANHO = /^((min-)?width|(min-|max-)?height|aspect-ratio|flex.*)$/;
const LIMITE = /^(min-.*|max-width)$/;
const NUMBER = /^(font|letter|line|border)/;
/** For these a phone takes only numbers: "auto", or a part of the text's size, would crash the app. */
const isNoNumber = (property: string, value: string) =>
  NUMBER.test(property) &&
  (/\bauto\b/i.test(value) || (property === 'letter-spacing' && value.includes('%')));

const DISTANCIA = /^(margin|padding)/;
/** Distances up to this one are kept. */
const KEPT_DISTANCE = 80;
const LARGEST_DISTANCE = 120;
/** All lines are equally high: those of larger letters would lie over each other. */
export const MAIOR_LETRA = 28;

// Within `font` the renderer also takes sizes below zero, which draw lines over what stands above them, and "1e9px".
// It reads "500 px", "5e+2px" and "30ex", too.
const MEDIDA = /([-+]?[\d.]+(?:e[-+]?\d+)?)\s*([a-z%]*)/gi;
const PONTOS: Record<string, number> = {px: 1, pt: 4 / 3, pc: 16, in: 96, cm: 96 / 2.54, mm: 9.6 / 2.54};
/** In parts of the text's own size. */
const LETRAS: Record<string, number> = {em: 1, rem: 1, ex: 0.5, ch: 0.5, '%': 0.01};

/** A quarter remains of what goes beyond: each level of an indented program must still stand further in than the last. */
function distanceOnPhone(points: number): number {
  const beyond = Math.max(points - KEPT_DISTANCE, 0);
  return Math.min(points - beyond + beyond / 4, LARGEST_DISTANCE);
}

const letterOnPhone = (points: number) => Math.min(points, MAIOR_LETRA);

/** The renderer takes a centimetre for six. */
function emPontos(propriedade: string, valor: string, fontSize: number): string {
  const flLetra = propriedade.startsWith('font');
  const onPhone = flLetra ? letterOnPhone : DISTANCIA.test(propriedade) ? distanceOnPhone : Number;
  return valor.replace(MEDIDA, (medida, numero: string, unidade: string) => {
    if (unidade === '%' && !flLetra) return medida;
    const pontos = Number(numero) * (PONTOS[unidade.toLowerCase()] ?? LETRAS[unidade] * fontSize);
    return pontos ? `${onPhone(Math.max(pontos, 0))}px` : medida;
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
    if (flProporcao || LUGAR.test(propriedade) || medidas.test(propriedade) || isNoNumber(propriedade, valor))
      estilo.delete(propriedade);
    else estilo.set(propriedade, emPontos(propriedade, valor, fontSize));
  });
  // A bar that is wider than the text would lie over what stands beside it.
  if (estilo.has('width') && element.name !== 'img') estilo.set('max-width', '100%');
  // The renderer keeps lines under this name alone.
  if (/^(pre|break)-/.test(estilo.get('white-space') ?? '')) estilo.set('white-space', 'pre');
}

/**
 * Pages are written for wide screens: a text with a size or position of its own would run off a phone's. Tables scroll
 * by themselves, and pictures are fitted, which limits of their own would undo.
 */
export function soltarMedidas(document: Document, fontSize: number): void {
  const doNavegador = new Set<unknown>();
  for (const element of DomUtils.getElementsByTagName('*', document) as Element[]) {
    if (DO_NAVEGADOR.test(element.name) || doNavegador.has(element.parent)) doNavegador.add(element);
    const estilo = lerEstilo(element);
    if (doNavegador.has(element)) estilo.delete('position');
    else soltar(element, estilo, fontSize);
    gravarEstilo(element, estilo);
  }
}
