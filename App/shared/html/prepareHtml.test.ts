/*
 * Checks what `prepareHtml` makes of texts from word processors, web sites, teachers and students,
 * together with `markFormulas` and `textWithoutHtml`. A case usually gives a piece of HTML and the
 * exact markup expected for it. `written` runs the whole preparation and writes the document out
 * as a string; `prepared` also drops the zero outer margins, so that the tables stay readable. The
 * theme and the author are arguments, since colours depend on the one, and links, frames and
 * escaping on the other.
 */
import {DomUtils} from 'htmlparser2';

import {Colors} from '@/theme/Colors';
import {markFormulas} from './markFormulas';
import {prepareHtml} from './prepareHtml';
import {textWithoutHtml} from './textWithoutHtml';
import type {Author} from './typedText';

/**
 * Expected sizes follow from these: a font size ends at 28, twice 14, and a formula 3 squares high
 * is drawn at 3 × 14 = 42 before the font scale.
 */
const SIZES = {fontSize: 14, lineHeight: 30};
/**
 * The link takes `primary` by day and `secondary` at night, the same choice that `linkColor`
 * makes.
 */
const DE_DIA = {background: Colors.light.surface, text: Colors.light.onSurface, link: Colors.light.primary};
const DE_NOITE = {background: Colors.dark.surface, text: Colors.dark.onSurface, link: Colors.dark.secondary};

/**
 * `utf8` keeps accented letters readable, and `emptyAttrs` writes `controls=""` in full. `sandbox`
 * and `allow` are taken out of the result, so no case here can tell whether a frame has them.
 */
const written = (html: string, flEscuro = false, typedBy?: Author) =>
  DomUtils.getOuterHTML(prepareHtml(html, {...SIZES, colors: flEscuro ? DE_NOITE : DE_DIA, typedBy}), {
    encodeEntities: 'utf8',
    emptyAttrs: true,
  }).replace(/ (sandbox|allow)="[^"]+"/g, '');

/**
 * How the opening tag of a drawing without colours comes back: with a white ground and black lines
 * of its own.
 */
const SVG = '<svg style="background-color:#FFFFFF;color:#000000;">';

/** Without the outer margins, which nearly every text loses. */
const prepared = (...text: Parameters<typeof written>) =>
  written(...text)
    .replace(/margin-(top|bottom):0;/g, '')
    .replace(/ style=""/g, '');

// In `\[a \\[4pt] b\]` the pattern takes `\\` as a pair, so the bracket after it neither opens nor
// ends a formula. `\[1, 2\]` and `\[SILVA, 2010\]` match `WORDS` and stay as typed, but `\[a\]` is
// a formula, having no three letters in a row. A quotation mark before `\[` means program code, as
// does an open `<code>`; its end tag lets formulas begin again. Where the paragraphs of a formula
// are joined, a line break takes the place of each `<p>`.
test.each([
  ['!@a@! e !@b@!', '<mathjax>!a!</mathjax> e <mathjax>!b!</mathjax>'],
  ['!!@a@!! e !@b@!', '<mathjax displayed>!a!</mathjax> e <mathjax>!b!</mathjax>'],
  ['Quanto é !@a@!!', 'Quanto é <mathjax>!a!</mathjax>!'],
  ['!@n!@! e !@b@!', '<mathjax>!n!!</mathjax> e <mathjax>!b!</mathjax>'],
  ['!!@n!!@!!', '<mathjax displayed>!n!!!</mathjax>'],
  ['!@a < b@! <b>e</b>', '<mathjax>!a &lt; b!</mathjax> <b>e</b>'],
  ['<mathjax>!a!</mathjax>', '<mathjax>!a!</mathjax>'],
  ['sem par: !@a', 'sem par: !@a'],
  ['Resolva \\[a \\\\[4pt] b\\].', 'Resolva <mathjax displayed>!a \\\\[4pt] b!</mathjax>.'],
  ['<p>\\[</p><p>a<b</p><p>\\]</p>', '<p><mathjax displayed>!\na&lt;b\n!</mathjax></p>'],
  ['\\[...\\] \\[&hellip;\\] \\[grifo nosso\\]', '\\[...\\] \\[&hellip;\\] \\[grifo nosso\\]'],
  ['\\[1, 2\\] \\[SILVA, 2010\\]', '\\[1, 2\\] \\[SILVA, 2010\\]'],
  ["re.sub('\\[.*\\]', '')", "re.sub('\\[.*\\]', '')"],
  ['<code>\\[a-z]+\\]</code> \\[a\\]', '<code>\\[a-z]+\\]</code> <mathjax displayed>!a!</mathjax>'],
])('marks the formulas of %j', (html, marked) => {
  expect(markFormulas(html)).toBe(marked);
});

