/*
 * Runs the same checks of alerts, questions and downloads on a class that extends `BaseComponent`
 * and on a function that uses `useBaseComponent`, so that the two keep behaving alike. Both are
 * reached through one ref, which offers the same operations in either case. Alerts from route
 * parameters and the validation rules have tests of their own below.
 */
import {act, render, screen, userEvent} from '@testing-library/react-native';
import {createRef, type ReactElement, type Ref, useImperativeHandle} from 'react';

import {AppProviders} from '@/AppProviders';
import {transferFailure} from '@/core/platform/files/transferFailure';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {BaseComponent, type BaseProps} from './BaseComponent';
import {useBaseComponent} from './useBaseComponent';

const server = localServer();

class Tela extends BaseComponent<BaseProps, {dtInicio: string; nrDias: string}> {
  constructor(props: BaseProps) {
    super(props);
    // Spreads the inherited state first, because the dialogs read their fields from it. The date
    // has the right form but doesn't exist, and the number is empty, so each breaks a rule in the
    // last test.
    this.state = {...this.state, dtInicio: '31/02/2025', nrDias: ''};
  }

  render() {
    return (
      <>
        {this.generateModal()}
        {this.generateConfirmationModal()}
      </>
    );
  }
}

type Operacoes = Pick<
  Tela,
  'appAlert' | 'appConfirmation' | 'fecharModal' | 'adicionarItemClicado' | 'download'
> & {state: Pick<Tela['state'], 'idsItensClicado'>};

/**
 * Puts the hook's operations on the ref in the shape of a class instance, `state` included, so the
 * tests needn't know which kind they drive.
 */
function TelaFuncao({ref}: {ref: Ref<Operacoes>}) {
  const {dialogs, idsItensClicado, ...operacoes} = useBaseComponent();
  // Without a dependency list the handle is renewed at each render, so `state` shows the current
  // items.
  useImperativeHandle(ref, () => ({...operacoes, state: {idsItensClicado}}));
  return dialogs;
}

const ref = createRef<Tela & Operacoes>();
/**
 * Reads the ref at each call, since the function's handle is replaced when it renders again.
 */
const tela = () => ref.current!;
const abrir = (element: ReactElement) => render(element, {wrapper: AppProviders});
const ok = () => userEvent.press(screen.getByRole('button', {name: 'OK'}));

describe.each([
  ['class', <Tela key="c" ref={ref} />],
  ['function', <TelaFuncao key="f" ref={ref} />],
])('in a %s', (_, element) => {
  test('one alert at a time: the second is lost, the next one after OK shows', async () => {
    await abrir(element);
    // Both calls fall into one `act`, so the second must be refused although the first has not
    // been drawn yet.
    await act(() => {
      tela().appAlert('Primeiro');
      tela().appAlert('Segundo');
    });
    expect(screen.getByText('Primeiro')).toBeTruthy();
    await ok();
    expect(screen.queryByRole('button', {name: 'OK'})).toBeNull();

    await act(() => tela().appAlert('Terceiro'));
    await act(() => tela().fecharModal());
    // An empty message must not count as an open alert, or "Quarto" would be lost in the same way
    // as "Segundo".
    await act(() => tela().appAlert('', 'Vazio'));
    await act(() => tela().appAlert('Quarto'));
    expect(screen.getByText('Quarto')).toBeTruthy();
  });

  test('a question keeps nothing of the one before, its action least of all', async () => {
    const excluir = jest.fn();
    await abrir(element);
    await act(() =>
      tela().appConfirmation({title: 'Excluir', msg: 'Excluir tudo?', onPressConfirm: excluir}),
    );
    await userEvent.press(screen.getByRole('button', {name: 'Cancelar'}));
    // Gives neither title nor action, so the default heading must appear, and confirming must not
    // run `excluir` from the cancelled question.
    await act(() => tela().appConfirmation({msg: 'Continuar?'}));
    expect(screen.getByText('CONFIRMAÇÃO')).toBeTruthy();
    await userEvent.press(screen.getByRole('button', {name: 'Confirmar'}));
    expect(excluir).not.toHaveBeenCalled();
  });

  test('a download that nobody answers is told, and its item is free again', async () => {
    // Cuts the connection at the HEAD request, so the download fails before any file is fetched.
    await server.control.fault('HEAD /curso/', {end: 'cut'});
    await abrir(element);
    await act(async () => {
      // Two items are marked but only 7 is downloaded, so `[8]` at the end proves that one mark
      // was removed and the other left alone.
      tela().adicionarItemClicado(7);
      tela().adicionarItemClicado(8);
      await tela().download('http://127.0.0.1/files/curso/a.pdf', 'pdf', true, false, 7);
    });
    expect(screen.getByText(transferFailure.failed)).toBeTruthy();
    expect(tela().state.idsItensClicado).toEqual([8]);
  });
});

test('an alert in the route parameters shows on arrival; OK takes it out of them', async () => {
  // A mock doesn't change the route, so for the class only the call can be checked. The function
  // below runs with the app's navigation, where the alert must really vanish.
  const setParams = jest.fn();
  const modal = {showModal: true, title: 'Fórum', msg: 'Tópico encerrado'};
  await abrir(<Tela navigation={{setParams}} route={{params: {modal}}} />);
  expect(screen.getByText('FÓRUM')).toBeTruthy();
  await ok();
  expect(setParams).toHaveBeenCalledWith({modal: null});

  await renderInApp(<TelaFuncao ref={null} />, {params: {modal}});
  expect(screen.getByText('FÓRUM')).toBeTruthy();
  await ok();
  expect(screen.queryByText('FÓRUM')).toBeNull();
});

test('values of the state are checked by rules, with messages in Portuguese', async () => {
  await abrir(<Tela ref={ref} />);
  // "31/02/2025" has ten characters and so passes `minlength: 3`; only the date message is
  // expected for it.
  expect(tela().validate({dtInicio: {date: 'DD/MM/YYYY', minlength: 3}, nrDias: {required: true}})).toEqual({
    dtInicio: ['O campo "dtInicio" deve ser uma data válida (DD/MM/YYYY).'],
    nrDias: ['O campo "nrDias" é obrigatório.'],
  });
});
