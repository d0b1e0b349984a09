/*
 * Pins down the text helpers with tables of inputs and expected results. Most rows call one pure
 * function, and many show an edge where a simpler version would give another result. The last test
 * covers how `youtube.ts` chooses between a page, a plain address and null, and it reads
 * `EnvironmentConfig` for the page's base address.
 */
import {EnvironmentConfig} from '../settings/EnvironmentConfig';
import {removerAcentos, removerCaracteresEspeciaisEAcentos} from './accents';
import {Base64Util} from './Base64Util';
import {formataCPF, formatarCep, validarCNPJ, validarCpf} from './documents';
import {isEmptyText, removeCaracteresASCII, removerApenasAlgunsEmotions} from './emoji';
import {escapeHtml} from './escapeHtml';
import {formatCurrency} from './formatCurrency';
import {formatUsername} from './formatUsername';
import {hyphenate} from './hyphenate';
import {isSameId} from './isSameId';
import {capitalize, capitalizeFirst, primeiroNome} from './names';
import {percentage} from './percentage';
import {validarEmail} from './validarEmail';
import {isNotNullOrEmpty, toNullableBoolean} from './values';
import {extrairIdYoutube, montarSourceWebView} from './youtube';

// "-24" has a wrong second check digit and "-15" a wrong first one. Without its "x",
// "529x98224725" would be a valid CPF, so letters must not be dropped.
test.each([
  ['529.982.247-25', true],
  ['52998224725', true],
  ['529.982.247-24', false],
  ['529.982.247-15', false],
  ['11111111111', false],
  ['5299822472', false],
  ['529x98224725', false],
  [undefined, false],
])('validarCpf %p: %p', (text, expected) => expect(validarCpf(text)).toBe(expected));

// Small letters count like capitals. The check digits themselves must be digits, so "3A" fails.
test.each([
  ['11.222.333/0001-81', true],
  ['12.abc.345/01de-35', true],
  ['12.abc.345/01de-36', false],
  ['12.abc.345/01de-3A', false],
  ['11.222.333/0001-8', false],
  ['00000000000000', false],
  [undefined, false],
])('validarCNPJ %p: %p', (text, expected) => expect(validarCNPJ(text)).toBe(expected));

// Old dashes are removed before the new one is set, so "12-345-678" becomes "1234567-8". Only 7 to
// 9 digits get a dash, and none that begin with 2017. A text that is no number keeps its dashes
// and is only trimmed.
test.each([
  [' 1234567 ', '123456-7'],
  ['123456-7', '123456-7'],
  ['12-345-678', '1234567-8'],
  ['123456789', '12345678-9'],
  ['2017123-4', '20171234'],
  ['201712345', '201712345'],
  ['123456', '123456'],
  ['12345678901', '12345678901'],
  [' maria-clara ', 'maria-clara'],
  ['---', '---'],
  ['', ''],
])('formatUsername %p: %p', (typed, expected) => expect(formatUsername(typed)).toBe(expected));

// A dot is the decimal point unless the text also has a comma. `undefined` takes the default and
// gives "0,00", whereas the unreadable "isento" gives "0.00" with a dot.
test.each([
  [1234.5, 'R$ 1.234,50'],
  ['1234.5', 'R$ 1.234,50'],
  ['1234.50', 'R$ 1.234,50'],
  ['150', 'R$ 150,00'],
  ['1.234.567,89', 'R$ 1.234.567,89'],
  [1000000, 'R$ 1.000.000,00'],
  [0.05, 'R$ 0,05'],
  [-10, '-R$ 10,00'],
  [undefined, 'R$ 0,00'],
  ['isento', 'R$ 0.00'],
])('formatCurrency %p: %p', (amount, expected) => expect(formatCurrency(amount)).toBe(expected));

// `Number('')` is 0, yet an empty text must give "%" and not "0%". "7,5" is no number because of
// its comma and passes through unrounded.
test.each([
  [100 / 3, '33.33%'],
  ['12.333333333333334', '12.33%'],
  [5, '5%'],
  ['7,5', '7,5%'],
  ['', '%'],
])('porcentagem %p: %p', (valor, expected) => expect(percentage(valor)).toBe(expected));

test('formatCurrency without the unit', () => expect(formatCurrency('150', false)).toBe('150,00'));

