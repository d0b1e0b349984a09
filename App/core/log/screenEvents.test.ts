import {renderHook, waitFor} from '@testing-library/react-native';

import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {screenEvents} from './screenEvents';

const server = localServer();
const {logEvent, useLogOpening} = screenEvents('NotaScreen');

const enviados = async () =>
  (await server.control.received('/evento/')).map(({body}) => {
    const {idTipoEvento, cdTela, cdShortname, vlStatus} = JSON.parse(body);
    return [idTipoEvento.dsTipoEvento, cdTela, cdShortname, vlStatus];
  });

test('a screen tells once for each opening that it was opened', async () => {
  await signIn();
  const abrir = () =>
    renderHook(({shortname}: {shortname: string}) => useLogOpening({shortname}), {
      initialProps: {shortname: 'CALC1'},
    });
  const primeira = await abrir();
  await primeira.rerender({shortname: 'FIS1'});
  await primeira.unmount();
  await abrir();
  await logEvent('ERRO', {status: 0});
  const acesso = ['ACESSO A TELA', 'NotaScreen', 'CALC1', 1];
  await waitFor(async () => expect(await enviados()).toHaveLength(3));
  expect((await enviados()).sort()).toEqual([acesso, acesso, ['ERRO', 'NotaScreen', null, 0]]);
});
