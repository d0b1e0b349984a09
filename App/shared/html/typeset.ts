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
/** Forgets the commands that formulas have defined, which would change the formulas of other texts. */
const newPage = () => pageOf(new TeX({packages: PACKAGES, maxMacros: 300}));
const mathML = pageOf(new MathML());
let page = newPage();

/** In squares as high as the font. Android draws formulas as pictures, and crashes at more than 100 MB. */
const LARGEST_AREA = 1500;

const DEFINITION = /\\(?:def|let|new|renew|Declare|label)/;

export const typeset: Typeset = (source, displayed) => {
  const isMathML = source.startsWith('<math');
  let drawn: string;
  try {
    drawn = adaptor.innerHTML((isMathML ? mathML : page).convert(source, {display: displayed}));
  } catch {
    if (isMathML) return null;
    // Thrown at "€", at symbols of Word's own fonts, and if a formula calls itself.
    page = newPage();
    return null;
  }
  // Commands and labels would otherwise change the formulas of other texts.
  if (DEFINITION.test(source)) page = newPage();
  if (drawn.includes('data-mml-node="merror"')) return null;
  const svg = drawn.replace(/ data-[\w-]+="[^"]*"/g, '');
  // The library gives sizes in ex, which are half the font size.
  const size = (name: RegExp) => Number(name.exec(svg)?.[1] ?? 0) / 2;
  const width = size(/ width="([\d.]+)ex"/);
  const height = size(/ height="([\d.]+)ex"/);
  if (width * height > LARGEST_AREA) return null;
  return {svg, width, height, depth: size(/vertical-align: -([\d.]+)ex/)};
};
