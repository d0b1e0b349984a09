import type {Document, Element} from '@native-html/render';
import {DomUtils, ElementType, parseDocument} from 'htmlparser2';

import {escapeHtml} from '@/core/texts/escapeHtml';
import {isBlock} from './elementModels';
import {RAISED} from './keepContent';
import {readMathML} from './mathml';
import {readStyle, type Style, writeStyle} from './style';

/** What the font "Symbol" draws for the letters from "!" to "~", and from "¡" to "þ". */
const SYMBOL = [
  '!∀#∃%&∋()*+,-./0123456789:;<=>?≅ΑΒΧΔΕΦΓΗΙϑΚΛΜΝΟΠΘΡΣΤΥςΩΞΨΖ[∴]⊥_`αβχδεφγηιϕκλμνοπθρστυϖωξψζ{|}∼',
  'ϒ′≤⁄∞ƒ♣♦♥♠↔←↑→↓°±″≥×∝∂•÷≠≡≈…|—↵ℵℑℜ℘⊗⊕∅∩∪⊃⊇⊄⊂⊆∈∉∠∇®©™∏√⋅¬∧∨⇔⇐⇑⇒⇓◊〈®©™∑⎛⎜⎝⎡⎢⎣⎧⎨⎩⎪ð〉∫⌠⎮⌡⎞⎟⎠⎤⎥⎦⎫⎬⎭',
];
/** Letters, and the bullets, boxes and arrows that these fonts draw for them. */
const SIGNS: Record<string, [string, string]> = {
  // Other private characters without a font are mostly from "Symbol", such as "π" or a part of a bracket.
  '': ['§Øüßàçèó', '▪➢✓←→←→⇔'],
  symbol: ['', ''],
  wingdings: ['lnoquvx§¨·Øûüýþßàçèðó', '●■□❑◆❖☒▪□•➢✗✓☒☑←→←→⇨⇔'],
  'wingdings 2': ['OPRS£', '✗✓☑☒□'],
  'wingdings 3': ['}', '►'],
};

const FONT = /(?:^|\d\S{0,20}\s)\W*(symbol|wingdings(?: [23])?)\b/i;
const MSO_FONT = /mso-symbol-font-family:([^;]+)/i;
/** Shows that the author has no such font, and saw letters. */
const WORD = /[a-z]{2}/i;
/** In "Symbol", "pr" can be "πρ", but "função" is a word. */
const ACCENTED_WORD = /[a-z][âãçéêíóôõú]|[âãçéêíóôõú][a-z]/;

function fontOf({attribs}: Element, style: Style): string | undefined {
  const [, symbolFont] = MSO_FONT.exec(attribs.style) ?? [];
  const font = symbolFont ?? style.get('font-family') ?? style.get('font') ?? attribs.face;
  return font && (FONT.exec(font)?.[1].toLowerCase() ?? '');
}

/** Word processors also write such a letter as a private character, whose code is higher by 0xF000. */
function signOf(letter: string, font: string): string {
  const code = letter.charCodeAt(0) & 0xff;
  const plain = String.fromCharCode(code);
  const [letters, signs] = SIGNS[font];
  const sign = signs[letters.indexOf(plain)];
  if (sign) return sign;
  if (font.startsWith('wingdings')) return letter === plain ? plain : '•';
  return SYMBOL[0][code - 0x21] ?? SYMBOL[1][code - 0xa1] ?? plain;
}