// The drawing is 3 × 14 × 2 = 84 high. The lines say 46, which the phone doubles to 92, enough for
// the drawing.
test.each([
  ['an option that is nothing else', '!@a@!'],
  ['a text with lines of its own', '<p style="line-height:107%">!@a@!<b style="line-height:9px">b'],
])('in %s lines are as high as the formula; the phone enlarges them, but no drawing', (_, html) => {
  const typeset = () => ({svg: '<svg/>', width: 2, height: 3, depth: 1});
  const drawn = DomUtils.getOuterHTML(prepareHtml(html, {...SIZES, colors: DE_DIA, fontScale: 2, typeset}));
  expect(drawn).toContain(' height="84"');
  // The list has a single entry, so the `107%` and the `9px` of the second text must both be gone:
  // a part with lines of its own could cut the formula off.
  expect(drawn.match(/(?<=line-height:)\d+%?/g)).toEqual(['46']);
});

// Elements that the renderer doesn't know become `div` or `span`, so that their content stays.
// Within a table or drawing a browser does the work: there `<summary>`, `<center>` and `<style>`
// keep their names, but `<details>` is still opened, as a browser would show it closed. In
// `<sup>a<sub>b<sup>c` the third level becomes a `span`, having two raised or lowered elements
// around it. A raised text with a line break, or one of 60 characters, isn't raised at all.
test.each([
  [
    'Um cubo tem <st1:metricconverter w:st="on">10 cm</st1:metricconverter>.',
    'Um cubo tem <span w:st="on">10 cm</span>.',
  ],
  ['<CENTER>42</CENTER><label>a<form>b</form></label>', '<div>42</div><span>a<div>b</div></span>'],
  ['<details><summary>Dica</summary>3,14</details>', '<div><div>Dica</div>3,14</div>'],
  [
    '<table><td><details><summary>a</summary><center>b</center></details></td></table>',
    '<table><td><div><summary>a</summary><center>b</center></div></td></table>',
  ],
  ['1<xml><w:View>Normal</w:View></xml><style>p{}</style><template>2</template>', '1'],
  ['<xmp><b>1</b></xmp><object data="a.swf">2</object>', '<pre>&lt;b&gt;1&lt;/b&gt;</pre><span>2</span>'],
  ['<img src="//a" alt="👍🏽"><img src="//a" alt="1">', '👍🏽<img src="//a" alt="1">'],
  ['<sup>a<sub>b<sup>c</sup></sub></sup>', '<sup>a<sub>b<span>c</span></sub></sup>'],
  ['<sup>1<br>2</sup>', '<span>1<br>2</span>'],
  [`<sup>${'a '.repeat(30)}</sup>`, `<span>${'a '.repeat(30)}</span>`],
  ['<audio src="a.mp3">b</audio>', '<audio src="a.mp3" controls="">b</audio>'],
  ['<svg><style>a{}</style><text>10 cm</text></svg>', `${SVG}<style>a{}</style><text>10 cm</text></svg>`],
])('nothing of %j is left out', (html, kept) => expect(prepared(html)).toBe(kept));

