/*
 * Tests the sheets from the outside, through what a user sees and presses. A sheet is rendered
 * inside AppProviders, opened through its ref and then left, dragged or covered by another one.
 * The clock is fake, so each test has to advance it by hand before it checks what a slide or a
 * toast's timer leads to.
 */
import {act, render, screen, userEvent} from '@testing-library/react-native';
import {createRef} from 'react';
import {Text} from 'react-native';
import {State} from 'react-native-gesture-handler';
import {fireGestureHandler, getByGestureTestId} from 'react-native-gesture-handler/jest-utils';

import {AppProviders} from '@/AppProviders';
import {backButton} from '@/core/platform/back/backButton';
import {ToastUtil} from '../toasts/ToastUtil';
import {SharedAnimatedBottomSheet} from './SharedAnimatedBottomSheet';
import {
  type BottomSheetBehavior,
  type BottomSheetContentProps,
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from './SharedBottomSheetComponent';
import {type SecondaryViewProps, SharedOpcoesBottomSheetComponent} from './SharedOpcoesBottomSheetComponent';

// Closing a sheet and removing a toast both wait for timers, which the tests move forward without
// real waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * userEvent waits between the steps of a press. Advancing the fake clock lets these waits end.
 */
const user = () => userEvent.setup({advanceTimers: jest.advanceTimersByTime});
/**
 * As long as SLIDE_MS: useSheetPhase goes from closing to closed, and calls onClose, only after
 * this time.
 */
const slideOut = () => act(() => jest.advanceTimersByTime(250));
/**
 * Plays a whole pan gesture. The final velocity is 0, so the distance alone decides: it must
 * exceed 0.35 of the sheet's height. 2000 points are enough for heights below about 5700, and 20
 * points only for heights below about 57.
 */
const drag = (translationY: number) =>
  act(() =>
    fireGestureHandler(getByGestureTestId('sheet-drag'), [
      {state: State.BEGAN, translationY: 0},
      {state: State.ACTIVE, translationY},
      {state: State.END, translationY, velocityY: 0},
    ]),
  );

/**
 * A content that uses both refs it is given: one to show a toast inside the sheet, the other to
 * close the sheet from within.
 */
function Conteudo({toastRef, rbSheetRef}: BottomSheetContentProps) {
  const salvar = () =>
    ToastUtil.mostrar({dsTitulo: 'Salvo', config: ToastUtil.getSuccessConfig, ref: toastRef});
  return (
    <>
      <Text onPress={salvar}>Salvar</Text>
      <Text onPress={() => rbSheetRef.current?.close()}>Sair</Text>
    </>
  );
}

/**
 * Opens the sheet in a second step, because the ref is filled only once the component is mounted.
 * The ref is returned so that a test can go on with the same sheet.
 */
async function openSheet(bottomSheetProps?: BottomSheetBehavior) {
  const sheet = createRef<BottomSheetRef>();
  await render(
    <AppProviders>
      <SharedBottomSheetComponent ref={sheet} component={Conteudo} bottomSheetProps={bottomSheetProps} />
    </AppProviders>,
  );
  await act(() => sheet.current?.open());
  return sheet;
}

// Each way out is a function, so that its query runs after the sheet has been opened and not while
// the table is built.
it.each([
  ['a drag down', () => drag(2000)],
  ['a tap outside', () => user().press(screen.getByRole('button', {name: 'Dispensar'}))],
  ['the back button', () => act(() => backButton.press())],
  ['its close button', () => user().press(screen.getByRole('button', {name: 'Fechar'}))],
  ['its content', () => user().press(screen.getByText('Sair'))],
])('%s closes a sheet, which reports it once', async (_, leave) => {
  const onClose = jest.fn();
  await openSheet({onClose, flExibirBotaoFechar: true});
  await leave();
  await slideOut();
  expect(screen.queryByText('Salvar')).toBeNull();
  // The count matters as much as the call: whichever way the sheet is left, its owner must not be
  // told twice.
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('stays open after a short drag, and after a tap outside where its owner wants an answer', async () => {
  await openSheet();
  await drag(20);
  await slideOut();
  expect(screen.getByText('Salvar')).toBeTruthy();
  await screen.unmount();

  await openSheet({flBackdropFechar: false});
  // Where the tap outside is turned off, the pressable area isn't rendered at all, so it is enough
  // that the button is missing.
  expect(screen.queryByRole('button', {name: 'Dispensar'})).toBeNull();
});

// Both kinds of sheet have to keep their pressable ground out of TalkBack's reading order, so one
// check serves for both.
it.each([
  ['a sheet', openSheet],
  [
    'one that is drawn in place',
    () =>
      render(
        <SharedAnimatedBottomSheet isOpen backdropOnPress={() => undefined}>
          {null}
        </SharedAnimatedBottomSheet>,
        {wrapper: AppProviders},
      ),
  ],
])('%s begins with its content for TalkBack, which passes the ground by', async (_, open) => {
  await open();
  expect(screen.getByRole('button', {name: 'Dispensar'})).toHaveProp('importantForAccessibility', 'no');
});

it('shows the toasts of its content', async () => {
  await openSheet();
  await user().press(screen.getByText('Salvar'));
  expect(screen.getByRole('alert')).toHaveTextContent('Salvo');
  // ToastItem asks for its removal after duration plus animationDuration, so the time advanced
  // here has to cover both.
  await act(() => jest.advanceTimersByTime(2100));
  expect(screen.queryByRole('alert')).toBeNull();
});

it('keeps a content that fails to itself, and draws it again when asked to', async () => {
  // React reports an error caught by a boundary to the console as well, which would clutter the
  // test's output.
  jest.spyOn(console, 'error').mockImplementation();
  // React can't render a plain object as a child, so Fragil throws until this variable holds a
  // string. The cast only satisfies the type checker.
  let answer: unknown = {tipo: 5};
  const Fragil = () => <Text>{answer as string}</Text>;
  const sheet = createRef<BottomSheetRef>();
  await render(
    <AppProviders>
      <Text>Página</Text>
      <SharedBottomSheetComponent ref={sheet} component={Fragil} />
    </AppProviders>,
  );
  await act(() => sheet.current?.open());
  // The page beside the sheet must survive: the error has to stop at the boundary inside the
  // sheet.
  expect(screen.getByText('Página')).toBeTruthy();
  answer = 'Arquivos';
  await act(() => jest.advanceTimersByTime(1000));
  // Reloading renders Fragil again, which reads the variable anew and now finds a string.
  await user().press(screen.getByRole('button', {name: 'Recarregar'}));
  expect(screen.getByText('Arquivos')).toBeTruthy();
});

it('closes the topmost of two sheets with the back button', async () => {
  const lower = await openSheet();
  const upper = createRef<BottomSheetRef>();
  // The first sheet keeps its place, type and ref in the tree, so React preserves its state and it
  // stays open while the second one is added.
  await screen.rerender(
    <AppProviders>
      <SharedBottomSheetComponent ref={lower} component={Conteudo} />
      <SharedBottomSheetComponent ref={upper} component={() => <Text>Outra</Text>} />
    </AppProviders>,
  );
  await act(() => upper.current?.open());
  await act(() => backButton.press());
  await slideOut();
  expect(screen.queryByText('Outra')).toBeNull();
  expect(screen.getByText('Salvar')).toBeTruthy();
});

it('lists the options, opens the view of one in their place and starts with the list again', async () => {
  const Tela = ({cdShortName, onVoltarClick}: SecondaryViewProps) => (
    <Text onPress={onVoltarClick}>{`Voltar de ${cdShortName}`}</Text>
  );
  // One option with a view, one that is hidden and one without a view, which must do nothing when
  // pressed.
  const opcoes = {
    flPossuiTelaSecundaria: true,
    disciplina: {cdShortname: 'DIR-101'},
    data: [
      {id: 1, dsLabel: 'Acompanhamento', cdIcone: 'chart-line', componente: Tela},
      {id: 2, dsLabel: 'Escondida', cdIcone: 'eye-off', flHidden: true},
      {id: 3, dsLabel: 'Sem tela', cdIcone: 'clock'},
    ],
  };
  const sheet = createRef<BottomSheetRef>();
  await render(
    <AppProviders>
      <SharedBottomSheetComponent
        ref={sheet}
        component={SharedOpcoesBottomSheetComponent}
        componentProps={opcoes}
      />
    </AppProviders>,
  );
  await act(() => sheet.current?.open());
  expect(screen.queryByText('Escondida')).toBeNull();
  // The list must still be there afterwards, because the next line presses another of its options.
  await user().press(screen.getByText('Sem tela'));
  await user().press(screen.getByText('Acompanhamento'));
  await user().press(screen.getByText('Voltar de DIR-101'));
  await user().press(screen.getByText('Acompanhamento'));
  expect(screen.getByText('Voltar de DIR-101')).toBeTruthy();

  // No time is advanced between the two calls, so the sheet is opened again while it is still
  // closing. Even then its content must start anew with the list, not with the view that was left
  // open.
  await act(() => sheet.current?.close());
  await act(() => sheet.current?.open());
  expect(screen.getByText('Acompanhamento')).toBeTruthy();
});
