import type {Document, Element} from '@native-html/render';
import {DomUtils, ElementType} from 'htmlparser2';

import {completeAddress} from '../../core/platform/phone/completeAddress';
import {schemeOf} from '../../core/platform/phone/forbiddenAddress';
import {ALLOW, SANDBOX_OUTSIDE} from '../web/sandbox';
import {hasInheritedName} from './hasInheritedName';

/** An address of the web, with https where it names no scheme of its own. */
function webAddress(address = ''): string | undefined {
  const text = address.trim();
  if (text.startsWith('//')) return `https:${text}`;
  return ['http', 'https'].includes(schemeOf(text) ?? '') ? text : undefined;
}

// What runs, loads or leads away by itself, and what a browser reads in another way than the parser here, which could
// hide any of it.
const REMOVED = /(^|:)(script|meta|base|embed|noscript|noembed|noframes)$/i;
const SOURCE_TEXT = /^(xmp|plaintext)$/;

/** Within a drawing a browser finds elements in a style, too. */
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
  // A table's page would take it for an address of its own.
  if (href) element.attribs.href = completeAddress(href);
}

/** Other students write some of the HTML: nothing of it may run. */
export function removeScripts(document: Document): void {
  // A browser, which draws the tables, may end a comment earlier and find elements in it.
  for (const comment of DomUtils.filter(({type}) => type === ElementType.Comment, document))
    DomUtils.removeElement(comment);
  for (const element of DomUtils.getElementsByTagName('*', document)) {
    if (REMOVED.test(element.name)) {
      DomUtils.removeElement(element);
      continue;
    }
    if (SOURCE_TEXT.test(element.name)) element.name = 'pre';
    if (element.name === 'style') element.children.forEach(removeElementsFromCss);
    // What it holds is for those who can't open it.
    if (element.name === 'object') Object.assign(element, {name: 'span', attribs: {}});
    cleanAttributes(element);
    if (element.name !== 'iframe') continue;
    element.children = [];
    const address = webAddress(element.attribs.src);
    if (address) Object.assign(element.attribs, {src: address, sandbox: SANDBOX_OUTSIDE, allow: ALLOW});
    else DomUtils.removeElement(element);
  }
}
