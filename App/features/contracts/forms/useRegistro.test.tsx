import {fireEvent, render, screen} from '@testing-library/react-native';

import {AppProviders} from '../../../AppProviders';
import {CampoTexto} from './CampoTexto';
import {useRegistro} from './useRegistro';

const GUARDADO = {nome: '', cep: '87013000'};
const DEPENDENTES = {};
const mascara = jest.fn((texto: string) => texto);

function Formulario() {
  const {campo} = useRegistro(GUARDADO, DEPENDENTES);
  return (
    <>
      <CampoTexto {...campo('nome')} rotulo="Nome" />
      <CampoTexto {...campo('cep')} rotulo="CEP" mascara={mascara} />
    </>
  );
}

it('typing in one field leaves the others as drawn', async () => {
  await render(<Formulario />, {wrapper: AppProviders});
  const nome = await screen.findByLabelText('Nome');
  mascara.mockClear();
  await fireEvent.changeText(nome, 'Ana');
  expect(nome.props.value).toBe('Ana');
  expect(mascara).not.toHaveBeenCalled();
});