// prettier-ignore
test.each([
  ['<b style="vertical-align:super">2</b>', '<sup><b>2</b></sup>'],
  ['<span style="font-size:8pt;position:relative;top:-3.0pt">2</span>', '<sup><span>2</span></sup>'],
  ['<i style="position:relative;top:.2em">n</i><i style="position:relative;top:1px">a</i>', '<sub><i>n</i></sub><i>a</i>'],
  ['<i style="position:relative;bottom:-.25em">2</i><i style="position:relative;bottom:1ex">n</i>', '<sub><i>2</i></sub><sup><i>n</i></sup>'],
  ['<table><td>m<sup style="vertical-align:baseline;position:relative;top:-.5em">2</sup></td></table>', '<table><td>m<sup style="top:-.5em;">2</sup></td></table>'],
  ['<p style="vertical-align:sub">a</p>', '<p style="vertical-align:sub;">a</p>'],
  ['<sup style="font:9pt a"><b style="font-size:12pt;line-height:2;color:red">2</b></sup>', '<sup><b style="color:red;">2</b></sup>'],
  ['<table><td>m<b style="vertical-align:super;font-size:12pt">2</b></td></table>', '<table><td>m<sup><b>2</b></sup></td></table>'],
  ['<font face="Symbol">£<tt>p</tt><font face="Arial">p</font></font>p', '<font face="Symbol">≤<tt>π</tt><font face="Arial">p</font></font>p'],
  ['<b style="font:12pt Symbol">Ð\uf061 5</b>', '<b style="font:16px Symbol;">∠α 5</b>'],
  ['<b style="mso-symbol-font-family:Symbol">®</b><b style="font-family:Wingdings">à</b>\uf0b7\uf0a3', '<b>→</b><b style="font-family:Wingdings;">→</b>•≤'],
  ['<font face="Wingdings">§ <u>v</u></font> § 2º <font face="Wingdings 2">£</font><font face="Symbol">·</font>', '<font face="Wingdings">▪ <u>❖</u></font> § 2º <font face="Wingdings 2">□</font><font face="Symbol">•</font>'],
  ['<font face="Wingdings">Marque o item</font>\uf06c\uf0fb', '<font face="Wingdings">Marque o item</font>λ⎦'],
  ['<font face="Wingdings 2">\uf0a7</font>', '<font face="Wingdings 2">•</font>'],
  ['0,<b style="text-decoration:overline">3</b>', '0,<b style="text-decoration:;">3\u0305</b>'],
  ['<p style="text-indent:14px">if</p>', '<p style="text-indent:14px;">&nbsp;&nbsp;&nbsp;&nbsp;if</p>'],
  ['<p style="text-indent:-18pt">a</p>', '<p style="text-indent:0px;">a</p>'],
  ['<b style="display:inline-block"><p style="border-bottom:1px solid">x+1</p><p>2</p></b>', '<b style="display:inline-block;">(x+1)/2</b>'],
  ['<b style="display:inline-block;"><p style="border-bottom:1px solid;">Aula</p><p>Leia o texto e responda no fórum.</p></b>', '<b style="display:inline-block;"><p style="border-bottom:1px solid;">Aula</p><p>Leia o texto e responda no fórum.</p></b>'],
  ['<b style="display:inline-block;"><img src="https://a.b"><p style="border-top:1px solid;">Figura</p></b>', '<b style="display:inline-block;"><img src="https://a.b"><p style="border-top:1px solid;">Figura</p></b>'],
  ['<div style="display:inline-block;"><p style="border-bottom:1px solid;">Aula</p><p>1</p></div>', '<div style="display:inline-block;"><p style="border-bottom:1px solid;">Aula</p><p>1</p></div>'],
  ['a<span style="display:block">b</span><label style="display:block">c</label>', 'a<div style="display:block;">b</div><div style="display:block;">c</div>'],
  ['<b style="font-family:Symbol">· A função p</b><b style="font-family:Symbola">p</b>', '<b style="font-family:Symbol;">· A função p</b><b style="font-family:Symbola;">p</b>'],
  ['<p style="text-indent:14px"> </p>', '<p style="text-indent:14px;"> </p>'],
  ['<q>a</q>', '<span>“a”</span>'],
  ['<st1:country-region w:st="on">Brasil</st1:country-region>', '<span w:st="on">Brasil</span>'],
])('%j tells by letters what a phone can’t draw', (html, told) => expect(prepared(html)).toBe(told));

// An image needs both measures in numbers: of 800 × 500, a width of 400 gives a height of 400 ×
// 500 / 800 = 250, and a height of 50 gives a width of 80. With a width in percent nothing can be
// worked out, and `auto` stays. A fixed height goes from a paragraph unless it is the coloured bar
// of a chart. Cells keep their widths, and visible text that looks like a style is left alone.
test.each([
  ['<p style="color:red;WIDTH:900px;position:absolute;left:9px">a', '<p style="color:red;">a</p>'],
  [
    "<p style='max-width: 80%; line-height: 2; min-width: 9em!important'>a",
    '<p style="max-width:80%;">a</p>',
  ],
  ['<p style=height:9px>a', '<p>a</p>'],
  // A bar of a chart.
  ['<p style="height:9px;background:beige"> </p>', '<p style="height:9px;background:beige;"> </p>'],
  ['<hr style="min-width:900px;width:900%">', '<hr style="width:900%;max-width:100%;">'],
  ['<p style="padding:9px 0 56%;color:red">a', '<p style="color:red;">a</p>'],
  [
    '<table width="900" style="position:fixed"><td style="width:50%">a</table>',
    '<table width="900"><td style="width:50%;">a</td></table>',
  ],
  ['<table><td style="height:100vh;width:9px">a</table>', '<table><td style="width:9px;">a</td></table>'],
  [
    '<img width="90" style="width:90px;max-width:100%;left:9px;max-height:9px;margin:9px;object-fit:cover">',
    '<img width="90" style="width:90px;max-height:9px;">',
  ],
  [
    '<img width="800" height="500" style="width:400px;height:auto">',
    '<img width="800" height="500" style="width:400px;height:250px;">',
  ],
  [
    '<img width="800" height="500" style="height:50px">',
    '<img width="800" height="500" style="height:50px;width:80px;">',
  ],
  ['<img width="800" style="width:50%;height:auto">', '<img width="800" style="width:50%;height:auto;">'],
  ['<p>position: absolute; width: 50%</p>', '<p>position: absolute; width: 50%</p>'],
])('whatever stands before it, %j has no size that a phone lacks', (html, fitting) => {
  // Stands before every case with sizes of its own, so a rule that cleaned just the first place it
  // finds would fail.
  const first = '<p style="width:900px;height:9px;position:absolute">a</p>';
  expect(prepared(first + html)).toBe(`<p>a</p>${fitting}`);
});

