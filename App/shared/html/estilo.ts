import type {Element} from '@native-html/render';

import {hasInheritedName} from './hasInheritedName';

/** What a `style` tells: values by the names of their properties. */
export type Estilo = Map<string, string>;

// An address in a value may hold a ";".
const PROPRIEDADE = /(?:[^;"'(]+|"[^"]*"|'[^']*'|\([^()]*\)|["'(])+/g;
/** The renderer also takes "color-" and "color_" for "color", so no rule for a property would hold. */
const PLAIN_NAME = /^[a-z]+(-[a-z]+)*$/;
// The renderer takes "red !important" for the name of a colour.
const IMPORTANTE = /!\s*important/i;
// Nobody needs more. The time of the renderer and the phone grows with their square, and with a higher power of the
// digits of a colour.
const MAIS_PROPRIEDADES = 100;
const SEM_FIM = /[^]{200}|\d{20}/;

export function lerEstilo({attribs}: Element): Estilo {
  const estilo: Estilo = new Map();
  for (const propriedade of attribs.style?.match(PROPRIEDADE)?.slice(0, MAIS_PROPRIEDADES) ?? []) {
    const fim = propriedade.indexOf(':');
    const nome = propriedade.slice(0, fim).trim().toLowerCase();
    // A word processor talks to itself in half of them.
    if (fim < 0 || !PLAIN_NAME.test(nome) || nome.startsWith('mso-') || SEM_FIM.test(propriedade)) continue;
    // The renderer would end the value at any ";", also within quotes, and read what follows as a property of its own.
    // To a browser, which draws the tables, the escaped one is the same.
    const valor = propriedade
      .slice(fim + 1)
      .replace(IMPORTANTE, '')
      .replaceAll(';', '\\3b ');
    if (hasInheritedName(valor)) continue;
    // The last one holds, at its own place: "margin" takes back a "margin-left" before it.
    estilo.delete(nome);
    estilo.set(nome, valor.trim());
  }
  return estilo;
}

export function gravarEstilo({attribs}: Element, estilo: Estilo): void {
  let style = '';
  estilo.forEach((valor, nome) => (style += `${nome}:${valor};`));
  if (style || attribs.style) attribs.style = style;
}

export function mudarEstilo(element: Element, nome: string, valor: string): void {
  const estilo = lerEstilo(element);
  estilo.delete(nome);
  gravarEstilo(element, estilo.set(nome, valor));
}
