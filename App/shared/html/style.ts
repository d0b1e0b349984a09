import type {Element} from '@native-html/render';

import {hasInheritedName} from './hasInheritedName';

/** What a `style` tells: values by the names of their properties. */
export type Style = Map<string, string>;

// An address in a value may hold a ";".
const PROPERTY = /(?:[^;"'(]+|"[^"]*"|'[^']*'|\([^()]*\)|["'(])+/g;
/** The renderer also takes "color-" and "color_" for "color", so no rule for a property would hold. */
const PLAIN_NAME = /^[a-z]+(-[a-z]+)*$/;
// The renderer takes "red !important" for the name of a colour.
const IMPORTANT = /!\s*important/i;
// Nobody needs more. The time of the renderer and the phone grows with their square, and with a higher power of the
// digits of a colour.
const MAX_PROPERTIES = 100;
const ENDLESS = /[^]{200}|\d{20}/;

export function readStyle({attribs}: Element): Style {
  const declarations: Style = new Map();
  for (const property of attribs.style?.match(PROPERTY)?.slice(0, MAX_PROPERTIES) ?? []) {
    const colon = property.indexOf(':');
    const name = property.slice(0, colon).trim().toLowerCase();
    // A word processor talks to itself in half of them.
    if (colon < 0 || !PLAIN_NAME.test(name) || name.startsWith('mso-') || ENDLESS.test(property)) continue;
    // The renderer would end the value at any ";", also within quotes, and read what follows as a property of its own.
    // To a browser, which draws the tables, the escaped one is the same.
    const value = property
      .slice(colon + 1)
      .replace(IMPORTANT, '')
      .replaceAll(';', '\\3b ');
    if (hasInheritedName(value)) continue;
    // The last one holds, at its own place: "margin" takes back a "margin-left" before it.
    declarations.delete(name);
    declarations.set(name, value.trim());
  }
  return declarations;
}

export function writeStyle({attribs}: Element, declarations: Style): void {
  let style = '';
  declarations.forEach((value, name) => (style += `${name}:${value};`));
  if (style || attribs.style) attribs.style = style;
}

export function changeStyle(element: Element, name: string, value: string): void {
  const declarations = readStyle(element);
  declarations.delete(name);
  writeStyle(element, declarations.set(name, value));
}
