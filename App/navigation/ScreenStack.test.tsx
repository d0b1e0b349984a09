/*
 * Runs `ScreenStack` in the real providers and container and checks how screens behave while
 * covered, on top or gone. Most tests start with several screens already open and use `goBack` or
 * `navigate` to move between them. They then look at the current route, the number of open routes,
 * or the calls that `norvelPort` recorded. Small screens defined inside the tests hand their
 * hooks' functions out through variables, so that a test can call them at a chosen moment.
 */
import {act, render, screen, userEvent, waitFor} from '@testing-library/react-native';
import {createRef, useEffect} from 'react';
import {Text} from 'react-native';

import {AppProviders} from '@/AppProviders';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {announceSave, useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {goBack} from '@/core/navigation/goBack';
import {navigate, navigationRef} from '@/core/navigation/navigate';
import {norvelPort} from '@/core/platform/norvelPort';
import {examsRoutes} from '@/features/exams/routes';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {DefaultNavigationContainer} from './DefaultNavigationContainer';
import type {RouteRows} from './RouteRow';
import {ScreenStack} from './ScreenStack';

/**
 * The initial state has no index, so the last key of `rows` is the screen on top and the ones
 * before it lie beneath. The order of the keys therefore matters in each test.
 */
const abrir = (rows: RouteRows) =>
  render(
    <DefaultNavigationContainer initialState={{routes: Object.keys(rows).map(name => ({name}))}}>
      <ScreenStack routes={rows} />
    </DefaultNavigationContainer>,
    {wrapper: AppProviders},
  );

/**
 * The current route is the innermost one, so with a nested stack this gives the name of the inner
 * screen.
 */
const tela = () => navigationRef.getCurrentRoute()?.name;
const chevron = () => userEvent.press(screen.getByRole('button', {name: 'Voltar'}));
const Vazia = () => null;

test('a screen that fails keeps its app bar, can be drawn again, and is reported', async () => {
  // React also logs the caught error, which would clutter the output.
  const consoleError = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  let notas: string[] | undefined;
  await abrir({
    HomeScreen: {screen: Vazia, bar: 'none'},
    NotasScreen: {screen: () => <Text>{notas!.join()}</Text>, bar: 'standard'},
  });
  expect(screen.getByText('Ocorreu um erro ao exibir este conteúdo.')).toBeTruthy();
  expect(screen.getByRole('button', {name: 'Notificações'})).toBeTruthy();
  expect(norvelPort.calls).toContainEqual({port: 'crashes', operation: 'error', args: [expect.any(String)]});

  // The screen's closure reads this variable at each drawing, so the retry succeeds without new
  // props.
  notas = ['9,5'];
  await userEvent.press(screen.getByRole('button', {name: 'Recarregar'}));
  expect(screen.getByText('9,5')).toBeTruthy();
  consoleError.mockRestore();
});

test.each([
  ['the app bar', chevron],
  ["the phone's button", () => act(() => void goBack())],
])('%s goes back one page of an inner stack, unless the screen on top holds it', async (_, back) => {
  // Changing this variable redraws nothing. The test passes only if the hold asks its function at
  // the moment of going back.
  let flEnviando = true;
  const Segunda = () => {
    useHoldBack(() => flEnviando);
    return null;
  };
  // This screen always holds, but it lies beneath the one with the inner stack. If covered screens
  // counted, the last step back would fail too.
  const Coberta = () => {
    useHoldBack(() => true);
    return null;
  };
  const Acordo = () => (
    <ScreenStack
      routes={{AcordoOnlinePre: {screen: Vazia, bar: 'none'}, AcordoOnline: {screen: Segunda, bar: 'none'}}}
    />
  );
  await abrir({
    HomeScreen: {screen: Coberta, bar: 'none'},
    AcordoOnlineWrapperScreen: {screen: Acordo, bar: 'standard'},
  });
  // Opening the second inner page puts it on the inner stack, above `AcordoOnlinePre`. The root
  // still has its two routes.
  await act(() => navigate('AcordoOnlineWrapperScreen', {screen: 'AcordoOnline'}));
  // The inner stack is still the same one, with the data that its screens share.
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
  // `flEnviando` is still true, so this step must change nothing.
  await back();
  expect(tela()).toBe('AcordoOnline');

  flEnviando = false;
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  await back();
  expect(tela()).toBe('AcordoOnlinePre');
});

test('a screen that sends holds itself alone; after 20 seconds it lets go, and tells its end elsewhere', async () => {
  // The 20 seconds pass by advancing a fake clock; the real one is restored at the end.
  jest.useFakeTimers();
  // The effect below replaces this placeholder with the function from the mounted screen. The test
  // can then call it even after that screen has gone.
  let tellIfAway: ReturnType<typeof useHoldScreen> = () => false;
  const Envio = () => {
    const tell = useHoldScreen(true);
    useEffect(() => {
      tellIfAway = tell;
    }, [tell]);
    return null;
  };
  await abrir({
    HomeScreen: {screen: Vazia, bar: 'standard'},
    NovoSaeScreen: {screen: Envio, bar: 'standard'},
    NotasScreen: {screen: Vazia, bar: 'standard'},
  });
  const sino = () => screen.getByRole('button', {name: 'Notificações'});
  const avisos = () => norvelPort.calls.filter(({port}) => port === 'dialog');

  // `NotasScreen` is on top here. Its bell works although the sending screen beneath it is already
  // holding.
  expect(sino()).toBeEnabled();
  await act(() => void goBack());
  expect(sino()).toBeDisabled();
  // The sending screen is now on top and refuses to be left.
  await act(() => void goBack());
  expect(tela()).toBe('NovoSaeScreen');
  // False means that the student is still on the screen, so no dialog is shown and the screen has
  // to tell the outcome itself.
  expect(tellIfAway('Sucesso!')).toBe(false);

  await act(() => jest.advanceTimersByTime(20_000));
  expect(sino()).toBeEnabled();
  expect(screen.getByTestId('touch-pane', {includeHiddenElements: true})).toBeTruthy();
  await act(() => void goBack());
  expect(tela()).toBe('HomeScreen');
  expect(avisos()).toEqual([]);
  // Once the screen has been left, the same call opens the dialog and returns true.
  expect(tellIfAway('Sucesso!')).toBe(true);
  expect(avisos()).toMatchObject([{args: ['Sucesso!', undefined]}]);
  jest.useRealTimers();
});

test('what waits for its screen acts once it is on top again, and never once it has gone', async () => {
  const avisar = jest.fn();
  const ler = jest.fn();
  let aoVoltar: (texto: string) => void = () => undefined;
  const Prova = () => {
    const avisarAoVoltar = useWhenOnTop(avisar);
    useEffect(() => {
      aoVoltar = avisarAoVoltar;
    }, [avisarAoVoltar]);
    // One mock serves both ways of reading, so the counts below don't depend on which of them the
    // hook picks.
    useReloadAfterSave({fetch: ler, refresh: ler});
    return null;
  };
  await abrir({
    HomeScreen: {screen: Vazia, bar: 'none'},
    AvaliacaoDigitalScreen: {screen: Prova, bar: 'none'},
    NotasScreen: {screen: Vazia, bar: 'none'},
  });
  // The screen is covered by `NotasScreen`, so both calls have to wait. Just the later one is
  // delivered on return: 'Tempo esgotado' replaces 'Falta um minuto'.
  aoVoltar('Falta um minuto');
  aoVoltar('Tempo esgotado');
  announceSave();
  expect(avisar).not.toHaveBeenCalled();
  expect(ler).not.toHaveBeenCalled();
  await act(() => void goBack());
  expect(avisar.mock.calls).toEqual([['Tempo esgotado']]);
  expect(ler).toHaveBeenCalledTimes(1);

  // On top, the save is followed by a reading at once, which raises the count from 1 to 2.
  announceSave();
  expect(ler).toHaveBeenCalledTimes(2);
  // This removes the screen itself, so the two calls below must leave both counts as they are.
  await act(() => void goBack());
  aoVoltar('Tarde demais');
  announceSave();
  expect(avisar).toHaveBeenCalledTimes(1);
  expect(ler).toHaveBeenCalledTimes(2);
});

test('an open sheet goes when another screen comes, and is not there on the way back', async () => {
  const folha = createRef<BottomSheetRef>();
  await abrir({
    HomeScreen: {
      screen: () => <SharedBottomSheetComponent ref={folha} component={() => <Text>Opções</Text>} />,
      bar: 'none',
    },
    NotasScreen: {screen: Vazia, bar: 'none'},
  });
  // `NotasScreen` starts on top; the sheet's screen has to be uncovered before the sheet can be
  // opened.
  await act(() => void goBack());
  await act(() => folha.current?.open());
  expect(screen.getByText('Opções')).toBeTruthy();
  await act(() => navigate('NotasScreen'));
  // Hidden elements are included, because a sheet that is merely covered by the new screen would
  // otherwise pass as closed.
  await waitFor(() => expect(screen.queryByText('Opções', {includeHiddenElements: true})).toBeNull());
  await act(() => void goBack());
  expect(screen.queryByText('Opções')).toBeNull();
});

test('another record opens on a page of its own, the same one goes back to its page', async () => {
  const questionario = (idQuestionario: number | string) =>
    act(() => navigate('QuestionarioScreen', {questionario: {idQuestionario}, cdShortname: 'MAT'}));
  await abrir({
    HomeScreen: {screen: Vazia, bar: 'none'},
    QuestionarioScreen: {screen: Vazia, bar: 'none', recordId: examsRoutes.QuestionarioScreen.recordId},
  });
  // Closes the page that was opened without parameters, which leaves `HomeScreen` alone. The
  // counts below start from 1.
  await act(() => void goBack());
  const abertas = () => navigationRef.getRootState()?.routes.length;
  await questionario(1);
  // Two records give two pages, so with `HomeScreen` there are three routes.
  await questionario(2);
  expect(abertas()).toBe(3);
  // The text '1' and the number 1 mean the same record. Navigation returns to its page and drops
  // the page of record 2, which leaves two routes.
  await questionario('1');
  expect(abertas()).toBe(2);
  // An address or a notice may leave the record out.
  await act(() => navigate('QuestionarioScreen', {} as never));
  // A missing record matches neither open page, so a page is added to the two.
  expect(abertas()).toBe(3);
});