// Each piece leaves something open: a tag, a quotation mark, an element, a colour or an address.
// The dark theme and `universidade` are chosen so that the work on colours and the search for
// addresses take part as well. Time that grew with the square of the 20,000 copies would break the
// limit.
test.each(['<a', '<a"', '<a style="width: ', '<svg>', '<p style="background:rgb(', 'www.(', '!    '])(
  'a text made of %j is soon drawn',
  piece => {
    const began = performance.now();
    prepared(piece.repeat(20_000), true, 'universidade');
    expect(performance.now() - began).toBeLessThan(1000);
  },
);

// The hundredth `<b>` is the last that stays. All that lies deeper, the `<i>` included, is
// unwrapped into it, so the three letters end up side by side.
test('a text nested too deep keeps its words', () => {
  const html = prepared(`${'<b>'.repeat(5000)}a<i>b</i>c`);
  expect(html).toBe(`${'<b>'.repeat(100)}abc${'</b>'.repeat(100)}`);
});

// `constructor` and `toString` are names that every JavaScript object inherits: looked up in a
// plain object, they would yield a function instead of nothing. They are dropped, while the class
// `a` stays. Refused links keep their words, refused frames leave nothing, and an `<object>`
// leaves an empty `span`.
test.each([
  ['<p>a<script>x()</script>b</p>', '<p>ab</p>'],
  ['<svg><script>x()</script></svg>', SVG.replace('>', '/>')],
  ['<img src="a.png" onerror="x()" ONLOAD=x()>', '<img src="a.png">'],
  ['<a href="java\nscript:x()">a</a>', '<a>a</a>'],
  ['<p class="a constructor" id="toString"><b class="a">b', '<p><b class="a">b</b></p>'],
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
  ['a<object data="data:text/html,b"></object><embed src="data:text/html,b">', 'a<span></span>'],
  // A browser ends these elements within the title.
  [`a<noscript><p title="</noscript><meta http-equiv='refresh'>"></noscript>`, 'a'],
  [
    `<iframe src="//norvel.example/v"><p title="</iframe><meta http-equiv='refresh'>"></iframe>`,
    '<iframe src="https://norvel.example/v"></iframe>',
  ],
])('nothing runs in %j', (html, harmless) => {
  expect(prepared(html)).toBe(harmless);
});

/**
 * Dark grey, written exactly as the preparation writes a style, so that it can stand in the
 * expected markup as well.
 */
const CINZA = '<b style="color:#555;">a</b>';

// What counts is the ground behind the letters. On the dark surface the grey is dropped, and red
// and navy are made lighter with their hue kept, while yellow is bright enough. On a white ground
// the grey stays, and text and links without a colour become black. The table shows both: the
// first row has a ground of its own, the second hasn't. A `bgcolor` without "#" is understood too.
test.each([
  [CINZA, '<b>a</b>'],
  ['<b style="color: windowtext">a</b>', '<b>a</b>'],
  ['<b style="color: red !important">a</b>', '<b style="color:rgb(255, 83, 83);">a</b>'],
  ['<b style="color: yellow">a</b>', '<b style="color:yellow;">a</b>'],
  ['<b style="background: #fff">a</b>', '<b style="background:#fff;color:#000000;">a</b>'],
  [`<p style="background: white">${CINZA}</p>`, `<p style="background:white;color:#000000;">${CINZA}</p>`],
  [
    `<p style="background: white url(a.png) 0% 0%">a</p>`,
    '<p style="background:white url(a.png) 0% 0%;background-color:white;color:#000000;">a</p>',
  ],
  [
    `<table><tr bgcolor="FFFFFF"><td>${CINZA}<tr><td>${CINZA}</table>`,
    `<table><tr bgcolor="FFFFFF" style="background-color:#FFFFFF;color:#000000;"><td>${CINZA}</td></tr><tr><td><b>a</b></td></tr></table>`,
  ],
  [
    '<table><td><font color="#000080">a',
    '<table><td><font style="color:rgb(129, 129, 255);">a</font></td></table>',
  ],
  [
    '<p style="background: white"><a href="//a">a</a></p>',
    '<p style="background:white;color:#000000;"><a href="//a" style="color:#000000;">a</a></p>',
  ],
])('%j can be read on a dark ground', (html, readable) => expect(prepared(html, true)).toBe(readable));

