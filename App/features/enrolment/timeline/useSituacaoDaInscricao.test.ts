/*
 * Runs the hook against a local server whose answers can be held back, delayed or made to fail,
 * and checks which steps and errors the applicant gets to see. Most tests first wait until
 * flFetching is false, then change the server's data or add a fault, and trigger another reading.
 * The table in between checks tiramAsEtapas alone, the rule by which a failure replaces the steps
 * with an error.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native';

import {localServer} from '@/testing/localServer';
import {tiramAsEtapas} from './tiramAsEtapas';
import {useSituacaoDaInscricao} from './useSituacaoDaInscricao';

const server = localServer();
const inscricao = {cdCandidato: 880201, cdConcurso: 'VEST2026', cdCurso: 'EGRAD_ADM'};
const exame = (flAprovado: string) => ({flVestibular: '1', flAprovado});

test('one read follows the other, the fee after a while, and an overtaken answer changes nothing', async () => {
  const antiga = {0: exame('0'), numRows: 1};
  // The held answer says that the exam isn't passed. It arrives after the newer one and would make
  // the exam pending again if it were applied.
  await server.control.fault('getDadosVestibular', {hold: true, status: 200, body: antiga});
  const {result} = await renderHook(() => useSituacaoDaInscricao(inscricao));
  const vestibular = () => result.current.timeline.find(({id}) => id === 'VEST');
  // The reading of whether the applicant has become a student is left out, as its place in the
  // order isn't checked here.
  const lidas = async () =>
    (await server.control.received('/candidato/v1/')).filter(
      ({endpoint}) => endpoint !== 'getCandidatoVirouAluno',
    );
  await waitFor(async () => expect(await lidas()).toHaveLength(1));

  await server.control.change('', 'vestibulares', {880201: exame('1')});
  await act(() => result.current.onAtualizarDadosVestibular());
  expect(vestibular()).toMatchObject({flVestibularPendente: false});
  await server.control.release();
  await waitFor(() => expect(result.current.flFetching).toBe(false), {timeout: 5000});
  expect(vestibular()).toMatchObject({flVestibularPendente: false});

  const emOrdem = await lidas();
  // The exam appears twice: the held reading and the one asked for by hand.
  expect(emOrdem.map(({endpoint}) => endpoint)).toEqual([
    'getDadosVestibular',
    'getDadosVestibular',
    'getDadosAproveitamento',
    'getDadosCampanhaTroteDoBem',
    'getDadosMensalidade',
  ]);
  // Index 3 is the campaign reading and 4 the fee, which must start at least 1000 later.
  expect(emOrdem[4].at - emOrdem[3].at).toBeGreaterThanOrEqual(1000);
});

test('a read that fails after everything is read anew takes no step away', async () => {
  await server.control.fault('getDadosAproveitamento', {delay: 500, status: 500});
  const {result} = await renderHook(() => useSituacaoDaInscricao(inscricao));
  const status = async (endpoint: string) =>
    (await server.control.received(endpoint)).map(pedido => pedido.status);
  // The request has reached the server, but its failure is still 500 ms away, which leaves time to
  // start a new round.
  await waitFor(async () => expect(await status('getDadosAproveitamento')).toHaveLength(1));

  await server.control.fault('getDadosVestibular', {hold: true});
  // The round can't finish while the exam is held, so its promise is discarded; waiting for it
  // here would block the release below.
  await act(async () => void result.current.fetchAll());
  // A single 500 shows that the old failure has come in while the new round still waits for the
  // exam.
  await waitFor(async () => expect(await status('getDadosAproveitamento')).toEqual([500]));
  await server.control.release();
  await waitFor(() => expect(result.current.flFetching).toBe(false), {timeout: 5000});
  expect(result.current.flPossuiErro).toBe(false);
});

test('an exam that fails to load again after it was taken takes no step away', async () => {
  const {result} = await renderHook(() => useSituacaoDaInscricao(inscricao));
  await waitFor(() => expect(result.current.flFetching).toBe(false), {timeout: 5000});
  await server.control.fault('getDadosVestibular', {status: 500});
  await act(() => result.current.onAtualizarDadosVestibular());
  // Makes sure that the second reading really failed, since otherwise the missing error would
  // prove nothing.
  expect((await server.control.received('getDadosVestibular')).map(({status}) => status)).toEqual([200, 500]);
  expect(result.current.flPossuiErro).toBe(false);
});

const naProva = {flVestibularPendente: true};
// Columns: the failures, what was read, the campaigns, and whether the steps give way to the
// error. A late failure of the campaigns matters only while they are unknown and the payment step
// has no message of its own: with the exam pending the steps stay, with nothing in the way they
// go.
test.each<[...Parameters<typeof tiramAsEtapas>, boolean]>([
  [{vestibular: 'cedo'}, naProva, [], true],
  [{aluno: 'cedo'}, {}, [], true],
  [{aluno: 'tarde'}, {}, [], false],
  [{campanhas: 'cedo'}, naProva, undefined, true],
  [{campanhas: 'cedo'}, {}, [], false],
  [{campanhas: 'tarde'}, naProva, undefined, false],
  [{campanhas: 'tarde'}, {}, undefined, true],
  [{campanhas: 'tarde'}, {}, [], false],
])('%j failed, with %j and the campaigns %j: the steps go: %s', (falhas, lida, campanhas, flVao) =>
  expect(tiramAsEtapas(falhas, lida, campanhas)).toBe(flVao),
);

test('campaigns that failed late take the steps away once the fee could be paid', async () => {
  await server.control.change('', 'vestibulares', {880201: exame('0')});
  // Held until the rest has loaded, so that the failure comes when the steps are already visible.
  await server.control.fault('getCampanhasAtivas', {hold: true, status: 500});
  const {result} = await renderHook(() => useSituacaoDaInscricao(inscricao));
  await waitFor(() => expect(result.current.flFetching).toBe(false), {timeout: 5000});
  await server.control.release();
  const lido = async () => (await server.control.received('getCampanhasAtivas'))[0].status;
  await waitFor(async () => expect(await lido()).toBe(500));
  // With "0" the exam still stands before the payment and the steps stay. With "1" the fee could
  // be paid, but the campaigns are unknown, so the error must appear.
  for (const flAprovado of ['0', '1']) {
    await server.control.change('', 'vestibulares', {880201: exame(flAprovado)});
    await act(() => result.current.onAtualizarDadosVestibular());
    expect(result.current.flPossuiErro).toBe(flAprovado === '1');
  }
});

test('an unseen reading learns of the paid fee, and closes no request that is being put together', async () => {
  await server.control.change('', 'aproveitamentos', {880201: {situacao: 'INDEFERIDO'}});
  const {result} = await renderHook(() => useSituacaoDaInscricao(inscricao));
  await waitFor(() => expect(result.current.flFetching).toBe(false), {timeout: 5000});
  // Begins a new request after the refusal. Applying the refusal again would set
  // flPedindoAproveitamento to false and close the form.
  await act(() => result.current.onAlterarAproveitamento(true));
  await server.control.change('', 'mensalidadesPagas', {880201: {}});
  await act(() => result.current.refresh());
  const aproveitamento = () => result.current.timeline.find(({id}) => id === 'APROV');
  // The paid fee is part of the state shared by the steps, so it can be seen on this one too.
  await waitFor(() => expect(aproveitamento()).toMatchObject({flPrimeiraMensalidadePaga: true}), {
    timeout: 5000,
  });
  expect(aproveitamento()).toMatchObject({flAproveitamento: true});
});

test('steps that failed show once an unseen reading has brought what was missing', async () => {
  // Two failures: one for the first load and one for the first unseen reading, which must leave
  // the error as it is. The second unseen reading succeeds and clears it.
  await server.control.fault('getDadosVestibular', {status: 500, times: 2});
  const {result} = await renderHook(() => useSituacaoDaInscricao(inscricao));
  await waitFor(() => expect(result.current.flFetching).toBe(false), {timeout: 5000});
  await act(() => result.current.refresh());
  expect(result.current.flPossuiErro).toBe(true);
  await act(() => result.current.refresh());
  expect(result.current.flPossuiErro).toBe(false);
});
