/*
 * Draws HTML through `HtmlView` within the app's providers and checks what a student sees, hears
 * from a screen reader and can touch. The content behind `HtmlView` is loaded lazily, so a test
 * first awaits something that must appear, and only then looks at the rest with the immediate
 * queries. Web views can't run a page here: their props are read, and their callbacks are called
 * by hand, as the phone would do.
 */
import {act, render, screen, userEvent, waitFor} from '@testing-library/react-native';
import {Dimensions, StyleSheet, type TextStyle} from 'react-native';
import type {WebViewProps} from 'react-native-webview';

import {AppProviders} from '@/AppProviders';
import {backButton} from '@/core/platform/back/backButton';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {TouchableChoice} from '../buttons/TouchableChoice';
import {HtmlView} from './HtmlView';

/**
 * Host elements of this type are the web views themselves, in the order of the tree; their props
 * show what page and script each one got.
 */
const webViews = () =>
  screen.container.queryAll(({type}) => type === 'WebView').map(({props}) => props as WebViewProps);

/**
 * `render` gives a promise here, so a test must await it before it queries the screen.
 */
const show = (html: string) => render(<HtmlView html={html} />, {wrapper: AppProviders});

/**
 * A sentence that consists of a formula alone may bear the same label, so the role picks out the
 * drawing. The result is undefined if only such a text was found.
 */
const formula = async (tex: string) =>
  (await screen.findAllByLabelText(tex)).find(({props}) => props.accessibilityRole === 'image');

// The text holds four formulas: two within the sentence, one on a line of its own, and one in a
// `mathjax` element.
test('typesets every formula of a text, each in its kind, and its sentence is read with them', async () => {
  await show(
    '<p>Se !@a^2@! então<br>!@\\frac{a}{c} < 1@! m<sup>2</sup>.</p>!!@x = 1@!!<mathjax>!y!</mathjax> <a href="//a">aqui</a><h2>De !@b^2@!</h2>',
  );
  // The wait within `formula` covers the loading of the typesetter, so the queries below needn't
  // wait.
  for (const tex of ['a^2', '\\frac{a}{c} < 1', 'x = 1', 'y']) expect(await formula(tex)).toBeOnTheScreen();
  // The drawings hold no text, so only "Se então" is left of the visible words up to there, while
  // the label has the source of both formulas. The line break is read as a blank, and the raised 2
  // as "^2".
  expect(screen.getByLabelText('Se a^2 então \\frac{a}{c} < 1 m^2.')).toHaveTextContent(/^Se então/);
  expect(screen.getByLabelText('y aqui')).toContainElement(screen.getByRole('link'));
  expect(screen.getByRole('header')).toHaveAccessibleName('De b^2');
  // Screen readers stop only at a formula on a line of its own.
  expect(screen.getAllByRole('image')).toEqual([await formula('x = 1')]);
});

// 200 repeated terms make a formula that is far wider than a screen.
test('a formula within a text is no wider than the page', async () => {
  await show(`<p>Se !@${'x + '.repeat(200)} x@!</p>`);
  // If the formula is missing, the empty list leaves `drawing` undefined, and the expectation
  // below fails instead of the destructuring. The label has two blanks before the last x, just as
  // the source has.
  const [drawing] = (await formula('x + '.repeat(200) + ' x'))?.children ?? [];
  expect(drawing).toHaveProp('bbWidth', Dimensions.get('window').width);
});

// The double cast gets the number past the type of `html`; `HtmlView` turns it into "42" before it
// looks for formulas.
test('a text of digits may come as a number', async () => {
  await show(42 as unknown as string);
  expect(await screen.findByText('42')).toBeOnTheScreen();
});

test('a factorial is a formula; one with a mistake shows its source', async () => {
  await show('<p>Calcule !@n!@! ou !@\\frac{a@!.</p>');
  expect(await formula('n!')).toBeOnTheScreen();
  expect(screen.getByText('\\frac{a')).toBeOnTheScreen();
});

// The inner `span` asks for 12pt and a line height of 2. Both must give way, or the power would be
// as large as its base and stretch the line.
test('a power is small and stands higher, whatever size its own element has', async () => {
  await show('<p>10<sup><span style="font-size:12pt;line-height:2">2</span></sup></p>');
  const power = await screen.findByText('2');
  // The 10 and 12 are sizes before scaling, so the test holds for whatever screen size the test
  // environment has.
  expect(power).toHaveStyle({fontSize: moderateScale(10), lineHeight: moderateScale(12)});
  // The shift belongs to an element around the power, not to the text that holds the 2. Flattening
  // is needed because a style may be a nested list or absent.
  const [raised] = screen.container.queryAll(({props}) => StyleSheet.flatten(props.style)?.transform);
  expect(raised).toHaveStyle({transform: [{translateY: -moderateScale(10)}]});
  expect(raised).toContainElement(power);
});

