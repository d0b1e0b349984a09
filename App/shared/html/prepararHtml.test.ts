/*
 * Checks the way from a text to the markup that is drawn: formula marks, scripts, frames, typed
 * text, bare text and lists. Many cases go through `prepared`, which runs `prepararHtml` and
 * writes the document out again, so that whole strings can be compared. Marking, tag cleaning and
 * bare text are called directly, without a document in between.
 */
import {DomUtils} from 'htmlparser2';

import {type Autor, htmlDoDigitado} from './digitado';
import {limparTags} from './limparTags';
import {marcarFormulas} from './marcarFormulas';
import {prepararHtml} from './prepararHtml';
import {textoSemHtml} from './textoSemHtml';

/**
 * The formula test counts on these numbers: a drawing 3 squares high comes to 3 × 14 = 42, and to
 * 84 at a font scale of 2.
 */
const SIZES = {fontSize: 14, lineHeight: 30};

/**
 * `utf8` leaves accented letters as they are, and `emptyAttrs` writes an empty attribute with its
 * `=""`; the expected strings rely on both. `sandbox` and `allow` are cut out, so the cases for
 * frames say nothing about them.
 */
const prepared = (html: string, flEscuro = false, digitadoPor?: Autor) =>
  DomUtils.getOuterHTML(prepararHtml(html, {...SIZES, flEscuro, digitadoPor}), {
    encodeEntities: 'utf8',
    emptyAttrs: true,
  }).replace(/ (sandbox|allow)="[^"]+"/g, '');

test.each([
  ['!@a@! e !@b@!', '<mathjax>!a!</mathjax> e <mathjax>!b!</mathjax>'],
  ['!!@a@!! e !@b@!', '<mathjax displayed>!a!</mathjax> e <mathjax>!b!</mathjax>'],
  ['Quanto é !@a@!!', 'Quanto é <mathjax>!a!</mathjax>!'],
  ['!@n!@! e !@b@!', '<mathjax>!n!!</mathjax> e <mathjax>!b!</mathjax>'],
  ['!!@n!!@!!', '<mathjax displayed>!n!!!</mathjax>'],
  ['!@a < b@! <b>e</b>', '<mathjax>!a &lt; b!</mathjax> <b>e</b>'],
  ['<mathjax>!a!</mathjax>', '<mathjax>!a!</mathjax>'],
  ['sem par: !@a', 'sem par: !@a'],
])('marks the formulas of %j', (html, marked) => {
  expect(marcarFormulas(html)).toBe(marked);
});

// The drawing is given at its final height, 3 × 14 × 2 = 84. The height of the line is given
// before enlargement: 48 becomes 96 on the phone, which leaves room for 84.
test('large texts enlarge the drawing of a formula; the height of its line is left to the phone', () => {
  const typeset = () => ({svg: '<svg/>', width: 2, height: 3, depth: 1});
  const document = prepararHtml('<p>!@a@!</p>', {...SIZES, flEscuro: false, fontScale: 2, typeset});
  expect(DomUtils.getOuterHTML(document)).toMatch(/^<p style=";line-height:48px"><mathjax .* height="84"/);
});

const CELL = `<td width='50%' style="width: 50%;padding-top: 3px">1</td>`;

test.each([
  ['only the first sizes go', CELL + CELL, `<td   style="">1</td>${CELL}`],
  ['a longer name keeps its front', '<p style="max-width: 80%; color: red">', '<p style="max-color: red">'],
  ['a value may end with the attribute', '<p style="width:100px">', '<p style="">'],
  ['so may one in single quotes', "<p style='width:100px'>a</p>", "<p style=''>a</p>"],
  ['positions', '<p style="position:absolute;top:0">', '<p style="top:0">'],
  [
    'visible text stays whole',
    '<p>position: absolute; width: 50%</p>',
    '<p>position: absolute; width: 50%</p>',
  ],
  ['text before a tag does not count', 'width="1" <img width="2">', 'width="1" <img  >'],
])('cleans the tags: %s', (_, html, cleaned) => {
  expect(limparTags(html)).toBe(cleaned);
});

// Tags and attributes that never end, 20,000 in a row. A pattern that ran to the end of the text
// from each start would need time that grows with the square of the length, and miss the second by
// far.
test.each(['<a', '<a"', '<a style="width: '])('a text made of %j is soon cleaned', piece => {
  const began = performance.now();
  limparTags(htmlDoDigitado(piece.repeat(20_000)));
  expect(performance.now() - began).toBeLessThan(1000);
});

// A hundred `<b>` stay. The other 4,900 and the `<i>` go, but their words close up to `abc` in the
// innermost one left.
test('a text nested too deep keeps its words', () => {
  const html = prepared(`${'<b>'.repeat(5000)}a<i>b</i>c`);
  expect(html).toBe(`${'<b>'.repeat(100)}abc${'</b>'.repeat(100)}`);
});