// Whether a tag is markup depends on the text around it: the `<b>` in `Entre <b> e </b>` is a word
// of the sentence, and the one that encloses the whole last text makes it bold. `&copy` must not
// turn into a sign, hence `&amp;copy`.
test.each<[string, string, string]>([
  [
    'a comparison and an include',
    'Se a<b e c>d:\n  use <stdio.h>',
    'Se a&lt;b e c&gt;d:\n  use &lt;stdio.h&gt;',
  ],
  ['an ampersand', 'Ana&copy=2', 'Ana&amp;copy=2'],
  ['tags', 'Entre <b> e </b>, com "<br>".', 'Entre &lt;b&gt; e &lt;/b&gt;, com "&lt;br&gt;".'],
  ['a program', 'Tentei:\n<script>x()</script>', 'Tentei:\n&lt;script&gt;x()&lt;/script&gt;'],
  ['an example', 'Use <img src="a.png">', 'Use &lt;img src="a.png"&gt;'],
  ['a word in brackets within bold text', '<b>Meu <CPF>\né</b>', '<b>Meu &lt;CPF&gt;\né</b>'],
])('typed text is shown as typed: %s', (_, typed, shown) =>
  expect(prepared(typed, false, 'aluno')).toBe(`<div style="white-space:pre;">${shown}</div>`),
);

const VIDEO = '<iframe src="https://norvel.example/v?a=1"></iframe>';
/**
 * The frame of a student is replaced by its address, written out so that a reader sees where it
 * leads before opening it.
 */
const LINK = '<div><a href="https://norvel.example/v?a=1">https://norvel.example/v?a=1</a></div>';

// The author makes the whole difference between the first two cases. The third makes sure that a
// frame within a table, which a browser draws, is replaced as well.
test.each<[string, Author, string]>([
  [`<p>Um</p>\n<p>Dois</p>${VIDEO}`, 'universidade', `<p>Um</p>\n<p>Dois</p>${VIDEO}`],
  [`<p>Um</p>\n<p>Dois</p>${VIDEO}`, 'aluno', `<p>Um</p>\n<p>Dois</p>${LINK}`],
  [`<table><td>${VIDEO}</td></table>`, 'aluno', `<table><td>${LINK}</td></table>`],
])('in %j, typed by %s, no page of a stranger opens', (html, autor, shown) =>
  expect(prepared(html, false, autor)).toBe(shown),
);

/**
 * Follows the words of a student's link where these look like an address other than the real one.
 * The words move into a `span` and can't be tapped any more; the link itself shows where it goes.
 * Text around the link counts too, as in `norvel` followed by `.example`. Words such as `aqui`, or
 * the link's own address in a shortened form, need none of this.
 */
const OUTRO = '<a href="https://outro.example/a" style="font-size:12px;"> (https://outro.example/a)</a>';

// prettier-ignore
test.each([
  // The app removes `style="<`, which leaves its own element for a formula, with a picture of the student's.
  ['<svg/><matstyle="<hjax tex="x" svg="<svg>" width="360" height="700" rise="650">x</mathjax></svg>', '<div></div><span>x</span>'],
  ['<p class="constructor" onclick="x()" style="position:fixed;top:-9em;transform:scale(9);color:red">a</p>', '<p style="color:red;">a</p>'],
  ['<p style="height:99999px;font-size:1e9px;line-height:-9px;color:rgb(1,2,3">a</p>', '<p>a</p>'],
  ['<table><td style="color:red;background:url(//x)">a<!--b--!><iframe src="//x"></iframe>--><style><b></style></td></table>', '<table><td style="color:red;">a</td></table>'],
  ['<form action="//x"><input>a<button>b</button></form>', '<div><span></span>a<span>b</span></div>'],
  ['Vale <m:math><m:mfrac><m:mn>1</m:mn><m:mn>2</m:mn></m:mfrac></m:math>.<br>', 'Vale <span>1/2</span>.<br>'],
  ['<audio controls><source src="https://outro.example/a">Som</audio> <b>b</b>', '<div><a href="https://outro.example/a">https://outro.example/a</a></div> <b>b</b>'],
  ['<b style="text-decoration:underline line-through">a</b>', '<b style="text-decoration:underline line-through;">a</b>'],
  ['<a href="javascript:x()">a</a><a href="intent:x">b</a><img src="file:///a" alt="c">', '<span>a</span><span>b</span><span>c</span>'],
  ['<a href="https://outro-norvel.example"><font color="white" style="font-size:0">ou</font><small>tro-</small>norvel.example</a>', '<a href="https://outro-norvel.example"><font>ou</font><span>tro-</span>norvel.example</a>'],
  ['<a href="https://outro.example/%C3%A9bcd">https://outro.example/éb…</a>', '<a href="https://outro.example/%C3%A9bcd">https://outro.example/éb…</a>'],
  ['<a href="https://outro.example/a">aqui</a>', '<a href="https://outro.example/a">aqui</a>'],
  ['<a href="https://outro.example/a">Outro.example/</a>', '<a href="https://outro.example/a">Outro.example/</a>'],
  ['<a href="//outro.example/a">https://norvel.example/a</a>', `<span>https://norvel.example/a</span>${OUTRO}`],
  ['<a href="//outro.example/a">w\u200bww.<b>norvel</b>.example</a>', `<span>w\u200bww.<b>norvel</b>.example</span>${OUTRO}`],
  ['//norvel.example/<b><a href="//outro.example/a">a</a></b>', `//norvel.example/<b><span>a</span>${OUTRO}</b>`],
  ['<a href="//outro.example/a"><b style="text-decoration:overline">a.bc</b></a>', `<span><b>a\u0305.\u0305b\u0305c\u0305</b></span>${OUTRO}`],
  ['<p style="margin-left:calc(0px - 50%);width:1e9px;color:#1e90ff">a</p><table border="999"></table>', '<p style="color:#1e90ff;">a</p><table></table>'],
  ['<a href="//outro.example/a">norvel</a>.example', `<span>norvel</span>${OUTRO}.example`],
  ['<a href="https://outro.example/a">outro.example</a>s/a', `<span>outro.example</span>${OUTRO}s/a`],
  ['<a href="//outro.example/a">tcc_final.pdf</a>.Bom dia', '<a href="https://outro.example/a">tcc_final.pdf</a>.Bom dia'],
])('of %j, typed by a student, only what the university’s editor writes remains', (html, shown) =>
  expect(prepared(`<hr>${html}`, false, 'aluno')).toBe(`<hr>${shown}`),
);

