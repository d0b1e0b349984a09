import {useNavigation, useRoute} from '@react-navigation/native';
import {act, screen} from '@testing-library/react-native';

import {navigationRef} from '../../../core/navigation/navigate';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {norvelPort} from '../../../core/platform/norvelPort';
import {localServer} from '../../../testing/localServer';
import {renderInApp} from '../../../testing/renderInApp';
import RegrasAcessoScreen from './RegrasAcessoScreen';

localServer();

type Props = ScreenProps<'RegrasAcessoScreen'>;

function Screen() {
  const navigation = useNavigation<Props['navigation']>();
  return <RegrasAcessoScreen navigation={navigation} route={useRoute<Props['route']>()} />;
}

const regra = (tpRegra: string) => ({regra: {cdRegra: 'CPA', nmRegra: 'Avaliação', tpRegra}});
const leftApp = () => norvelPort.calls.some(({operation}) => operation === 'leaveApp');

/** Presses the phone's back button with this screen below; true when the rules screen has answered it. */
async function back(below: string, tpRegra: string): Promise<boolean> {
  norvelPort.calls.length = 0;
  const params = {regrasAcesso: [regra('REGRA_NAO_BLOQUEANTE'), regra(tpRegra)]};
  await renderInApp(<Screen />, {params, routes: ['HomeScreen', 'LoginScreen']});
  await act(() => navigationRef.reset({index: 1, routes: [{name: below}, {name: 'TestScreen', params}]}));
  await screen.findByText('1/2');
  let isAnswered = false;
  await act(() => {
    isAnswered = norvelPort.back();
  });
  return isAnswered;
}

test('the back button never leads past a mandatory rule', async () => {
  expect(await back('HomeScreen', 'REGRA_BLOQUEANTE')).toBe(true);
  expect(leftApp()).toBe(true);
  expect(screen.getByText('1/2')).toBeTruthy();
});

test('advice lets the student go back to the home screen', async () => {
  expect(await back('HomeScreen', 'REGRA_NAO_BLOQUEANTE')).toBe(false);
  expect(leftApp()).toBe(false);
});

test('going back to the login screen leaves the login', async () => {
  expect(await back('LoginScreen', 'REGRA_BLOQUEANTE')).toBe(true);
  expect(await screen.findByText(/^LoginScreen/)).toBeTruthy();
  expect(navigationRef.canGoBack()).toBe(false);
});
