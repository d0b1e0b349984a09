/*
 * Tests that a record read after a save holds the saved fields even while the server still answers
 * with old data. Saves of one record run in turn, and a change of session both discards the result
 * of the running save and stops those that wait.
 */
import type {MainApiClient} from '@/api/main/MainApi';
import {session} from '@/core/session/session';
import {registroGravado} from './registroGravado';

const api = {} as MainApiClient;

test('whoever reads a record waits for its save, and finds all that was saved while the server is late', async () => {
  const antes = {email: 'velho', fone: '1'};
  let noServidor: object = antes;
  const registro = registroGravado<object>('registro', async () => ({ok: true, data: noServidor}));
  const ler = async () => (await registro.ler(api)).data!;
  const gravar = async (mudancas: object, ok = true) => {
    const lido = await ler();
    // Not awaited on purpose: the read on the next line has to wait for the save by itself.
    void registro.gravar({...lido, ...mudancas}, lido, async () => ({ok}) as never);
    return ler();
  };

  expect(await gravar({email: 'recusado'}, false)).toEqual(antes);
  expect(await gravar({email: 'novo'})).toEqual({email: 'novo', fone: '1'});
  // The server still answers with `antes`, so both changes come from the remembered saves.
  expect(await gravar({fone: '2'})).toEqual({email: 'novo', fone: '2'});

  // Once the server has shown the saved values, they are no longer laid over its answers, so later
  // old data is taken as it comes.
  noServidor = {email: 'novo', fone: '2'};
  await ler();
  noServidor = antes;
  expect(await ler()).toEqual(antes);

  await registro.gravar({email: 'de quem já saiu'}, antes, async () => {
    // The session changes while the save is under way, so its success must leave no trace.
    session.raise();
    return {ok: true} as never;
  });
  expect(await ler()).toEqual(antes);
});

test('of three saves at once each is sent, and whoever reads then finds the last one', async () => {
  const enviados: object[] = [];
  const registro = registroGravado<object>('fila', async () => ({ok: true, data: enviados.at(-1)}));
  const gravar = (novo: object) =>
    registro.gravar(novo, {}, async () => {
      enviados.push(novo);
      // `segundo` is declared further down, but this runs only after that line.
      return {ok: novo !== segundo} as never;
    });
  const [primeiro, segundo, terceiro] = [{fone: '1'}, {fone: '2'}, {fone: '3'}];
  const saves = [primeiro, segundo, terceiro].map(gravar);
  expect((await registro.ler(api)).data).toEqual(terceiro);
  expect(await Promise.all(saves)).toEqual([true, false, true]);
  expect(enviados).toEqual([primeiro, segundo, terceiro]);
});

test('a save that waits for its turn is not sent with the next student’s login', async () => {
  const registro = registroGravado<object>('troca', async () => ({ok: true}));
  const enviar = jest.fn(async () => ({ok: true}) as never);
  void registro.gravar({}, {}, async () => {
    session.raise();
    return {ok: true} as never;
  });
  void registro.gravar({}, {}, enviar);
  // Lets the pending promises run first; otherwise the check could pass merely because it came too
  // early.
  await new Promise(setImmediate);
  expect(enviar).not.toHaveBeenCalled();
});