// `REFUSED` in `limitFormulas` matches all four: a definition, a colour with `url(`, `\mmlToken`,
// and a `\ce` with more than 500 characters after it, here 602.
test.each([
  '\\def\\a{b}\\a',
  '\\color{url(//x)}{b}',
  '\\mmlToken{mi}[style="ref:a"]{b}',
  `\\ce{${'.'.repeat(600)}}`,
])('the formula %j of a student stays as typed', tex => {
  // Would draw anything, so a formula that isn't drawn must have been refused before it got here.
  const typeset = () => ({svg: '<svg/>', width: 1, height: 1, depth: 0});
  const document = prepareHtml(`!@${tex}@!`, {...SIZES, colors: DE_DIA, typeset, typedBy: 'aluno'});
  expect(DomUtils.getElementsByTagName('mathjax', document)).toEqual([]);
  // The marks go and the source stays, so the reader still sees what was typed.
  expect(DomUtils.textContent(document)).toBe(tex);
});

// The other 500 paragraphs are to lose their own element but not their words.
test('a student’s text has at most 1,000 paragraphs, and keeps the words of all others', () => {
  const html = prepared('<p>a</p>'.repeat(1500), false, 'aluno');
  expect(html.match(/<p\b/g)).toHaveLength(1000);
  // Counts each `a` that stands right before a tag. Words that ran together as `aaa` would count
  // once, so this also checks that they stay apart.
  expect(html.match(/a(?=<)/g)).toHaveLength(1500);
});

// The real address differs from the words, so each link would have it written out. At 1,922
// characters, a single copy for each of the 2,000 links would already make 3.8 million; the limit
// leaves room for about 150.
test('the addresses of thousands of links aren’t all written out, which would block a phone for half a minute', () => {
  const link = `<a href="https://outro.example/${'a'.repeat(1900)}">norvel.example</a>`;
  expect(prepared(link.repeat(2000), false, 'aluno').length).toBeLessThan(300_000);
});

/**
 * The first address ends in a bracket that belongs to it, followed by a full stop that doesn't;
 * the second has no scheme and is followed by "!".
 */
const AULA = 'Entre por aqui: https://norvel.example/a?b=1&c=(2). Ou em www.norvel.example!';

const AULA_COM_LINKS =
  '<div style="white-space:pre;"><span>Entre por aqui: <a href="https://norvel.example/a?b=1&amp;c=(2)">https://norvel.example/a?b=1&amp;c=(2)</a>. Ou em <a href="https://www.norvel.example">www.norvel.example</a>!</span></div>';

test.each<[string, Author | undefined, string]>([
  [AULA, 'universidade', AULA_COM_LINKS],
  [AULA, 'aluno', AULA_COM_LINKS],
  ['[https://a.b]…<br>', 'universidade', '<span>[<a href="https://a.b">https://a.b</a>]…</span><br>'],
  ['<a href="https://a.b">https://a.b</a><br>', 'universidade', '<a href="https://a.b">https://a.b</a><br>'],
  [AULA, undefined, AULA.replace('&', '&amp;')],
])('addresses in %j, typed by %s, are links where a person typed them', (html, autor, shown) =>
  expect(prepared(html, false, autor)).toBe(shown),
);

