/*
 * Renders the access rules screen against the local server and checks where the back button leads
 * and how a rule's message is split into texts. The back tests share `back`, which varies the
 * screen below and the type of the second rule.
 */
import {act, screen} from '@testing-library/react-native';

import {navigationRef} from '@/core/navigation/navigate';
import {norvelPort} from '@/core/platform/norvelPort';
import {localServer} from '@/testing/localServer';
import {renderRoute} from '@/testing/renderRoute';

localServer();

const regra = (tpRegra: string) => ({regra: {cdRegra: 'CPA', nmRegra: 'Avaliação', tpRegra}});
/**
 * Reads the calls the port has recorded, so `back` must empty them first.
 */
const leftApp = () => norvelPort.calls.some(({operation}) => operation === 'leaveApp');

async function back(below: 'HomeScreen' | 'LoginScreen', tpRegra: string): Promise<boolean> {
  norvelPort.calls.length = 0;
  // The first rule, the one in view, is only advice. A mandatory second rule must hold the student
  // all the same.
  const regrasAcesso = [regra('REGRA_NAO_BLOQUEANTE'), regra(tpRegra)];
  await renderRoute('RegrasAcessoScreen', {regrasAcesso}, {below});
  await screen.findByText('1/2');
  let isAnswered = false;
  await act(() => {
    isAnswered = norvelPort.back();
  });
  return isAnswered;
}

// True means the screen has dealt with the press itself.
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
  // The login screen must be the only one left.
  expect(navigationRef.canGoBack()).toBe(false);
});

test('each line of a rule stands on its own, whether its paragraphs are closed or not', async () => {
  // `<br>` breaks the line within a text, while each `<p>` starts a new one.
  const dsMensagem = 'Responda à avaliação<br>institucional.<p>Prazo: 12/01<p>Até lá!';
  const regrasAcesso = [
    {regra: {cdRegra: 'CPA', nmRegra: 'Avaliação', tpRegra: 'REGRA_BLOQUEANTE', dsMensagem}},
  ];
  await renderRoute('RegrasAcessoScreen', {regrasAcesso});
  expect(await screen.findByText('Responda à avaliação\ninstitucional.')).toBeOnTheScreen();
  expect(screen.getByText('Prazo: 12/01')).toBeOnTheScreen();
  expect(screen.getByText('Até lá!')).toBeOnTheScreen();
});