function writeLetters(document: Document): void {
  const looks = new Map<unknown, {font: string; isOverlined: boolean}>();
  for (const parent of [document, ...DomUtils.getElementsByTagName('*', document)] as Element[]) {
    let {font, isOverlined} = looks.get(parent.parent) ?? {font: '', isOverlined: false};
    if (/^(math|mathjax|svg)$/.test(parent.name)) [font, isOverlined] = ['', false];
    else if (parent.attribs) {
      const style = readStyle(parent);
      font = fontOf(parent, style) ?? font;
      for (const [name, value] of style) {
        if (!/^text-decoration/.test(name) || !/overline/i.test(value)) continue;
        isOverlined = true;
        writeStyle(parent, style.set(name, value.replace(/overline/gi, '')));
      }
    }
    looks.set(parent, {font, isOverlined});
    for (const text of parent.children) {
      if (text.type !== ElementType.Text) continue;
      const word = font === 'symbol' ? ACCENTED_WORD : WORD;
      const letters = font && !word.test(text.data) ? /[!-ÿ\uf021-\uf0ff]/g : /[\uf021-\uf0ff]/g;
      text.data = text.data.replace(letters, letter => signOf(letter, font));
      if (isOverlined) text.data = text.data.replace(/\S/gu, '$&\u0305');
    }
  }
}

const POINTS: Record<string, number> = {em: 16, rem: 16, ex: 8, px: 1, pt: 1};

function pointsOf(distance = ''): number {
  const [, number, unit] = /^(-?[\d.]+)(r?em|ex|p[tx])/i.exec(distance) ?? [];
  return number ? Number(number) * POINTS[unit.toLowerCase()] : 0;
}

/** Word processors and some sites move an index by a distance. Less than 2 points only correct the layout. */
function raisedName(style: Style): string | undefined {
  const [align] = /^su[bp]/i.exec(style.get('vertical-align') ?? '') ?? [];
  if (align) return align.toLowerCase();
  const points = pointsOf(style.get('top')) || -pointsOf(style.get('bottom'));
  if (style.get('position') === 'relative' && Math.abs(points) >= 2) return points < 0 ? 'sup' : 'sub';
}

function raise(element: Element, style: Style) {
  const name = raisedName(style);
  if (element.name !== name) {
    const isRaised = [element, element.parent as Element].some(({name}) => RAISED.test(name));
    if (!name || isRaised || isBlock(element.name)) return;
    const [raised] = parseDocument(`<${name}></${name}>`).children as Element[];
    DomUtils.prepend(element, raised);
    DomUtils.appendChild(raised, element);
  }
  // Sites add `vertical-align:baseline`, which would lower a power in a table.
  ['vertical-align', 'position'].forEach(property => style.delete(property));
  writeStyle(element, style);
}

const hasRule = (part: Element) =>
  part.name === 'hr' ||
  [...readStyle(part)].some(
    ([name, value]) => /^border-(top|bottom)(-style)?$/.test(name) && !/^0|none/.test(value),
  );

/** Longer texts with a line between them are a heading and its paragraph. */
const LONGEST_FRACTION = 30;

/** Without the line between its two blocks, "1/2" would read "12". */
function writeFraction(element: Element) {
  const children = element.children as Element[];
  const lines = children.filter(child => child.attribs || DomUtils.textContent(child).trim());
  const parts = lines.filter(({name}) => name !== 'hr');
  if (parts.length !== 2 || !lines.every(({name}) => isBlock(name)) || !lines.some(hasRule)) return;
  // Pictures and links would be lost.
  if (DomUtils.existsOne(({attribs}) => Boolean(attribs.src ?? attribs.href), parts)) return;
  const text = readMathML({name: 'mfrac', children: parts} as Element);
  if (text.length <= LONGEST_FRACTION) element.children = parseDocument(escapeHtml(text)).children;
}

/** A phone's texts know no fonts with signs, no lines above letters, no moved letters, and no blocks within a line. */
export function writeStyles(document: Document): void {
  writeLetters(document);
  for (const element of DomUtils.getElementsByTagName('*', document).reverse()) {
    const style = readStyle(element);
    const display = style.get('display') ?? '';
    if (display === 'none') {
      DomUtils.removeElement(element);
      continue;
    }
    if (/^(span|label)$/.test(element.name) && display === 'block') element.name = 'div';
    if (/^inline-/.test(display) && !isBlock(element.name)) writeFraction(element);
    raise(element, style);
    if (element.name !== 'q') continue;
    element.name = 'span';
    DomUtils.prependChild(element, parseDocument('“').children[0]);
    DomUtils.appendChild(element, parseDocument('”').children[0]);
  }
}
