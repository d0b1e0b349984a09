/*
 * Checks the ticket's contents directly and the whole opening of a ticket against a local server.
 * The first tests call the pure builder with small records. The later ones sign in, run the real
 * API client, and then ask the server which requests, events and ticket numbers it received.
 * Because events and the ticket number are sent without being awaited, those checks poll with
 * waitFor instead of reading once.
 */
import {waitFor} from '@testing-library/react-native';

import type {DadosCadastrais} from '@/api/main/lyceum/cadastroTypes';
import {mainApi} from '@/api/main/MainApi';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import type {Evento} from '../../../../local-server/main/account/usageLog';
import {abrirTicketDiploma} from './abrirTicketDiploma';
import {montarTicketDiploma} from './montarTicketDiploma';

const server = localServer();
const POS = '953456-6';
const WEBHOOK = '/webhookNorvel/';

/**
 * Signs in before each run; fields in `usuario` replace the defaults, so a test can pass another
 * profile only.
 */
const abrir = async (usuario: object = {}) => {
  await signIn(POS);
  return abrirTicketDiploma(mainApi(), {nmPerfil: 'ALUNO-POS-EAD', cdUsuario: POS, ...usuario});
};
/**
 * Events with a JSON payload are reduced to their type, others read as 'type: payload'. Sorting
 * makes the comparison independent of the order in which unawaited events arrive.
 */
const eventos = async () =>
  (await server.control.get<Evento[]>('', 'eventos'))
    .map(({idTipoEvento, dsRetorno}) =>
      [idTipoEvento.dsTipoEvento, dsRetorno?.startsWith('{') ? '' : dsRetorno].filter(Boolean).join(': '),
    )
    .sort();
const ticketsGuardados = () => server.control.get<string[]>(POS, 'ticketsDiploma');

const escola = {nm_escola: 'Colégio', cd_pais: '90', fl_outros: 'S'} as const;

test.each<[string, DadosCadastrais, object]>([
  [
    'a Brazilian, codes as texts',
    {paisNascimento: '90', pais: '90', escola},
    {
      estrangeiro: false,
      nacionalidade: 'Brasil',
      pais: 'Brasil',
      validacaoEspecial: false,
      nmEscola: 'Colégio',
      nmPaisEscola: 'Brasil',
    },
  ],
  [
    'a foreigner with a school of his country',
    {paisNascimento: '10', pais: '10', escola: {...escola, cd_pais: '10', fl_outros: 'N'}},
    {estrangeiro: true, nacionalidade: '10', pais: '10', validacaoEspecial: true, nmPaisEscola: '10'},
  ],
  [
    'an empty record',
    {},
    {
      estrangeiro: true,
      nacionalidade: undefined,
      validacaoEspecial: 'NÃO INFORMADO',
      nmEscola: 'ESCOLA NÃO INFORMADA',
      nmPaisEscola: 'PAÍS NÃO INFORMADO',
    },
  ],
])('the ticket of %s', (_, dados, esperado) => {
  // toMatchObject compares just the listed keys, so a case names only what it is about.
  expect(montarTicketDiploma(dados, [], '1')).toMatchObject(esperado);
});

test('a student is regular when any document may be copied, the contract too, which isn’t sent along', () => {
  // The contract is the only document marked 'S', so `regular` can be true only if it is worked
  // out before the contract is filtered out.
  const documentos = [{doc: 'TBR_ALUNO_CONTRATO', aptoXerox: 'S'}, {doc: 'RG'}];
  expect(montarTicketDiploma({}, documentos, '1')).toMatchObject({regular: true, documentos: [{doc: 'RG'}]});
});

test('a post-graduate student gets one ticket, though each answer before it gets lost once, and its number is kept', async () => {
  // Each read loses one answer, which the second try inside the function has to make up for.
  for (const leitura of ['getDadosCadastrais', 'getDocumentacaoAcademica', 'existeSeedDiploma'])
    await server.control.fault(leitura, {end: 'lost'});
  expect(await abrir()).toBe(true);
  // The number is stored without being awaited, so the second run must not start before it has
  // arrived, or it might find no ticket and post again.
  await waitFor(async () => expect(await ticketsGuardados()).toHaveLength(1));
  expect(await abrir()).toBe(true);
  const [{headers, ...pedido}, segundo] = await server.control.received(WEBHOOK);
  expect(JSON.parse(pedido.body)).toMatchObject({cdUsuario: POS, nmUsuario: 'ENZO VIANA PORTELA'});
  expect(headers.authorization).toMatch(/^Bearer LOCAL/);
  // The second run found the existing ticket, so the webhook got a single request.
  expect(segundo).toBeUndefined();
});

const CRIADO = ['CRIAR TICKET', 'CRIOU'];
test.each([
  ['graduation', {nmPerfil: 'aluno'}, undefined, true, []],
  [
    'a technical course',
    {nmPerfil: 'Aluno - Curso TEC'},
    undefined,
    true,
    ['BLOQUEAR CRIAR TICKET', ...CRIADO, 'Perfil bloqueado'],
  ],
  ['a record that doesn’t load', {}, 'getDadosCadastrais', false, []],
  ['a look-up that fails', {}, 'existeSeedDiploma', false, CRIADO],
  [
    'a platform that fails',
    {},
    WEBHOOK,
    true,
    [...CRIADO, 'Falha na integração: Request failed with status code 500'],
  ],
])('%s: no ticket, and what is recorded of it', async (_, usuario, alvo, resultado, esperados) => {
  // The fault has to outlast one request, since a failed read is tried a second time.
  if (alvo) await server.control.fault(alvo, {status: 500, times: null});
  expect(await abrir(usuario)).toBe(resultado);
  await waitFor(async () => expect(await eventos()).toEqual(esperados));
  expect(await server.control.get(POS, 'processosDiploma')).toEqual([]);
  // Applies to the graduation case alone: that profile is turned away before any request is made.
  if (!esperados.length && !alvo) expect(await server.control.received('getDadosCadastrais')).toEqual([]);
});
