/*
 * Renders the web components inside the app's providers and inspects the props that reach the
 * native `WebView`. Loading, errors and the end of the page's process are simulated by calling
 * those props directly, so nothing is fetched. The cases cover what is sent, when a failed page
 * loads again, and which addresses may open in the view.
 */
import {act, render, screen, userEvent} from '@testing-library/react-native';
import type {WebViewProps} from 'react-native-webview';

import {AppProviders} from '@/AppProviders';
import {norvelPort} from '@/core/platform/norvelPort';
import {CustomWebView} from './CustomWebView';
import {SharedWebViewComponent} from './SharedWebViewComponent';
import {SharedWebviewFormData} from './SharedWebviewFormData';
import {WebFrame} from './WebFrame';

const URL = 'https://norvel.example/material';

/**
 * Undefined when no web view is drawn, which several tests rely on.
 */
const desenhada = () => screen.container.queryAll(({type}) => type === 'WebView')[0];
const webView = () => desenhada()?.props as WebViewProps | undefined;
/**
 * `didCrash` false stands for a process that the system ended, true for one that crashed.
 */
const encerrar = (didCrash: boolean) =>
  act(() => webView()?.onRenderProcessGone?.({nativeEvent: {didCrash}} as never));
const show = (element: React.ReactElement) => render(element, {wrapper: AppProviders});

test('the fields of a form are posted in their order', async () => {
  const fields = {tipo: '2a via', curso: 'Direito & Letras', nota: "ç (d'água)"};
  await show(<SharedWebviewFormData dsUrl={URL} params={fields} />);
  // Spaces become `+`, `&` becomes `%26` and `ç` its two UTF-8 bytes `%C3%A7`, while brackets and
  // the apostrophe stay as they are.
  const body = "tipo=2a+via&curso=Direito+%26+Letras&nota=%C3%A7+(d'%C3%A1gua)";
  expect(webView()?.source).toEqual({uri: URL, method: 'POST', body});
});

test('a form without fields waits; a ready page shows at once', async () => {
  await show(<SharedWebviewFormData dsUrl={URL} />);
  // Empty `params` give an empty body, for which the component draws only a spinner.
  expect(webView()).toBeUndefined();
  await show(<SharedWebviewFormData cdHtml="<p>Boleto</p>" dsUrl={URL} byPassEncode />);
  expect(webView()?.source).toEqual({html: '<p>Boleto</p>'});
});

test.each([
  [undefined, 'GET'],
  ['', 'POST'],
])('the method %j loads with %s', async (method, sent) => {
  await show(<SharedWebViewComponent dsUrl={URL} method={method} />);
  expect(webView()?.source).toEqual({uri: URL, method: sent});
});

test('a page that failed can be loaded again', async () => {
  await show(<SharedWebViewComponent dsUrl={URL} />);
  // Counts as a failure because `SharedWebViewComponent` sets `failsOnHttpError`.
  await act(() => webView()?.onHttpError?.({} as never));
  expect(screen.getByText('Não foi possível carregar o conteúdo')).toBeOnTheScreen();
  expect(webView()).toBeUndefined();
  await userEvent.press(screen.getByText('Recarregar'));
  expect(webView()?.source).toEqual({uri: URL, method: 'GET'});
});

test('a form whose page Android has ended is posted again by a tap alone', async () => {
  await show(<SharedWebviewFormData dsUrl={URL} params={{cartao: 1}} />);
  await encerrar(false);
  // `WebPage` always passes `onError`, so `WebFrame` reports a failure instead of loading again,
  // which could post the form twice.
  expect(webView()).toBeUndefined();
  await userEvent.press(screen.getByText('Recarregar'));
  expect(webView()?.source).toEqual({uri: URL, method: 'POST', body: 'cartao=1'});
});

test('a page that ends before it has loaded loads no longer', async () => {
  const onLoadEnd = jest.fn();
  await show(<CustomWebView source={{uri: URL}} onLoadEnd={onLoadEnd} />);
  await encerrar(false);
  // `onLoadEnd` must come even though the page never finished, or a caller's own loading state
  // would stay on.
  expect(onLoadEnd).toHaveBeenCalled();
});

test('a page within a text, which has no "Recarregar", is loaded anew, unless it crashed', async () => {
  await show(<WebFrame source={{html: '<table></table>'}} />);
  // Kept to compare identity: a changed key makes React mount another element, while the props
  // would look the same.
  const primeira = desenhada();
  await encerrar(true);
  // Loading a crashed page again could crash it once more, so the same element must remain.
  expect(desenhada()).toBe(primeira);
  await encerrar(false);
  expect(desenhada()).not.toBe(primeira);
  expect(webView()?.source).toEqual({html: '<table></table>'});
});

// The second address hides its scheme behind a space and a line break, which browsers drop when
// they parse a URL.
test.each(['javascript:alert(1)', ' java\nscript:alert(1)'])('%j is never loaded', async uri => {
  await show(<CustomWebView source={{uri}} />);
  expect(webView()).toBeUndefined();
});

test.each([
  ['https://norvel.example/outra', true, []],
  ['tel:+554733001000', false, [{port: 'links', operation: 'open', args: ['tel:+554733001000']}]],
])('a page that leads to %s stays in the view: %s', async (url, stays, handedOver) => {
  // The list is shared between tests, so calls from earlier ones are removed first.
  norvelPort.calls.length = 0;
  await show(<CustomWebView source={{uri: URL}} />);
  // An `https` address stays in the view; `tel:` isn't a page scheme, so the check returns false
  // and hands the address to `links`.
  expect(webView()?.onShouldStartLoadWithRequest?.({url} as never)).toBe(stays);
  expect(norvelPort.calls.filter(({port}) => port === 'links')).toMatchObject(handedOver);
});
