/*
 * Mounts the hook for questionnaires 504 and 503 side by side and checks that each shows only its
 * own data while both compete for the single place in the store.
 */
import {renderHook, waitFor} from '@testing-library/react-native';

import {requestFinalizarQuestionario, requestGetQuestionario, requestListarQuestoes} from '@/store/requests';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {useQuestionarioCarregado} from './useQuestionarioCarregado';

const server = localServer();
const cdShortname = 'CALC1_51_2026';

test('two questionnaires share the store, and none shows what belongs to the other', async () => {
  await signIn();
  const vista = async (id: number) => (await renderHook(() => useQuestionarioCarregado(id))).result;
  const [um, outro] = [await vista(504), await vista(503)];

  await requestGetQuestionario({idQuestionario: 504});
  await requestListarQuestoes({idQuestionario: 504, cdShortname});
  await waitFor(() => expect(um.current.questoes).toHaveLength(4));
  expect(outro.current).toMatchObject({flCarregando: true, questionario: null, questoes: []});

  // Holds the reply, so that 503 is loaded while the finishing of 504 is still under way.
  await server.control.fault('finalizarQuestionario', {hold: true});
  const finalizado = requestFinalizarQuestionario({idQuestionario: 504});
  await requestGetQuestionario({idQuestionario: 503});
  await waitFor(() => expect(outro.current.questionario).toMatchObject({idQuestionario: 503}));
  // The list in the store is still that of 504, so 503 has to count as listing.
  expect(outro.current).toMatchObject({flListando: true, questoes: []});

  await server.control.release();
  expect(await finalizado).toMatchObject({outcome: 'ok'});
  // The late reply puts 504 back into the store, so 503 loses its record.
  await waitFor(() => expect(outro.current.questionario).toBeNull());
  expect(um.current.questionario).toMatchObject({idQuestionario: 504, finalizado: true});
});
