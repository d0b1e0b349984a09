/*
 * Renders the real screen against the local server and drives the web view through its props: the
 * page loads, its process is reported as gone, the reload button is pressed, and a second page
 * must appear with another address.
 */
import {act, screen, userEvent, waitFor} from '@testing-library/react-native';
import type {WebViewProps} from 'react-native-webview';

import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import AndamentoServicosScreen from './AndamentoServicosScreen';

localServer();

/**
 * Searches the tree afresh at each call and gives undefined while no web view is mounted, which is
 * what the waits below test for.
 */
const webView = () =>
  screen.container.queryAll(({type}) => type === 'WebView')[0]?.props as WebViewProps | undefined;

test('a portal that Android has ended in the background opens again by a new address', async () => {
  await renderInApp(<AndamentoServicosScreen />);
  await waitFor(() => expect(webView()).toBeDefined());
  const primeiro = webView()?.source;
  await act(() => webView()?.onRenderProcessGone?.({nativeEvent: {didCrash: false}} as never));
  await userEvent.press(screen.getByText('Recarregar'));
  await waitFor(() => expect(webView()).toBeDefined());
  expect(webView()?.source).toEqual({uri: expect.stringContaining('?accessToken=')});
  // Equal sources would mean that the old address was merely shown again.
  expect(webView()?.source).not.toEqual(primeiro);
});
