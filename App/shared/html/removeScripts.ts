import type {Document, Element} from '@native-html/render';
import {DomUtils, ElementType} from 'htmlparser2';

import {completeAddress} from '@/core/platform/phone/completeAddress';
import {schemeOf} from '@/core/platform/phone/forbiddenAddress';
import {ALLOW, SANDBOX_OUTSIDE} from '../web/sandbox';
import {hasInheritedName} from './hasInheritedName';

/**
 * Returns an address if it belongs to the web, and otherwise undefined. An address that begins with "//" gets https.
 */
function webAddress(address = ''): string | undefined {
  const text = address.trim();
  if (text.startsWith('//')) return `https:${text}`;
  return ['http', 'https'].includes(schemeOf(text) ?? '') ? text : undefined;
}

// Elements that run or load something, or that lead to another page by themselves. Also elements whose content a
// browser reads in another way than this parser does, because a script could be hidden there.
const REMOVED = /(^|:)(script|meta|base|embed|noscript|noembed|noframes)$/i;
const SOURCE_TEXT = /^(xmp|plaintext)$/;

/**
 * Removes each "<" from a style sheet. Within an SVG drawing, a browser also finds elements in a style sheet, so a
 * script could be hidden there.
 */
function removeElementsFromCss(css: object) {
  if ('data' in css) css.data = String(css.data).replace(/<(!--)?/g, '');
}

function cleanAttributes(element: Element) {
  for (const [name, value] of Object.entries(element.attribs)) {
    if (
      /^on|^srcdoc$/i.test(name) ||
      schemeOf(value) === 'javascript' ||
      (/^(class|id)$/.test(name) && hasInheritedName(value))
    )
      delete element.attribs[name];
  }
  const {href} = element.attribs;
  // Adds a missing "https://" to an address. Otherwise a browser, which draws the tables, would look for the address
  // on the app's own site.
  if (href) element.attribs.href = completeAddress(href);
}

/** Removes everything from a document that could run in the app, because other students write some of the texts. */
export function removeScripts(document: Document): void {
  // Removes comments. A browser, which draws the tables, may end a comment earlier than the parser here, and would
  // then find elements in it.
  for (const comment of DomUtils.filter(({type}) => type === ElementType.Comment, document))
    DomUtils.removeElement(comment);
  for (const element of DomUtils.getElementsByTagName('*', document)) {
    if (REMOVED.test(element.name)) {
      DomUtils.removeElement(element);
      continue;
    }
    if (SOURCE_TEXT.test(element.name)) element.name = 'pre';
    if (element.name === 'style') element.children.forEach(removeElementsFromCss);
    // Removes an `object` but keeps its content, which a browser shows if it can't open the object.
    if (element.name === 'object') Object.assign(element, {name: 'span', attribs: {}});
    cleanAttributes(element);
    if (element.name !== 'iframe') continue;
    element.children = [];
    const address = webAddress(element.attribs.src);
    if (address) Object.assign(element.attribs, {src: address, sandbox: SANDBOX_OUTSIDE, allow: ALLOW});
    else DomUtils.removeElement(element);
  }
}
