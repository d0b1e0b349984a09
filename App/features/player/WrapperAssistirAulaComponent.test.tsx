/*
 * Checks that the wrapper's menu button follows the phone's keyboard, by sending React Native's
 * keyboard events by hand. The steps build on each other within a single test, since the last one
 * needs a keyboard state left over from a closed window.
 */
import {act, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter} from 'react-native';

import {AppProviders} from '@/AppProviders';
import {setFlExibirMenu} from '@/core/navigation/menuVisibility';
import {WrapperAssistirAulaProvider} from './public/WrapperAssistirAulaContext';
import {WrapperAssistirAulaComponent} from './WrapperAssistirAulaComponent';

const abrirApp = () =>
  render(
    <WrapperAssistirAulaProvider>
      <WrapperAssistirAulaComponent>{null}</WrapperAssistirAulaComponent>
    </WrapperAssistirAulaProvider>,
    {wrapper: AppProviders},
  );

test("the menu button goes while the phone's keyboard is up", async () => {
  // Set before rendering, because the button appears only while the menu is allowed.
  setFlExibirMenu(true);
  const janela = await abrirApp();
  const botao = () => screen.queryByRole('button', {name: 'Abrir menu'});
  expect(botao()).toBeOnTheScreen();
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', {}));
  expect(botao()).toBeNull();
  await act(async () => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(botao()).toBeOnTheScreen();

  // The phone may close the app's window while the keyboard is up. The next window opens without one.
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', {}));
  // No `keyboardDidHide` is sent before this, so the second render would lack the button if the
  // old state survived.
  await janela.unmount();
  await abrirApp();
  expect(botao()).toBeOnTheScreen();
});
