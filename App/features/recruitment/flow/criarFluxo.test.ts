/*
 * Checks how the flow tells the server of an interest in a course and when the local choice
 * follows. Each test starts from a complete choice with a mocked API and event log, then looks at
 * three things: what was sent, what is now chosen and what was logged. The cases cover accepted,
 * refused, abandoned and overlapping calls, and the end of a session.
 */
import type {ApiResponse} from '@/core/http/types';
import {session} from '@/core/session/session';
import {criarFluxo} from './criarFluxo';

const aceito: ApiResponse = {ok: true, status: 200, problem: null};
const recusado: ApiResponse = {ok: false, status: 500, problem: 'SERVER_ERROR'};

/**
 * Builds a new flow for each test, so no stored state passes from one to another. The API accepts
 * by default; a test queues its refusals itself.
 */
function inscricao() {
  const salvarInteressado = jest.fn(async (..._: unknown[]) => aceito);
  const logEvent = jest.fn(async (..._: unknown[]) => undefined);
  const fluxo = criarFluxo({salvarInteressado}, {logEvent});
  fluxo.escolhas.change({
    tokenUsuario: 'tok',
    paisSelecionado: {idPais: 90, nmPais: 'Brasil'},
    modalidadeSelecionada: {label: 'GRADUAÇÃO', value: 'EAD-GRAD'},
    cursoSelecionado: {idCurso: 'EGRAD_ADM', nmCurso: 'Administração'},
    estadoSelecionado: {idEstado: 16, nmEstado: 'Paraná'},
    cidadeSelecionada: {idPolo: 'MGA', nmPolo: 'MARINGÁ - PR'},
  });
  return {fluxo, salvarInteressado, logEvent};
}

const lugar = {idEstado: 16, idPais: 90, idPolo: 'MGA'};
const evento = {region: 'Paraná', city_pole: 'MARINGÁ - PR', country: 'Brasil'};

// The columns after the title are the course passed in, then the expected code, category and name.
// In the last row the group 33 becomes the text "33", which matches no known type, so the category
// is undefined.
test.each([
  ['the chosen course', undefined, 'EGRAD_ADM', 'GRADUAÇÃO', 'ADMINISTRAÇÃO'],
  [
    'a course of another type',
    {idCurso: 'EPRO_FOTO', nmCurso: 'Fotografia', cdGrupoCurso: 'EAD_PRO'},
    'EPRO_FOTO',
    'PROFISSIONALIZANTE',
    'FOTOGRAFIA',
  ],
  [
    'a course by its other code, of an odd type',
    {cdCurso: 'X_1', nmCurso: 'Libras', cdGrupoCurso: 33 as never},
    'X_1',
    undefined,
    'LIBRAS',
  ],
])('an accepted interest: %s', async (_, curso, idCurso, item_category, item_name) => {
  const {fluxo, salvarInteressado, logEvent} = inscricao();
  expect(await fluxo.informarInteresseCurso(curso)).toBe(aceito);

  expect(salvarInteressado).toHaveBeenCalledWith('tok', {...lugar, idCurso});
  expect(fluxo.escolhas.get().cursoSelecionado?.idCurso).toBe(idCurso);
  expect(fluxo.escolhas.get().modalidadeSelecionada?.label).toBe(item_category);
  expect(logEvent).toHaveBeenCalledWith('generate_lead_access', {...evento, item_category, item_name});
});

test('a refused interest leaves the choice as it was, and is put right before the registration', async () => {
  const {fluxo, salvarInteressado, logEvent} = inscricao();
  const antes = fluxo.escolhas.get().cursoSelecionado;
  // The first refusal meets the interest in the other course, the second the first confirmation.
  // The confirmation after that gets the default acceptance.
  salvarInteressado.mockResolvedValueOnce(recusado).mockResolvedValueOnce(recusado);
  expect(await fluxo.informarInteresseCurso({idCurso: 'EPRO_FOTO', nmCurso: 'Fotografia'})).toBe(recusado);
  expect(fluxo.escolhas.get()).toMatchObject({
    cursoSelecionado: antes,
    flInformandoDadosQuandoInteressado: false,
  });

  expect(await fluxo.confirmarInteresse()).toBe(false);
  expect(await fluxo.confirmarInteresse()).toBe(true);
  // By now the server's course and the chosen one agree, so this call sends nothing: only two
  // requests follow the first.
  expect(await fluxo.confirmarInteresse()).toBe(true);
  expect(salvarInteressado.mock.calls.slice(1)).toEqual([
    ['tok', {...lugar, idCurso: 'EGRAD_ADM'}],
    ['tok', {...lugar, idCurso: 'EGRAD_ADM'}],
  ]);
  expect(logEvent).not.toHaveBeenCalled();
});

test('an answer for a screen that was left changes no choice, and the registration is for the one shown', async () => {
  const {fluxo, salvarInteressado, logEvent} = inscricao();
  const antes = fluxo.escolhas.get().cursoSelecionado;
  // The callback returning false plays the screen that was left. The server did accept this
  // course, so it now differs from the one chosen here, and the next confirmation has to send the
  // chosen one again.
  await fluxo.informarInteresseCurso({idCurso: 'EPRO_FOTO', nmCurso: 'Fotografia'}, () => false);
  expect(fluxo.escolhas.get().cursoSelecionado).toBe(antes);
  expect(logEvent).not.toHaveBeenCalled();

  await fluxo.confirmarInteresse();
  fluxo.escolhas.change({cidadeSelecionada: {idPolo: 'CWB', nmPolo: 'CURITIBA - PR'}});
  // The centre is part of what is compared, so a new centre calls for another request although the
  // course is the same.
  await fluxo.confirmarInteresse();
  expect(salvarInteressado.mock.calls.slice(1)).toEqual([
    ['tok', {...lugar, idCurso: 'EGRAD_ADM'}],
    ['tok', {...lugar, idPolo: 'CWB', idCurso: 'EGRAD_ADM'}],
  ]);
});

test('a course without a code is refused: the server would take the former one in its place', async () => {
  const {fluxo, salvarInteressado} = inscricao();
  expect(await fluxo.informarInteresseCurso({nmCurso: 'Fotografia'})).toMatchObject({ok: false});
  expect(salvarInteressado).not.toHaveBeenCalled();
  expect(fluxo.escolhas.get().cursoSelecionado?.nmCurso).toBe('Administração');
});

test('one interest at a time, and none of a session that has ended', async () => {
  const {fluxo, salvarInteressado} = inscricao();
  const primeiro = fluxo.informarInteresseCurso();
  // Started without waiting for the first. That one marked itself as running before its first
  // await, so this call returns undefined and sends nothing.
  const segundo = fluxo.informarInteresseCurso({idCurso: 'EPRO_FOTO', nmCurso: 'Fotografia'});
  // The first request is still accepted, but its answer belongs to the former session and is
  // withheld from the caller.
  session.raise();
  expect(await Promise.all([primeiro, segundo])).toEqual([undefined, undefined]);
  expect(salvarInteressado).toHaveBeenCalledTimes(1);
});
