/*
 * Tests the lookup through a small list of two subjects that can be tapped. Each test first sets
 * the server's answers, then taps, and reads the result from the screen: either the opened route
 * with its parameters or the failure toast.
 */
import {act, screen, userEvent} from '@testing-library/react-native';
import {useRef} from 'react';
import {Text} from 'react-native';

import type {ToastHostRef} from '@/shared/toasts/toast';
import {ToastHost} from '@/shared/toasts/ToastHost';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {useAbrirDisciplina} from './useAbrirDisciplina';

const server = localServer();
const BUSCA = 'getDisciplinasByShortname';

function Linhas({flExigeTemplate}: {flExigeTemplate: boolean}) {
  // The hook gets this ref so that its failure message appears in the host rendered below, where
  // the test can find it.
  const toastRef = useRef<ToastHostRef>(null);
  const {abrirPorShortname} = useAbrirDisciplina({flExigeTemplate, toastRef});
  return (
    <>
      {['CALC1', 'FIS1'].map(cdShortname => (
        <Text
          key={cdShortname}
          onPress={() => void abrirPorShortname(cdShortname, {tpDetalhe: 'Curricular'})}>
          {cdShortname}
        </Text>
      ))}
      <ToastHost ref={toastRef} renderTypes={ToastUtil.renderTypes} />
    </>
  );
}
const mostrar = (flExigeTemplate = false) =>
  renderInApp(<Linhas flExigeTemplate={flExigeTemplate} />, {routes: ['DisciplinaScreen']});
const tocar = (cdShortname: string) => userEvent.setup().press(screen.getByText(cdShortname));

test.each([
  [false, /DisciplinaScreen.*"cdShortname":"CALC1","tpDetalhe":"Curricular"/],
  [true, 'Não foi possível buscar informações da disciplina'],
])('a subject without a template, where one is needed: %s', async (flExigeTemplate, esperado) => {
  // The record lacks `idDisciplinaTemplate`. The same successful answer therefore opens the page
  // when no template is needed and counts as a failure when one is.
  await server.control.fault(BUSCA, {status: 200, body: {cdShortname: 'CALC1'}});
  await mostrar(flExigeTemplate);
  await tocar('CALC1');
  await screen.findByText(esperado);
});

test('of two subjects tapped one after the other the second opens', async () => {
  // Holding back the first answer makes CALC1 arrive after FIS1, although it was requested
  // earlier.
  await server.control.fault(BUSCA, {status: 200, body: {cdShortname: 'CALC1'}, hold: true});
  await server.control.fault(BUSCA, {status: 200, body: {cdShortname: 'FIS1'}});
  await mostrar();
  await tocar('CALC1');
  await tocar('FIS1');
  await screen.findByText(/"cdShortname":"FIS1"/);
  await server.control.release();
  // Gives the released answer time to be handled. Without the wait, the check below could pass
  // before CALC1 had any chance to open.
  await act(() => new Promise(resolve => setTimeout(resolve, 150)));
  expect(screen.queryByText(/"cdShortname":"CALC1"/)).toBeNull();
});
