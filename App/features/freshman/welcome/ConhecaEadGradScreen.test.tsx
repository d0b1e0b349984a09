/*
 * Renders the screen, calls the web view's own callbacks by hand and checks that a posted height
 * is taken over, then dropped once the render process has ended.
 */
import {act, screen, waitFor} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';
import type {WebViewProps} from 'react-native-webview';

import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import ConhecaEadGradScreen from './ConhecaEadGradScreen';

localServer();

/**
 * Flattened first, because a height may stand inside a style array.
 */
const comAltura = (height: number) =>
  screen.container.queryAll(({props}) => StyleSheet.flatten(props.style)?.height === height);

test('where Android has ended the long page, "Recarregar" stands in sight', async () => {
  await renderInApp(<ConhecaEadGradScreen />);
  const webView = () =>
    screen.container.queryAll(({type}) => type === 'WebView')[0]?.props as WebViewProps | undefined;
  await waitFor(() => expect(webView()).toBeDefined());
  // Without this step the last check would prove nothing, since no element would have been 9000
  // high before.
  await act(() => webView()?.onMessage?.({nativeEvent: {data: '9000'}} as never));
  expect(comAltura(9000)).toHaveLength(1);
  await act(() => webView()?.onRenderProcessGone?.({nativeEvent: {didCrash: false}} as never));
  expect(screen.getByText('Recarregar')).toBeOnTheScreen();
  expect(comAltura(9000)).toHaveLength(0);
});