// The function is a column of the table here. A twelfth CPF digit stays, while a postal code is
// cut after eight. "ä" keeps its dots because the Portuguese table lacks it. In the file name the
// emoji becomes two underscores, one for each of its UTF-16 units, and "ñ" becomes one because the
// file name table lacks it.
test.each([
  [formataCPF, '52998224725', '529.982.247-25'],
  [formataCPF, '529982247259', '529.982.247-259'],
  [formataCPF, '5299', '5299'],
  [formatarCep, '123456789', '12345-678'],
  [formatarCep, '12345', '12345'],
  [formatarCep, null, ''],
  [primeiroNome, 'Ana Maria Souza', 'Ana'],
  [capitalizeFirst, 'ana maria', 'Ana maria'],
  [hyphenate, 'Transtorno e Administradores', 'Transtorno e Admi-nis-tra-do-res'.replaceAll('-', '\u00ad')],
  [removerAcentos, 'ÁÇÃO ü ñ ä', 'acaO u n ä'],
  [removerCaracteresEspeciaisEAcentos, 'Relatório Final.versão.pdf', 'Relatorio_Final_versao.pdf'],
  [removerCaracteresEspeciaisEAcentos, 'a\u{1F600}b ñ', 'a__b__'],
  [escapeHtml, `<b title="a">'x' & y</b>`, '&lt;b title=&quot;a&quot;&gt;&#39;x&#39; &amp; y&lt;/b&gt;'],
  [removeCaracteresASCII, 'Olá 1️⃣ mundo \u{1F1E7}\u{1F1F7}☀ ção 2', 'Olá  mundo  ção 2'],
  [removerApenasAlgunsEmotions, '\u{1F621}a\u{1F621}\u{1F620}\u{1F92C}', 'a\u{1F621}'],
  [Base64Util.encode, 'id:secret', 'aWQ6c2VjcmV0'],
  [Base64Util.encodeText, 'São', 'U8Ojbw=='],
])('%p turns %p into %p', (change: (text: string) => string | undefined, text, expected) =>
  expect(change(text as string)).toBe(expected),
);

test('capitalize finds words behind quotation marks and brackets', () => {
  expect(capitalize("maria d'ávila (tutora)")).toBe("Maria D'Ávila (Tutora)");
  // Lowering comes first, otherwise "CÁLCULO" would keep its capitals.
  expect(capitalize('CÁLCULO de TRÊS variáveis', true)).toBe('Cálculo De Três Variáveis');
});

test('a text of emoji alone counts as empty', () => {
  // Removing the emoji leaves a joiner, a blank and a variation selector, which `isEmptyText` must
  // ignore.
  expect(isEmptyText(removeCaracteresASCII('\u{1F469}\u200D\u{1F393} ❤️'))).toBe(true);
  expect(isEmptyText(removeCaracteresASCII('ok \u{1F469}'))).toBe(false);
});

// A blank before the "@" is accepted only within quotation marks, and a domain needs a dot unless
// it is a bracketed IP address.
test.each([
  ['ana.souza@aluno.drovenalia.br', true],
  ['"ana souza"@drovenalia.br', true],
  ['ANA@[10.0.0.1]', true],
  ['ana..souza@drovenalia.br', false],
  ['ana@drovenalia', false],
  ['ana souza@drovenalia.br', false],
  [undefined, false],
])('validarEmail %p: %p', (text, expected) => expect(validarEmail(text)).toBe(expected));

// Only the two words, in any case, become flags. The number 1 stays 1 and isn't read as true.
test.each([
  ['TRUE', true],
  ['false', false],
  [null, false],
  [1, 1],
  ['sim', 'sim'],
])('toNullableBoolean %p: %p', (value, expected) => expect(toNullableBoolean(value)).toBe(expected));

test.each([
  [0, true],
  ['', false],
  [undefined, false],
])('isNotNullOrEmpty %p: %p', (value, expected) => expect(isNotNullOrEmpty(value)).toBe(expected));

// Codes are compared as texts, so a leading zero matters and 0 differs from ''. A null must not
// equal the text "null", though `String(null)` gives just that.
test.each([
  [123, '123', true],
  ['123', '0123', false],
  [0, '', false],
  [undefined, undefined, false],
  [null, 'null', false],
])('isSameId %p and %p: %p', (a, b, expected) => expect(isSameId(a, b)).toBe(expected));

// The id may follow other parameters, and what comes after it is cut off. Without an
// eleven-character id the last part of the path is taken, up to the "?".
test.each([
  ['https://www.youtube.com/watch?v=abc_DEF-123&t=10s', 'abc_DEF-123'],
  ['https://www.youtube.com/watch?list=x&v=abc_DEF-123', 'abc_DEF-123'],
  ['https://youtu.be/abc_DEF-123?si=x', 'abc_DEF-123'],
  ['https://www.youtube.com/embed/abc_DEF-123', 'abc_DEF-123'],
  ['https://videos.example/short1?x=1', 'short1'],
  ['', ''],
])('extrairIdYoutube %p: %p', (address, expected) => expect(extrairIdYoutube(address)).toBe(expected));

test('a YouTube video fills a page of its own, any other address stays an address', () => {
  const source = montarSourceWebView('https://youtu.be/abc_DEF-123');
  expect(source).toMatchObject({baseUrl: EnvironmentConfig.baseURLApp});
  // Two pieces after the split mean that the parameter occurs exactly once. If the source were
  // null or had no `html`, the expression would give null or false, and the expectation would
  // fail.
  expect(source && 'html' in source && source.html.split('playsinline=1')).toHaveLength(2);
  // The match ends at "http" because the colon after it is percent-encoded in the address.
  expect(source && 'html' in source && source.html).toContain('/embed/abc_DEF-123?origin=http');
  // The first address is on YouTube but has no video id; the second has an id but another host.
  // Both conditions are needed for a page.
  for (const uri of ['https://www.youtube.com/@drovenalia', 'https://drovenalia.example/?v=abc_DEF-123']) {
    expect(montarSourceWebView(uri)).toEqual({uri});
  }
  expect(montarSourceWebView('')).toBeNull();
});
