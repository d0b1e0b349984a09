import type {Element} from '@native-html/render';

export type Style = Map<string, string>;

// A ";" within quotation marks or brackets may be part of an address.
const PROPERTY = /(?:[^;"'(]+|"[^"]*"|'[^']*'|\([^()]*\)|["'(])+/g;
/** The renderer would take "color-" and "color_" for "color", so they would bypass the rules for colours. */
const PLAIN_NAME = /^[a-z]+(-[a-z]+)*$/;
// The renderer would take "red !important" for the name of a colour.
const IMPORTANT = /!\s*important/i;

export function readStyle({attribs}: Element): Style {
  const declarations: Style = new Map();
  for (const property of attribs.style?.match(PROPERTY) ?? []) {
    const colon = property.indexOf(':');
    const name = property.slice(0, colon).trim().toLowerCase();
    // Only word processors understand properties that begin with "mso-".
    if (colon < 0 || !PLAIN_NAME.test(name) || name.startsWith('mso-')) continue;
    const value = property.slice(colon + 1).replace(IMPORTANT, '');
    // Moves the property to the end: a "margin" must override a "margin-left" before it.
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
