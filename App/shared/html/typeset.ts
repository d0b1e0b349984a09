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
const newPage = () => pageOf(new TeX({packages: PACKAGES}));
const mathML = pageOf(new MathML());
let page = newPage();

/**
 * In squares of the font's size: a large page has 1500 of them. Android keeps each drawing as a picture, and the app
 * crashes if one takes more than 100 megabytes.
 */
const LARGEST_AREA = 1500;

const DEFINITION = /\\(?:def|let|new|renew|Declare)/;

/** Draws TeX or MathML as SVG, with the sizes in parts of the font's size. */
export const typeset: Typeset = (source, displayed) => {
  const isMathML = source.startsWith('<math');
  let drawn: string;
  try {
    drawn = adaptor.innerHTML((isMathML ? mathML : page).convert(source, {display: displayed}));
  } catch {
    if (isMathML) return null;
    // The library throws at "€", at the symbols of Word's own fonts, and where a formula calls itself.
    page = newPage();
    return null;
  }
  // What one formula defines must not change the formulas of others.
  if (DEFINITION.test(source)) page = newPage();
  if (drawn.includes('data-mml-node="merror"')) return null;
  const svg = drawn.replace(/ data-[\w-]+="[^"]*"/g, '');
  // An ex is half the font's size.
  const size = (name: RegExp) => Number(name.exec(svg)?.[1] ?? 0) / 2;
  const width = size(/ width="([\d.]+)ex"/);
  const height = size(/ height="([\d.]+)ex"/);
  if (width * height > LARGEST_AREA) return null;
  return {svg, width, height, depth: size(/vertical-align: -([\d.]+)ex/)};
};