// Text from the university is read as HTML, and the parser closes the paragraph. For a student a
// `<p>` without its end is taken as typed words and shown with its brackets.
test.each([
  ['universidade', 'Um<p>Dois</p>'],
  ['aluno', '<div style="white-space:pre;">Um&lt;p&gt;Dois</div>'],
] as const)('a paragraph that is never closed, typed by %s', (autor, shown) =>
  expect(prepared('Um<p>Dois', false, autor)).toBe(shown),
);

// Where markup carries meaning, characters have to take over. The end of a block becomes a line
// break, and neighbouring cells are parted by a blank. Raised and lowered text uses the small
// characters of Unicode where they exist, as in `10⁻²`; `a+b` falls back to `^(a+b)`, in brackets
// so that the power keeps its extent. A long text that is merely moved down isn't lowered text,
// and hidden text, such as an answer, must not appear.
test.each([
  ['<p class="a">Caf&eacute; &amp; p&#227;o</p>, se 1 < 2', 'Café & pão\n, se 1 < 2'],
  ['Seja !@f(x)=-x^2+4x@! e !!@n!@!!', 'Seja f(x)=-x^2+4x e n!'],
  ['<p>Meu <CPF></p>\n<p>mudou<br>ontem</p>', 'Meu <CPF>\nmudou\nontem'],
  ['<td>10</td><td>20</td><center>30</center>40 m<sup>2</sup>', '10 20\n30\n40 m²'],
  ['<math><mfrac><mn>1</mn><mn>2</mn></mfrac></math><xml><a>b</a></xml>', '1/2'],
  [
    '10<sup><b style="font-size:12pt">-2</b></sup> x<sup>a+b</sup> H<i style="vertical-align:sub">2</i>O',
    '10⁻² x^(a+b) H₂O',
  ],
  ['<font face="Symbol">p</font> 1<sup>a</sup>', 'π 1ª'],
  ['Marca<sup>®</sup><sup>[1]</sup>', 'Marca®[1]'],
  ['Quanto é 2 + 2?<p style="display: none">Gabarito: 4</p>', 'Quanto é 2 + 2?'],
  [
    '<b style="position:relative;top:3px">Um texto que desce até a figura</b>',
    'Um texto que desce até a figura',
  ],
])('the bare text of %j', (html, texto) => expect(textWithoutHtml(html)).toBe(texto));

// `simplifyMathML` looks at the two `span` elements around the formula. In the outer one it finds
// the drawing marked `aria-hidden` and removes it; then it takes the `display:none` from the inner
// one, or nothing would be left to see. The second drawing, after "e", has no formula beside it
// and must stay.
test('a formula that its site draws a second time shows once, also where it was hidden', () => {
  const formula = '<span style="display:none"><m:math><m:mi>x</m:mi></m:math></span>';
  const desenho = '<span aria-hidden="true">x</span>';
  expect(prepared(`<p><span>${formula}${desenho}</span> e ${desenho}</p>`)).toBe(
    `<p><span><span><span>x</span></span></span> e ${desenho}</p>`,
  );
});

// Units become pixels: 5mm is 5 × 96 / 25.4 = 18.89. Distances above 80 grow by a quarter only and
// end at 120, so 4cm, or 151.18, gives 80 + 71.18 / 4 = 97.79, and 99in gives 120. Font sizes end
// at 28: 36pt would be 48, and 250% would be 35. Values without a number are dropped, except
// `margin:auto`. The ";" within `url(a;b:c)` doesn't end the property.
test.each([
  ['<p style="MARGIN-LEFT: 4.0cm; border: 1mm solid red">a', 'margin-left:97.79'],
  ['<p style="margin:99in 5mm 0 5%">a', 'margin:120px 18.89'],
  ['<p style="font-size:36.0pt">a', 'font-size:28px;'],
  ['<p style="font-size:250%">a', 'font-size:28px;'],
  ['<p style="font-size:300 px">a', 'font-size:28px;'],
  ['<p style="font-size:30ex">a', 'font-size:28px;'],
  ['<p style="font:bolder 3e+2px/1.5 a">a', 'font:bold 28px a;'],
  ['<p style="font-weight:bolder">a', 'font-weight:bold;'],
  // Android crashes where it finds no number.
  ['<p style="letter-spacing:5%;font-size:auto;border-width:1px auto;margin:auto">a', 'margin:auto;'],
  ['<p style="white-space:pre-wrap">a', 'white-space:pre;'],
  ['<p style="background:url(a;b:c);color:tan">a', 'background:url(a;b:c);color:tan;'],
])('%j says %j to the renderer', (html, style) => expect(prepared(html)).toContain(`<p style="${style}`));