// The viewer is a lazy component of its own, hence the second wait after the press.
test('a picture opens over the screen and the back button closes it', async () => {
  await show('<img src="https://norvel.example/a.png" alt="Figura 1">');
  await userEvent.press(await screen.findByRole('button', {name: 'Figura 1'}));
  expect(await screen.findByLabelText('Imagem ampliada')).toBeOnTheScreen();
  // The press changes state outside the testing library's own events, so `act` has to flush it.
  await act(() => backButton.press());
  await waitFor(() => expect(screen.queryByLabelText('Imagem ampliada')).toBeNull());
});

// Without `src` there is nothing to enlarge, so `ImageHTML` leaves out the button.
test('a picture without an address shows its caption only', async () => {
  await show('<img alt="Figura 1">');
  expect(await screen.findByText('(clique na imagem para visualizar)')).toBeOnTheScreen();
  // This comes after the wait for the caption; before it, an empty screen would pass as well.
  expect(screen.queryByRole('button')).toBeNull();
});

// On `gray`, black has a contrast of about 5.3 and white one just under 4, so black is the colour
// to expect.
test('what stands under a picture can be read on a grey background, too', async () => {
  await show('<div style="background:gray"><img src="https://norvel.example/a.png"></div>');
  expect(await screen.findByText('(clique na imagem para visualizar)')).toHaveStyle({color: Colors.black});
});

// The address has two parameters: its "&amp;" must come out escaped, or the frame's attribute
// would be written wrongly.
test('an embedded page stands in one of the app’s own, without the app’s permissions', async () => {
  await show('<iframe src="https://norvel.example/v?a=1&amp;b=2" allow="camera"></iframe>');
  await waitFor(() => expect(webViews()).toHaveLength(1));
  const [{source, onShouldStartLoadWithRequest}] = webViews();
  // The dots in the pattern stand for the slashes and the question mark. The lookahead fails if
  // "camera" follows anywhere on that line, so the permission that the text asks for may not be
  // passed on.
  expect(source).toEqual({
    baseUrl: EnvironmentConfig.baseURLApp,
    html: expect.stringMatching(
      /<iframe src="https:..norvel.example.v.a=1&amp;b=2" sandbox="[^"]+" allow="(?!.*camera)/,
    ),
  });
  // A phone number stands for whatever the page may try to lead to: the web view stays where it
  // is.
  expect(onShouldStartLoadWithRequest?.({url: 'tel:190'} as never)).toBe(false);
});

// The option holds a table, which is a web view, and a picture, which is a button. Each would keep
// a touch for itself, so they hand it on in different ways: the picture lets it through, the table
// reports it by message.
test('a touch on whatever an option holds chooses it; then its picture opens', async () => {
  const onPress = jest.fn();
  const option = (checked: boolean) => (
    <TouchableChoice accessibilityRole="radio" checked={checked} onPress={onPress} mark={null}>
      <HtmlView html='<table><tr><td>1</td></tr></table><img src="https://norvel.example/a.png" alt="Figura 1">' />
    </TouchableChoice>
  );
  // The same tree is drawn again later with `checked` set, so the picture found here remains in
  // use.
  const {rerender} = await render(option(false), {wrapper: AppProviders});
  const picture = await screen.findByRole('button', {name: 'Figura 1'});
  await userEvent.press(picture);
  // The press went to the option, not to the picture's own button.
  expect(onPress).toHaveBeenCalledTimes(1);

  // The table's web view is the only one here. Its script carries the key that must stand before
  // each message, and the pattern reads it from there.
  const [{injectedJavaScript, onMessage}] = webViews();
  const [, key] = /postMessage\('([^']+)'/.exec(injectedJavaScript ?? '') ?? [];
  // This is what the script sends for a touch: the key, directly followed by the JSON.
  await act(() => onMessage?.({nativeEvent: {data: `${key}{"isTouch":true}`}} as never));
  expect(onPress).toHaveBeenCalledTimes(2);

  // Once the option is chosen, a touch no longer has to choose it, so the picture reacts itself
  // and the count stays at 2.
  await rerender(option(true));
  await userEvent.press(picture);
  expect(await screen.findByLabelText('Imagem ampliada')).toBeOnTheScreen();
  expect(onPress).toHaveBeenCalledTimes(2);
});

