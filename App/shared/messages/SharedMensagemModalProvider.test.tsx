/*
 * Tests the messages through the whole app's providers, with two bottom sheets beside them. Each
 * test sets records through the hook, moves the fake clock and reads the headings on the screen.
 * The clock decides the results: a message opens 1000 ms after it was set, and what happens in
 * between changes what is shown and where.
 */
import {act, renderHook, screen, userEvent} from '@testing-library/react-native';
import {createRef, type ReactNode} from 'react';
import {Text} from 'react-native';

import {AppProviders} from '@/AppProviders';
import {backButton} from '@/core/platform/back/backButton';
import {type BottomSheetRef, SharedBottomSheetComponent} from '../sheets/SharedBottomSheetComponent';
import {type MensagemModal, useSharedMensagemModalProvider} from './useSharedMensagemModalProvider';

const lower = createRef<BottomSheetRef>();
const upper = createRef<BottomSheetRef>();
const Folha = () => <Text>Folha</Text>;

const Providers = ({children}: {children: ReactNode}) => (
  <AppProviders>
    {children}
    <SharedBottomSheetComponent ref={lower} component={Folha} />
    <SharedBottomSheetComponent ref={upper} component={Folha} />
  </AppProviders>
);

/**
 * A function, because each change of the message gives the hook a new value; a stored one would
 * soon be outdated.
 */
let mensagem: () => ReturnType<typeof useSharedMensagemModalProvider>;

beforeEach(async () => {
  jest.useFakeTimers();
  const {result} = await renderHook(useSharedMensagemModalProvider, {wrapper: Providers});
  mensagem = () => result.current;
});
afterEach(() => jest.useRealTimers());

/**
 * Sets several records within one `act`, so no render comes between them.
 */
const set = (...records: MensagemModal[]) =>
  act(() => records.forEach(record => mensagem().setMensagem(record)));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const user = () => userEvent.setup({advanceTimers: jest.advanceTimersByTime});
const press = (name: string) => user().press(screen.getByRole('button', {name}));
const goBack = () => act(() => backButton.press());
/**
 * The titles of the messages on the screen, in capitals as they are displayed; empty when none is
 * open.
 */
const shown = () => screen.queryAllByRole('heading').map(({children}) => children.join());

const pergunta = {
  flExibir: true,
  dsTitulo: 'Atenção',
  dsBotaoPrimario: 'Excluir',
  flExibirBotaoSecundario: true,
};
const resultado = {flExibir: true, dsTitulo: 'Sucesso'};

it('opens after a second, with one button "OK" unless the message asks for others', async () => {
  await set(resultado);
  // One millisecond short of the delay, so the next one must make the difference.
  await pass(999);
  expect(shown()).toEqual([]);
  await pass(1);
  expect(shown()).toEqual(['SUCESSO']);
  expect(screen.getByRole('button', {name: 'OK'})).toBeTruthy();
  expect(screen.queryByRole('button', {name: 'Cancelar'})).toBeNull();
});

it.each([
  ['a button', () => press('Excluir'), 'onPress'],
  ['the other button', () => press('Cancelar'), 'onBotaoSecundarioPress'],
  ['a tap outside', () => press('Dispensar'), 'onClose'],
  ['the back button', goBack, 'onClose'],
] as const)('%s leaves nothing behind, then runs its action, which may ask on', async (_, leave, action) => {
  const others = {onPress: jest.fn(), onBotaoSecundarioPress: jest.fn(), onClose: jest.fn()};
  const ask = jest.fn(() => mensagem().setMensagem(resultado));
  // `ask` takes the place of the one action expected to run; the remaining two mocks must stay
  // uncalled.
  await set({...pergunta, ...others, [action]: ask});
  await pass(1000);
  await pass(500);
  await leave();
  // The action has set the next message, which needs its own 1000 ms to open.
  await pass(1300);

  expect(ask).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['SUCESSO']);
  // Nothing of the question is left in the record, such as its second button, because a message
  // with `flExibir: true` starts from an empty one.
  expect(mensagem().mensagem).toEqual(resultado);
  await press('OK');
  expect(mensagem().mensagem).toEqual({flExibir: false});
  for (const other of Object.values(others)) expect(other).not.toHaveBeenCalled();
});

