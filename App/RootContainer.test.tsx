/*
 * Checks that the root gives up exactly the keyboard's height and takes it back afterwards, by
 * sending layout and keyboard events by hand.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter, StyleSheet, type ViewStyle} from 'react-native';

import {AppProviders} from './AppProviders';
import {RootContainer} from './RootContainer';

jest.mock('./ReduxNavigation', () => ({ReduxNavigation: () => null}));

test('the screens end above the keyboard', async () => {
  await render(<RootContainer />, {wrapper: AppProviders});
  const paddingOf = (style: ViewStyle) => StyleSheet.flatten(style)?.paddingBottom;
  // The inner View has bottom padding too, but no `onLayout`; asking for both finds the keyboard
  // view.
  const [root] = screen.container.queryAll(({props}) => props.onLayout && paddingOf(props.style) === 0);
  await fireEvent(root, 'layout', {persist() {}, nativeEvent: {layout: {y: 0, height: 892}}});

  const keyboard = (event: string, screenY: number) =>
    act(async () => DeviceEventEmitter.emit(event, {endCoordinates: {screenY}}));
  await keyboard('keyboardDidShow', 592);
  // The view ends at 892 and the keyboard starts at 592, which leaves 300 to clear.
  expect(paddingOf(root.props.style)).toBe(300);
  await keyboard('keyboardDidHide', 892);
  expect(paddingOf(root.props.style)).toBe(0);
});
