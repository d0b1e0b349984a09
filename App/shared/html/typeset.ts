import {liteAdaptor} from 'mathjax-full/js/adaptors/liteAdaptor';
import {RegisterHTMLHandler} from 'mathjax-full/js/handlers/html';
import {MathML} from 'mathjax-full/js/input/mathml';
import {TeX} from 'mathjax-full/js/input/tex';
import 'mathjax-full/js/input/tex/ams/AmsConfiguration';
import 'mathjax-full/js/input/tex/boldsymbol/BoldsymbolConfiguration';
import 'mathjax-full/js/input/tex/cancel/CancelConfiguration';
import 'mathjax-full/js/input/tex/color/ColorConfiguration';
import 'mathjax-full/js/input/tex/mhchem/MhchemConfiguration';
import 'mathjax-full/js/input/tex/newcommand/NewcommandConfiguration';
import 'mathjax-full/js/input/tex/noerrors/NoErrorsConfiguration';
import 'mathjax-full/js/input/tex/noundefined/NoUndefinedConfiguration';
import {mathjax} from 'mathjax-full/js/mathjax';
import {SVG} from 'mathjax-full/js/output/svg';

import type {Typeset} from './formulas';

const PACKAGES = [
  'base',
  'ams',
  'boldsymbol',
  'cancel',
  'color',
  'mhchem',
  'newcommand',
  'noerrors',
  'noundefined',
];

const adaptor = liteAdaptor();
RegisterHTMLHandler(adaptor);
const pageOf = (InputJax: object) =>
  mathjax.document('', {InputJax, OutputJax: new SVG({fontCache: 'none'})});
const newPage = () => pageOf(new TeX({packages: PACKAGES, maxMacros: 300}));
const mathML = pageOf(new MathML());
let page = newPage();

/**
 * The largest area that a formula may have. The unit is a square as high as the font, and a large page has room for
 * 1500 of them. Android stores each drawing as a picture, and the app crashes if a picture takes more than 100
 * megabytes.
 */
const LARGEST_AREA = 1500;

const DEFINITION = /\\(?:def|let|new|renew|Declare|label)/;

/**
 * Draws a formula, given as TeX or MathML, as SVG. The sizes are relative to the font size. Returns null if the
 * formula has a mistake or is too large.
 */
export const typeset: Typeset = (source, displayed) => {
  const isMathML = source.startsWith('<math');
  let drawn: string;
  try {
    drawn = adaptor.innerHTML((isMathML ? mathML : page).convert(source, {display: displayed}));
  } catch {
    if (isMathML) return null;
    // The library throws an error at "€", at symbols of Word's own fonts, and if a formula calls itself. It is then
    // set up anew. Otherwise the commands that the formula has defined would change the formulas of other texts.
    page = newPage();
    return null;
  }
  // A formula can define commands and labels of its own. The library is then set up anew, so that they don't change the
  // formulas of other texts. A label that exists twice would be an error.
  if (DEFINITION.test(source)) page = newPage();
  if (drawn.includes('data-mml-node="merror"')) return null;
  const svg = drawn.replace(/ data-[\w-]+="[^"]*"/g, '');
  // The library gives sizes in ex. One ex is half the font size.
  const size = (name: RegExp) => Number(name.exec(svg)?.[1] ?? 0) / 2;
  const width = size(/ width="([\d.]+)ex"/);
  const height = size(/ height="([\d.]+)ex"/);
  if (width * height > LARGEST_AREA) return null;
  return {svg, width, height, depth: size(/vertical-align: -([\d.]+)ex/)};
};