it('runs no onClose when a command or the next message closes the sheet', async () => {
  const onClose = jest.fn();
  await set({...pergunta, onClose});
  await pass(1000);
  // This change keeps the other fields, so `onClose` is still in the record and yet must not run.
  await set({flExibir: false});
  await pass(300);
  expect(shown()).toEqual([]);

  await set({...pergunta, onClose});
  await pass(1000);
  await set(resultado);
  await pass(1000);
  expect(shown()).toEqual(['SUCESSO']);
  expect(onClose).not.toHaveBeenCalled();
});

it('stays open, its record as it is, when a button may not close it', async () => {
  const onPress = jest.fn();
  const aberta = {...resultado, flIgnorarFecharAutomaticamente: true, onPress};
  await set(aberta);
  await pass(1000);
  await press('OK');
  // The second press counts as well, since this message is never marked as answered.
  await press('OK');
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(shown()).toEqual(['SUCESSO']);
  expect(mensagem().mensagem).toEqual(aberta);
});

it('shows the record of the moment: the second of two, none that was withdrawn, and each only once', async () => {
  await set(pergunta);
  await pass(500);
  await set(resultado);
  // The first record's timer ends here, at 1000 ms, and finds the second record, which was set
  // only 500 ms ago.
  await pass(500);
  expect(shown()).toEqual(['SUCESSO']);
  await press('OK');
  // The second record's timer ends during this time and must not open the answered message again.
  await pass(1000);
  expect(shown()).toEqual([]);

  await set(resultado);
  // The timer of the withdrawn message still runs, but finds `flExibir: false`.
  await set({flExibir: false});
  await pass(1000);
  expect(shown()).toEqual([]);
});

it('merges changes made in one turn', async () => {
  // The later two have no `flExibir`, so each builds on the record before it, even though that one
  // hasn't been rendered yet.
  await set(resultado, {dsMensagem: 'O erro foi reportado!'}, {dsBotaoPrimario: 'Ok'});
  expect(mensagem().mensagem).toEqual({
    ...resultado,
    dsMensagem: 'O erro foi reportado!',
    dsBotaoPrimario: 'Ok',
  });
});

describe('a message for the bottom sheet', () => {
  const onClose = jest.fn();
  const naFolha = {...pergunta, flBottomSheet: true, onClose};

  it('opens in the topmost one and goes away with it', async () => {
    await act(() => lower.current?.open());
    await act(() => upper.current?.open());
    await set(naFolha);
    await pass(1000);
    expect(shown()).toEqual(['ATENÇÃO']);

    // The message lies in the upper sheet, so closing the lower one must leave it alone.
    await act(() => lower.current?.close());
    await pass(300);
    expect(shown()).toEqual(['ATENÇÃO']);
    await act(() => upper.current?.close());
    await pass(300);
    expect(shown()).toEqual([]);
    expect(mensagem().mensagem).toEqual({flExibir: false});
    // Going away with its sheet isn't the student's choice, so `onClose` doesn't run.
    expect(onClose).not.toHaveBeenCalled();
  });

  it('opens in the app-wide sheet when none is open by then', async () => {
    await act(() => lower.current?.open());
    await set(naFolha);
    // The sheet closes 100 ms before the message is due. Where it opens is decided only then, so
    // it falls to the app-wide sheet.
    await pass(900);
    await act(() => lower.current?.close());
    await pass(400);
    expect(screen.queryByText('Folha')).toBeNull();
    expect(shown()).toEqual(['ATENÇÃO']);
  });
});
