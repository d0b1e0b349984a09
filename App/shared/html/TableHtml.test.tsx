/*
 * Checks the page that a table gets and how its messages are handled, by reading the web view's
 * props and calling its callbacks. No page runs here, so each message is made by hand, with or
 * without the key from the script.
 */
import {act, render, screen, waitFor} from '@testing-library/react-native';
import type {WebViewProps} from 'react-native-webview';

import {AppProviders} from '@/AppProviders';
import {norvelPort} from '@/core/platform/norvelPort';
import {Colors} from '@/theme/Colors';
import {HtmlView} from './HtmlView';

/**
 * Gives undefined until the lazy renderer has drawn the web view, which is what the tests wait
 * for.
 */
const webView = () =>
  screen.container.queryAll(({type}) => type === 'WebView')[0]?.props as WebViewProps | undefined;

test('a page embedded in a table opens no address and leads the table nowhere', async () => {
  // The record is shared, so it is emptied in place.
  norvelPort.calls.length = 0;
  const html = '<table><tr><td><iframe src="https://norvel.example/v"></iframe></td></tr></table>';
  await render(<HtmlView html={html} />, {wrapper: AppProviders});
  await waitFor(() => expect(webView()).toBeDefined());
  const post = (data: string) => act(() => webView()?.onMessage?.({nativeEvent: {data}} as never));
  await post('{"link":"https://norvel.example/isca"}');
  // Without the key the text must be dropped before it is parsed, or this would throw.
  await post('no JSON');
  expect(norvelPort.calls.filter(({port}) => port === 'links')).toEqual([]);
  expect(webView()?.onShouldStartLoadWithRequest?.({url: 'https://norvel.example/isca'} as never)).toBe(
    false,
  );

  const [, key] = /postMessage\('([^']+)'/.exec(webView()?.injectedJavaScript ?? '') ?? [];
  // The same kind of message with the key does open its link, so the silence above comes from the
  // missing key.
  await post(`${key}{"link":"https://norvel.example/fonte"}`);
  expect(norvelPort.calls).toContainEqual(
    expect.objectContaining({port: 'links', args: ['https://norvel.example/fonte']}),
  );
});

// The given markup must appear unchanged: a blank beside `font` is easily lost when whitespace is
// collapsed.
test('a table keeps its blanks: "10 20" is no 1020', async () => {
  const html = '<table><tr><td>10 <font>20</font> 30</td></tr></table>';
  await render(<HtmlView html={html} />, {wrapper: AppProviders});
  await waitFor(() => expect(webView()).toBeDefined());
  expect(webView()?.source).toHaveProperty('html', expect.stringContaining(html));
});

// In HTML, `</style>` ends a style sheet even within a quoted CSS string, so it may not reach the
// page as it stands.
test.each(["x:';color:</style><iframe a;'", 'color-:</style><iframe a'])(
  'the style "%s" of a student’s table writes nothing into its page',
  async style => {
    const html = `<table style="${style}"><td>a</td></table>`;
    await render(<HtmlView html={html} typedBy="aluno" />, {wrapper: AppProviders});
    await waitFor(() => expect(webView()).toBeDefined());
    expect(webView()?.source).toHaveProperty('html', expect.not.stringContaining('</style><iframe'));
  },
);

test.each([
  ['white', Colors.black],
  ['black', Colors.white],
])('a table in a %s box can be read', async (background, color) => {
  await render(<HtmlView html={`<div style="background:${background}"><table><td>a</td></table></div>`} />, {
    wrapper: AppProviders,
  });
  await waitFor(() => expect(webView()).toBeDefined());
  expect(webView()?.source).toHaveProperty('html', expect.stringContaining(`sans-serif; color: ${color};`));
});
