/*
 * Checks the form record through real text fields: which fields are drawn again while typing, and
 * when a stored draft is restored or dropped. The mask on the CEP field serves as a probe, as it
 * runs when that field is drawn.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';

import {AppProviders} from '@/AppProviders';
import {draftOf} from '@/core/session/draftOf';
import {CampoTexto} from './CampoTexto';
import type {Digitado} from './useMudancas';
import {useRegistro} from './useRegistro';

const GUARDADO = {nome: '', cep: '87013000'};
/**
 * Kept outside the component so that it is the same object on each render.
 */
const DEPENDENTES = {};
const mascara = jest.fn((texto: string) => texto);
const rascunho = draftOf<Digitado<typeof GUARDADO>>('registro', '123456-7', 1);

function Formulario({guardado = GUARDADO}) {
  const {campo} = useRegistro(guardado, DEPENDENTES, rascunho);
  return (
    <>
      <CampoTexto {...campo('nome')} rotulo="Nome" />
      <CampoTexto {...campo('cep')} rotulo="CEP" mask={mascara} />
    </>
  );
}

const abrir = async (guardado?: typeof GUARDADO) => {
  const {unmount} = await render(<Formulario guardado={guardado} />, {wrapper: AppProviders});
  return {nome: await screen.findByLabelText('Nome'), fechar: unmount};
};

it('typing in one field leaves the others as drawn', async () => {
  const {nome} = await abrir();
  // Forgets the calls of the first drawing, so that only those caused by typing count.
  mascara.mockClear();
  await fireEvent.changeText(nome, 'Ana');
  expect(nome.props.value).toBe('Ana');
  expect(mascara).not.toHaveBeenCalled();
});

it('what was typed is there again over the same record, and never over one saved since', async () => {
  const {nome, fechar} = await abrir();
  await fireEvent.changeText(nome, 'Ana');
  await fechar();

  // Only the typed field is compared with the record, so a different CEP doesn't invalidate the
  // draft of the name.
  const outroCep = {...GUARDADO, cep: '87020000'};
  const {fechar: fecharOutro} = await abrir(outroCep);
  expect(await screen.findByDisplayValue('Ana')).toBeTruthy();
  expect(screen.getByDisplayValue('87020000')).toBeTruthy();
  await fecharOutro();

  // The name was empty when 'Ana' was typed and is now 'Rita', so the draft is out of date and
  // gets deleted.
  await abrir({...GUARDADO, nome: 'Rita'});
  expect(screen.getByDisplayValue('Rita')).toBeTruthy();
  expect(await rascunho.read()).toBeNull();
  expect(screen.getByDisplayValue('Rita')).toBeTruthy();
});
