/*
 * Runs the provider against a local test server and checks what remains of the exams when a load
 * fails, when a refresh fails and when the session changes. Each test signs in and loads once with
 * success, so there are data to keep or to lose, and only then causes the fault.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native';

import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {
  AgendamentoAvaliacaoDigitalProvider,
  useAgendamentoAvaliacaoDigitalContext,
} from './AgendamentoAvaliacaoDigitalProvider';

const server = localServer();

async function abrir() {
  const {result} = await renderHook(useAgendamentoAvaliacaoDigitalContext, {
    wrapper: AgendamentoAvaliacaoDigitalProvider,
  });
  // Waits for both lists, because the active and the closed exams have loading flags of their own.
  const carregar = async () => {
    await act(() => result.current.fetch());
    await waitFor(() => expect(result.current.flFetchingAtivos).toBe(false));
    await waitFor(() => expect(result.current.flFetchingEncerrados).toBe(false));
  };
  return {result, carregar};
}

test('a load that fails keeps the exams of the one before and says so', async () => {
  await signIn('123456-7');
  const {result, carregar} = await abrir();
  await carregar();
  const {agendamentosAtivos} = result.current;
  expect(agendamentosAtivos.length).toBeGreaterThan(0);

  // Marks an exam as being taken, so that the last step can show that the mark goes once a
  // successful load no longer contains that exam.
  await act(() => result.current.setAgendamentoSendoRealizado(agendamentosAtivos[0]));
  // The status is 200, so the failure has to be recognised from the body.
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 200, body: {erro: true}});
  await carregar();
  expect(result.current).toMatchObject({agendamentosAtivos, flFalhouAtivos: true});

  await server.control.set('123456-7', 'oportunidades', []);
  await carregar();
  expect(result.current).toMatchObject({agendamentosAtivos: [], agendamentoSendoRealizado: undefined});
});

test('an unseen reading that fails takes nothing away and tells of no failure', async () => {
  await signIn('123456-7');
  const {result, carregar} = await abrir();
  await carregar();
  const antes = {...result.current};
  await server.control.fault('/agendamento-api-controller/', {status: 500, times: null});
  await act(async () => void (await result.current.refresh()));
  // One request from the first load and one from the refresh: this proves that the refresh did
  // reach the server and the unchanged state isn't due to a skipped call.
  expect(await server.control.received('getAgendamentosAvaliacaoAtivas')).toHaveLength(2);
  expect(result.current).toEqual(antes);
});

test('the next student on the phone sees nothing of the one before, also when nothing loads', async () => {
  await signIn('123456-7');
  const {result, carregar} = await abrir();
  await carregar();
  expect(result.current.agendamentosAtivos.length).toBeGreaterThan(0);

  await act(() => void session.raise());
  // With each load failing, no new list can replace the old one, so the empty lists below come
  // from the change of session alone.
  await server.control.fault('/agendamento-api-controller/', {status: 500, times: null});
  await carregar();
  expect(result.current).toMatchObject({agendamentosAtivos: [], agendamentosEncerrados: []});
});
