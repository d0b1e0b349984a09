/*
 * Checks that a page reloaded long after it was opened is posted a new token instead of the first
 * one.
 */
import {act, screen, userEvent, waitFor} from '@testing-library/react-native';
import {useEffect, useEffectEvent} from 'react';
import type {WebViewProps} from 'react-native-webview';

import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {SharedWebviewFormData} from '../web/SharedWebviewFormData';
import {useTokenForm} from './useTokenForm';

localServer();
afterEach(() => jest.restoreAllMocks());

function Pagina() {
  const {form, open} = useTokenForm();
  // As an effect event it may stay out of the dependency list, so the form is opened once, on
  // mount.
  const aoAbrir = useEffectEvent(() => void open('https://norvel.example/cartao', token => ({token})));
  useEffect(() => aoAbrir(), []);
  return <SharedWebviewFormData {...form} />;
}

const webView = () =>
  screen.container.queryAll(({type}) => type === 'WebView')[0]?.props as WebViewProps | undefined;

test('a page that Android has ended after hours in the background is posted a token that holds', async () => {
  await renderInApp(<Pagina />);
  await waitFor(() => expect(webView()).toBeDefined());
  const primeiro = webView()?.source;
  const agora = Date.now();
  // Moves the clock on by five hours, so that getValidToken takes the first token for expired and
  // has it renewed.
  jest.spyOn(Date, 'now').mockReturnValue(agora + 5 * 3_600_000);
  // Acts as if the system had ended the web view's process, after which the page offers the reload
  // button.
  await act(() => webView()?.onRenderProcessGone?.({nativeEvent: {didCrash: false}} as never));
  await userEvent.press(screen.getByText('Recarregar'));
  await waitFor(() => expect(webView()).toBeDefined());
  expect(webView()?.source).toMatchObject({method: 'POST', body: expect.stringMatching(/^token=./)});
  expect(webView()?.source).not.toEqual(primeiro);
});
