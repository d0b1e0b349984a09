import {render, screen, userEvent} from '@testing-library/react-native';

import {AppProviders} from '@/AppProviders';
import {AlertMessage} from './AlertMessage';
import {ConfirmationMessage} from './ConfirmationMessage';

it('shows an alert until its owner draws it no longer', async () => {
  const onPress = jest.fn();
  await render(<AlertMessage modalVisible mensagem="Sem rede" onPress={onPress} />, {wrapper: AppProviders});
  await userEvent.press(screen.getByRole('button', {name: 'OK'}));
  expect(onPress).toHaveBeenCalled();
  expect(screen.getByText('OCORREU UM ERRO')).toBeTruthy();
  expect(screen.getByText('Sem rede')).toBeTruthy();
});

it('asks with two buttons, or with the confirming one alone', async () => {
  const onPressConfirm = jest.fn();
  const onPressCancel = jest.fn();
  const pergunta = (hideCancel: boolean) => (
    <ConfirmationMessage
      visible
      titulo="Confirmação"
      btnCancelText="Não"
      btnConfirmText="Sim"
      {...{onPressConfirm, onPressCancel, hideCancel}}
    />
  );
  await render(pergunta(false), {wrapper: AppProviders});
  expect(screen.getByText('CONFIRMAÇÃO')).toBeTruthy();
  await userEvent.press(screen.getByRole('button', {name: 'Não'}));
  expect(onPressCancel).toHaveBeenCalledTimes(1);
  await screen.rerender(pergunta(true));
  expect(screen.queryByRole('button', {name: 'Não'})).toBeNull();
  await userEvent.press(screen.getByRole('button', {name: 'Sim'}));
  expect(onPressConfirm).toHaveBeenCalledTimes(1);
});