// What is refused goes in different ways: a link loses its address and keeps its words, while a
// frame without a usable address disappears. `data:` is accepted for an image and refused for a
// frame. An address that begins with `//` comes back with `https:`.
test.each([
  ['<p>a<script>x()</script>b</p>', '<p>ab</p>'],
  ['<svg><script>x()</script></svg>', '<svg/>'],
  ['<img src="a.png" onerror="x()" ONLOAD=x()>', '<img src="a.png">'],
  ['<a href="java\nscript:x()">a</a>', '<a>a</a>'],
  ['<a href="&#106;avascript:x()">a</a>', '<a>a</a>'],
  ['<img src="data:image/png;base64,AA">', '<img src="data:image/png;base64,AA">'],
  [
    '<iframe srcdoc="<b>" src="//norvel.example/v"></iframe>',
    '<iframe src="https://norvel.example/v"></iframe>',
  ],
  ['<iframe src="https://norvel.example/v"></iframe>', '<iframe src="https://norvel.example/v"></iframe>'],
  ['a<iframe src="data:text/html,b"></iframe>', 'a'],
  ['a<iframe src="file:///data"></iframe><iframe srcdoc="b"></iframe>', 'a'],
  ['a<meta http-equiv="refresh" content="0;url=//norvel.example"><base href="//norvel.example">', 'a'],
  ['a<object data="data:text/html,b"></object><embed src="data:text/html,b">', 'a'],
  // A browser ends the comment before the frame.
  ['a<!--b--!><iframe src="//norvel.example/v"></iframe>-->', 'a'],
  // A browser ends these elements within the title.
  [`a<noscript><p title="</noscript><meta http-equiv='refresh'>"></noscript>`, 'a'],
  [
    `<iframe src="//norvel.example/v"><p title="</iframe><meta http-equiv='refresh'>"></iframe>`,
    '<iframe src="https://norvel.example/v"></iframe>',
  ],
])('nothing runs in %j', (html, harmless) => {
  expect(prepared(html)).toBe(harmless);
});

test.each([
  ['color: #000000', ''],
  ['color: red', 'color: red'],
  ['color: black; background-color: white', 'color: black; background-color: white'],
  ['background: #fff', 'background: #fff;color:#000'],
])('a text with the style %j can be read on a dark ground', (style, readable) => {
  expect(prepared(`<p style="${style}">a</p>`, true)).toBe(`<p style="${readable}">a</p>`);
});

// The line breaks and blanks of typed text survive through `white-space:pre`. In the last case
// `<b>` still works as a tag while `<CPF>`, which is none, is shown with its brackets.
test.each<[string, string, string]>([
  [
    'a comparison and an include',
    'Se a<b e c>d:\n  use <stdio.h>',
    'Se a&lt;b e c&gt;d:\n  use &lt;stdio.h&gt;',
  ],
  ['an address', 'https://norvel.example/?a=1&copy=2', 'https://norvel.example/?a=1&amp;copy=2'],
  ['a word in brackets within bold text', '<b>Meu <CPF>\né</b>', '<b>Meu &lt;CPF&gt;\né</b>'],
])('typed text is shown as typed: %s', (_, typed, shown) =>
  expect(prepared(typed, false, 'aluno')).toBe(`<div style="white-space:pre">${shown}</div>`),
);

const VIDEO = '<iframe src="https://norvel.example/v?a=1"></iframe>';
const LINK = '<a href="https://norvel.example/v?a=1">https://norvel.example/v?a=1</a>';

// `prepararHtml` calls `removerMolduras` for `aluno` alone, so the same video stays a frame for
// `universidade` and becomes a link to its address for a student, within a table cell too.
test.each<[string, Autor, string]>([
  [`<p>Um</p>\n<p>Dois</p>${VIDEO}`, 'universidade', `<p>Um</p>\n<p>Dois</p>${VIDEO}`],
  [`<p>Um</p>\n<p>Dois</p>${VIDEO}`, 'aluno', `<p>Um</p>\n<p>Dois</p>${LINK}`],
  [`<table><td>${VIDEO}</td></table>`, 'aluno', `<table><td>${LINK}</td></table>`],
  ['<hr><form action="//x"><input>a<button>b</button></form>', 'aluno', '<hr><div action="//x">a</div>'],
])('in %j, typed by %s, no page of a stranger opens', (html, autor, shown) =>
  expect(prepared(html, false, autor)).toBe(shown),
);

// Entities are decoded and formulas lose their marks. `<CPF>` and the "<" in `1 < 2` open no known
// tag and have to stay.
test.each([
  ['<p class="a">Caf&eacute; &amp; p&#227;o</p>, se 1 < 2', 'Café & pão, se 1 < 2'],
  ['Seja !@f(x)=-x^2+4x@! e !!@n!@!!', 'Seja f(x)=-x^2+4x e n!'],
  ['<p>Meu <CPF></p>\n<p>mudou<br>ontem</p>', 'Meu <CPF>\nmudou\nontem'],
])('the bare text of %j', (html, texto) => expect(textoSemHtml(html)).toBe(texto));

// The inner list must name `disc` itself, or it would take over the Roman numbers of the list
// around it.
test('lists keep their Roman numbers; those within them have their own', () => {
  expect(prepared('<ol type="I"><li>a<ul><li>b</li></ul></li></ol>')).toBe(
    '<ol type="I" style="list-style-type:upper-roman;"><li>a<ul style="list-style-type:disc;"><li>b</li></ul></li></ol>',
  );
});