// Each row gives the same label, "4", by another way: both kinds of delimiters, a disabled option,
// and MathML in place of TeX.
test.each([
  ['in its line', '!@4@!', false],
  ['on a line of its own', '!!@4@!!', false],
  ['that can no longer be chosen', '!@4@!', true],
  ['of another site', '<math><mn>4</mn></math>', false],
])('a formula %s names its option, and is no stop of its own', async (_, html, disabled) => {
  await render(
    <TouchableChoice accessibilityRole="radio" checked={false} disabled={disabled} mark={null}>
      <HtmlView html={html} />
    </TouchableChoice>,
    {wrapper: AppProviders},
  );
  // A formula that were accessible by itself would be a second stop within the option; its label
  // has to serve the option's name instead.
  expect(await formula('4')).toHaveProp('accessible', false);
  expect(screen.getByRole('radio')).toHaveAccessibleName('4');
});

// `typedBy` marks the text as one that a person typed, which is what brings the clipping box.
test('a student’s text draws nothing outside its own place', async () => {
  await render(<HtmlView html="<p>a</p>" typedBy="aluno" />, {wrapper: AppProviders});
  await screen.findByText('a');
  // Searching for the style instead of an id also shows that there's just one such box, not one
  // for each paragraph.
  const boxes = screen.container.queryAll(
    ({props}) => StyleSheet.flatten(props.style)?.overflow === 'hidden',
  );
  expect(boxes).toHaveLength(1);
  expect(boxes[0]).toContainElement(screen.getByText('a'));
  expect(boxes[0]).toHaveStyle({maxHeight: 50_000});
});

// React reports a caught error on the console too, so that output is silenced for this test and
// restored at its end.
test('a text that can’t be drawn says so in its own place', async () => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // A style that contains itself can't be processed to an end, which makes the first text fail
  // while it is drawn.
  const endless: {self?: object} = {};
  endless.self = endless;
  await render(
    <>
      <HtmlView html="a" baseFontStyle={endless as TextStyle} />
      <HtmlView html="b" />
    </>,
    {wrapper: AppProviders},
  );
  expect(await screen.findByText('Ocorreu um erro ao exibir este conteúdo.')).toBeOnTheScreen();
  // Each `HtmlView` has an error boundary of its own, so the neighbour is still drawn.
  expect(screen.getByText('b')).toBeOnTheScreen();
  consoleError.mockRestore();
});

// The link colour of the theme is meant for the theme's background, and white text shows that
// another one lies beneath.
test('a link within white text is white, too: it stands on a colour', async () => {
  const html = '<p>Veja <a href="https://norvel.example">a aula</a></p>';
  await render(<HtmlView html={html} baseFontStyle={{color: Colors.white}} />, {wrapper: AppProviders});
  expect(await screen.findByText('a aula')).toHaveStyle({color: Colors.white});
});

// The red lacks its "#", which old editors left out, and must be understood all the same. White on
// `#fff` would be invisible, so the second word must not take its declared colour.
test('a word that an old editor made red is red; a white one stays readable', async () => {
  await show('<div style="background:#fff"><font color="FF0000">a</font><font color="#fff">b</font></div>');
  expect(await screen.findByText('a')).toHaveStyle({color: '#FF0000'});
  expect(screen.getByText('b')).toHaveStyle({color: Colors.black});
});

// The query matches one text with all its nested parts. If the `font` element became a block, the
// sentence would fall into three texts and not be found.
test('a coloured word stays in its sentence', async () => {
  await show('<p>Analise o termo <font color="red">em vermelho</font> e responda.</p>');
  expect(await screen.findByText('Analise o termo em vermelho e responda.')).toBeOnTheScreen();
});

// Each of these texts would block the phone for minutes.
test.each([
  ['8,000 properties', `<p style="${'margin:1px;'.repeat(8000)}">a</p>`],
  ['a colour of 80 digits', `<p style="color:rgba(${'1'.repeat(80)}">a</p>`],
  ['the same in an attribute', `<p bgcolor="rgba(${'1'.repeat(80)}">a</p>`],
  ['a list that starts at 10^50', `<ol start="1${'0'.repeat(50)}"><li>a</li></ol>`],
])('a text with %s is soon there', async (_, html) => {
  // The time is measured by hand because a test timeout can't interrupt synchronous work. The
  // first row alone has 88,000 characters of style.
  const began = performance.now();
  await render(<HtmlView html={html} typedBy="aluno" />, {wrapper: AppProviders});
  expect(await screen.findByText('a')).toBeOnTheScreen();
  expect(performance.now() - began).toBeLessThan(4000);
});

// The items are 18 and 19, "xviii." and "xix.": the first label is the longer one, so the last
// number can't tell the width.
test('a long number of a list has the room that it needs', async () => {
  await show('<ol type="i" start="18"><li>a</li><li>b</li></ol>');
  const {width} = StyleSheet.flatten((await screen.findByText('xviii.')).props.style);
  expect(width).toBeGreaterThan(60);
});