// Up to 80 a distance stays as it is, and beyond that a quarter of the rest is added: 120 gives 80
// + 40 / 4 = 90, and 160 gives 100. A plain limit at 80 would put the last three levels in one
// column.
test('each level of an indented program stands further in than the one before', () => {
  const program = [40, 80, 120, 160].map(points => `<p style="padding-left: ${points}px">a</p>`).join('');
  expect(prepared(program).match(/\d+(?=px)/g)).toEqual(['40', '80', '90', '100']);
});

// Uses `written`, as `prepared` would cut out the very margins in question. The first paragraph
// loses its top and the list its bottom; within the item `b` loses the top, beside the bullet, and
// `c` the bottom. The distances between `a` and the list and between `b` and `c` aren't touched.
// The blank after the `div` doesn't count as text that follows.
test('only the distance to what stands around a text, or beside its number, goes', () => {
  expect(written('<div><p>a</p><ul><li><p>b</p><p>c</p></li></ul></div> ')).toBe(
    '<div style="margin-top:0;margin-bottom:0;"><p style="margin-top:0;">a</p>' +
      '<ul start="1" style="list-style-type:disc;margin-bottom:0;"><li style="margin-bottom:0;">' +
      '<p style="margin-top:0;">b</p><p style="margin-bottom:0;">c</p></li></ul></div> ',
  );
});

// A ground without a text colour gets black or white, whichever can be read on it: black on red,
// white on navy. Anchors need the colour on themselves, even one with a `name` and no address.
// Colours that the author chose stay where they can be read, like yellow on navy, and white on
// tan.
test.each([
  ['<p style="background:red">a', '<p style="background:red;color:#000000;">a</p>'],
  [
    '<p style="background:navy"><a href="//a">a',
    'color:#FFFFFF;"><a href="//a" style="color:#FFFFFF;">a</a></p>',
  ],
  ['<p style="background:navy"><a name="b">a', '<a name="b" style="color:#FFFFFF;">a</a>'],
  [
    '<p style="background:navy"><font color="yellow">a',
    '<font color="yellow" style="color:yellow;">a</font>',
  ],
  ['<p style="background:tan;color:white">a', '<p style="background:tan;color:white;">a</p>'],
])('%j can be read by day', (html, readable) => expect(prepared(html)).toContain(readable));

/**
 * Shortens the markup to what the cases are about: `[decimal 3: a,]` is a list with its type and
 * first number, and a comma ends each item. A list that lacks either shows `undefined` in its
 * place and fails the comparison.
 */
const listas = (html: string) =>
  prepared(html)
    .replace(
      /<[ou]l[^>]*>/g,
      lista => `[${/type:([\w-]+);/.exec(lista)?.[1]} ${/start="(\d+)"/.exec(lista)?.[1]}: `,
    )
    .replace(/<\/[ou]l>/g, ']')
    .replace(/<li[^>]*>/g, '')
    .replace(/<\/li>/g, ',');

// The renderer is given one type and one start for each list, so a list is split where an item
// breaks the count: `value="6"` begins a new one at 6, and an item without a number becomes a list
// of its own, after which the count goes on at 3. Bullets follow the depth, `disc` outside and
// `circle` one level in, unless the author names one. A list that stands directly in another moves
// into the item before it, and wrappers such as `<font>` between list and item go.
test.each([
  ['<ol type="I"><li>a<ul><li>b</ul></ol>', '[upper-roman 1: a[circle 1: b,],]'],
  [
    '<ol><li>a<ol><li>b<ul style="list-style:square inside"><li>c',
    '[decimal 1: a[decimal 1: b[square 1: c,],],]',
  ],
  ['<ol type="a"><li style="list-style-type:upper-roman">a</ol>', '[upper-roman 1: a,]'],
  ['<ol><li>a</li><ol type="a"><li>b</li></ol><li>c</ol>', '[decimal 1: a[lower-alpha 1: b,],c,]'],
  ['<ul><ul><li>a</li></ul>\n<li>b</ul>', '[disc 1: a,]\n[disc 1: b,]'],
  ['<ol><font><li>a</li><div><li>b</li></div></font><li>c</ol>', '[decimal 1: a,b,c,]'],
  ['<ol start="3"><li>a<li value="6">b<li>c</ol>', '[decimal 3: a,][decimal 6: b,c,]'],
  ['<ol><li>a<li style="list-style:none">b<li>c</ol>', '[decimal 1: a,][none 2: b,][decimal 3: c,]'],
])('the numbers of %j are its author’s', (html, numeradas) => expect(listas(html)).toBe(numeradas));
