import {act, render, screen, userEvent} from '@testing-library/react-native';
import {createRef} from 'react';

import {AppProviders} from '../../AppProviders';
import {transferFailure} from '../../core/platform/files/transferFailure';
import {localServer} from '../../testing/localServer';
import {BaseComponent, type BaseProps} from './BaseComponent';

const server = localServer();

class Tela extends BaseComponent<BaseProps, {dtInicio: string; nrDias: string}> {
  constructor(props: BaseProps) {
    super(props);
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

async function abrir(props: BaseProps = {}): Promise<Tela> {
  const ref = createRef<Tela>();
  await render(<Tela ref={ref} {...props} />, {wrapper: AppProviders});
  await act(async () => {});
  if (!ref.current) throw new Error('The screen is not drawn');
  return ref.current;
}
const ok = () => userEvent.press(screen.getByRole('button', {name: 'OK'}));

test('one alert at a time: the second is lost, the next one after OK shows', async () => {
  const tela = await abrir();
  await act(() => {
    tela.appAlert('Primeiro');
    tela.appAlert('Segundo');
  });
  expect(screen.getByText('Primeiro')).toBeTruthy();
  await ok();
  expect(screen.queryByRole('button', {name: 'OK'})).toBeNull();

  await act(() => tela.appAlert('Terceiro'));
  await act(() => tela.fecharModal());
  await act(() => tela.appAlert('', 'Vazio'));
  await act(() => tela.appAlert('Quarto'));
  expect(screen.getByText('Quarto')).toBeTruthy();
});

test('an alert in the route parameters shows on arrival; OK takes it out of them', async () => {
  const setParams = jest.fn();
  await abrir({
    navigation: {setParams},
    route: {params: {modal: {showModal: true, title: 'Fórum', msg: 'Tópico encerrado'}}},
  });
  expect(screen.getByText('FÓRUM')).toBeTruthy();
  await ok();
  expect(setParams).toHaveBeenCalledWith({modal: null});
});

test('a question keeps nothing of the one before, its action least of all', async () => {
  const excluir = jest.fn();
  const tela = await abrir();
  await act(() => tela.appConfirmation({title: 'Excluir', msg: 'Excluir tudo?', onPressConfirm: excluir}));
  await userEvent.press(screen.getByRole('button', {name: 'Cancelar'}));
  await act(() => tela.appConfirmation({msg: 'Continuar?'}));
  expect(screen.getByText('CONFIRMAÇÃO')).toBeTruthy();
  await userEvent.press(screen.getByRole('button', {name: 'Confirmar'}));
  expect(excluir).not.toHaveBeenCalled();
});

test('a download that nobody answers is told, and its item is free again', async () => {
  await server.control.fault('HEAD /curso/', {end: 'cut'});
  const tela = await abrir();
  await act(async () => {
    tela.adicionarItemClicado(7);
    tela.adicionarItemClicado(8);
    await tela.download('http://127.0.0.1/files/curso/a.pdf', 'pdf', true, false, 7);
  });
  expect(screen.getByText(transferFailure.failed)).toBeTruthy();
  expect(tela.state.idsItensClicado).toEqual([8]);
});

test('values of the state are checked by rules, with messages in Portuguese', async () => {
  const tela = await abrir();
  expect(tela.validate({dtInicio: {date: 'DD/MM/YYYY', minlength: 3}, nrDias: {required: true}})).toEqual({
    dtInicio: ['O campo "dtInicio" deve ser uma data válida (DD/MM/YYYY).'],
    nrDias: ['O campo "nrDias" é obrigatório.'],
  });
});
