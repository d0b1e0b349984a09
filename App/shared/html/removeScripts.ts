import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {completeAddress} from '@/core/platform/phone/completeAddress';
import {schemeOf} from '@/core/platform/phone/forbiddenAddress';
import {ALLOW, SANDBOX_OUTSIDE} from '../web/sandbox';

function webAddress(address = ''): string | undefined {
  const text = address.trim();
  if (text.startsWith('//')) return `https:${text}`;
  return ['http', 'https'].includes(schemeOf(text) ?? '') ? text : undefined;
}

const REMOVED = /^(script|meta|base|embed|noscript)$/;
const SOURCE_TEXT = /^(xmp|plaintext)$/;

/** For a class named "constructor" the renderer would find a function instead of a style, and crash. */
const hasInheritedName = (names: string) => names.split(/\s+/).some(name => name in {});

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
  // In a table, a browser would look for an address without "https://" on the app's own site.
  if (href) element.attribs.href = completeAddress(href);
}

export function removeScripts(document: Document): void {
  for (const element of DomUtils.getElementsByTagName('*', document)) {
    if (REMOVED.test(element.name)) {
      DomUtils.removeElement(element);
      continue;
    }
    if (SOURCE_TEXT.test(element.name)) element.name = 'pre';
    // Keeps the content, which a browser shows if it can't open the object.
    if (element.name === 'object') Object.assign(element, {name: 'span', attribs: {}});
    cleanAttributes(element);
    if (element.name !== 'iframe') continue;
    element.children = [];
    const address = webAddress(element.attribs.src);
    if (address) Object.assign(element.attribs, {src: address, sandbox: SANDBOX_OUTSIDE, allow: ALLOW});
    else DomUtils.removeElement(element);
  }
}
