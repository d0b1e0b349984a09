/*
 * Checks saving and removing against a local server that can lose answers or fail on request.
 */
import {avaApi} from '@/api/ava/AvaApi';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {removerAliado, salvarAliado} from './aliadosNoServidor';

const server = localServer();
const rosa = {
  NM_ALIADO: 'Rosa',
  TP_GRAU_PARENTESCO: 'Avó',
  NR_TELEFONE: '1',
  NM_EMAIL: 'rosa@example.com',
};

test('an ally is saved and removed once, whichever answers get lost', async () => {
  await signIn('123456-7');
  const api = avaApi();
  // The server stores Rosa, but the app gets no answer. The list can't be read either, so the
  // first attempt has to report undefined.
  await server.control.fault('postAliadosProjetoDeVida', {end: 'lost'});
  await server.control.fault('getListAliadosProjetoDeVida', {status: 500, times: null});
  expect(await salvarAliado(api, rosa)).toBeUndefined();
  await server.control.clearFaults();
  // The second attempt finds Rosa in the list by her data and returns that record without posting,
  // hence the single request below.
  const salva = await salvarAliado(api, rosa);
  expect(salva).toMatchObject(rosa);
  expect(await server.control.received('postAliadosProjetoDeVida')).toHaveLength(1);

  await server.control.fault('deleteAliadosProjetoDeVida', {end: 'lost'});
  expect(await removerAliado(api, salva!.ID_PLANO_DE_ESTUDO_ALIADOS!)).toBe(true);
  expect(await server.control.get('123456-7', 'aliados')).toHaveLength(1);
});

test('a changed ally shows what the student typed, though the server answers with the earlier values', async () => {
  await signIn('123456-7');
  const antes = {...rosa, ID_PLANO_DE_ESTUDO_ALIADOS: 61};
  await server.control.fault('postAliadosProjetoDeVida', {status: 200, body: {result: antes}});
  const mudada = {...antes, NM_ALIADO: 'Rosa Lima'};
  // An ally with an identifier counts as a change, so the values sent win over the answer's
  // 'Rosa'.
  expect(await salvarAliado(avaApi(), mudada)).toEqual(mudada);
});
