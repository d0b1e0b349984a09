/*
 * Tests the signature of a contract against a local server whose records and faults each test sets
 * up after signing in. The tables cover what the signing service and the documents say about a
 * signature, where the contract lies, who signs, and whether a new signature has arrived. Other
 * tests follow the document list, the clock and the access rules that a signature releases. In
 * many rows undefined stands for "nobody can tell", which must not be confused with false.
 */
import {avaApi} from '@/api/ava/AvaApi';
import {mainApi} from '@/api/main/MainApi';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {contarAssinatura, situacaoDoContrato} from '../public/situacaoDoContrato';
import {embaralharRa} from './embaralharRa';
import {isAssinadoPeloResponsavel, situacaoNoServico} from './isAssinadoPeloResponsavel';
import {lerContrato} from './lerContrato';
import {liberarContrato} from './liberarContrato';
import {montarAssinatura} from './montarAssinatura';
import {antesPeloDocumento, houveAssinatura, lerAntes} from './novaAssinatura';
import {contarNaLista, lerPendentes} from './paginasDeDocumentos';
import {prepararAssinatura} from './prepararAssinatura';

const server = localServer();
/**
 * Unless a test changes the age, this student counts as an adult and MENOR as a minor.
 */
const ALUNO = '913456-2';
const MENOR = '923456-5';

test('the legacy page’s code: each digit and dash by its substitute, letters as they are', () => {
  // The table follows the digits from 0 on and ends with the dash, so 9 has the entry before the
  // last.
  const [, um, dois, tres, ...resto] = EnvironmentConfig.tabelaRaContrato;
  expect(atob(embaralharRa('31-2A9'))).toBe([tres, um, resto.at(-1), dois, 'A', resto.at(-2)].join(''));
  expect(embaralharRa(undefined)).toBe('');
});

/**
 * Maps the name of a request to the answer that the server shall give instead of its usual one.
 */
type Falhas = Record<string, object>;
const STATUS = 'getStatusDocumentacaoAssinatura';
const HISTORICO = 'getHistoricoDocumentosAssinatura';
const semStatus: Falhas = {[STATUS]: {status: 404, body: {message: 'Não encontrado'}}};

// Each row holds the service's answer, the contract's status or a fault in reading it, and the
// result. A clear text from the service wins: "ainda não foi assinado" gives false even beside the
// status "Assinado". Texts that settle nothing leave the decision to the status.
test.each<[string, object, string | Falhas, boolean | undefined]>([
  ['the guardian has signed', {body: 'Assinado pelo responsável'}, 'Aguardando', true],
  ['a fault, and no status', {body: 'Serviço temporariamente indisponível'}, semStatus, undefined],
  ['not yet', {body: 'O arquivo ainda não foi assinado.\n'}, 'Assinado', false],
  ['not yet, without the accent', {body: ' O arquivo ainda nao foi assinado'}, 'Assinado', false],
  [
    'an adult who has signed',
    {body: 'Não existe nenhuma assinatura externa para este aluno'},
    'Assinado',
    true,
  ],
  ['a fault told as a text', {body: 'Serviço temporariamente indisponível'}, 'Aguardando', false],
  ['an empty answer', {}, 'Assinado', true],
  ['an error page', {body: '<html><body>Manutenção</body></html>'}, 'Não Entregue', false],
  ['a record', {body: {erro: true}}, 'Aguardando', false],
  ['the documents say so while the service is down', {status: 503}, 'Assinado', true],
  ['nobody can tell while the service is down', {status: 503, body: 'Assinado'}, 'Aguardando', undefined],
])('whether the guardian has signed: %s', async (_, resposta, status, esperado) => {
  await signIn(ALUNO);
  if (typeof status === 'string') await server.control.change(ALUNO, 'contrato', {status});
  else await server.control.fault(STATUS, status[STATUS]);
  // The row's answer is spread last, so its own status, such as 503, replaces the 200.
  await server.control.fault('consultaContratoAssinado', {status: 200, ...resposta});
  expect(await isAssinadoPeloResponsavel(avaApi(), mainApi())).toBe(esperado);
});

// A date that can't be read (503) leaves the contract as "aguardando", but one that is over or
// doesn't exist (404) gives undefined. A valid date alone proves nothing: with "Não Entregue" the
// result is undefined as well.
test.each<[string, string, object, string | undefined]>([
  ['sent', 'Aguardando', {body: {dtExpiracao: '2099-12-31T23:59:59'}}, 'aguardando'],
  ['sent, and the date fails', 'Aguardando', {status: 503}, 'aguardando'],
  ['sent, and the time is over', 'Aguardando', {body: {dtExpiracao: '2026-01-02T23:59:59'}}, undefined],
  ['sent, and there is no date', 'Aguardando', {status: 404, body: {message: 'Não encontrado'}}, undefined],
  ['signed', 'Assinado', {}, 'assinado'],
  ['never sent', 'Não Entregue', {body: {dtExpiracao: '2099-12-31T23:59:59'}}, undefined],
])('what the signing service knows of a guardian’s contract: %s', async (_, status, prazo, esperado) => {
  await signIn(MENOR);
  await server.control.change(MENOR, 'contrato', {status});
  await server.control.fault('getDataExpiracaoAssinaturaContrato', {status: 200, ...prazo});
  expect(await situacaoNoServico(avaApi(), mainApi())).toBe(esperado);
});

test('a contract that stood as signed before is not the one that the guardian has just got', async () => {
  await signIn(ALUNO);
  await server.control.change(ALUNO, 'contrato', {status: 'Assinado'});
  // Tells the app that a new contract has just gone to the guardian, so the server's "Assinado"
  // must still belong to the earlier one.
  contarAssinatura('aguardando');
  expect(await isAssinadoPeloResponsavel(avaApi(), mainApi())).toBe(false);
  // Moves the clock 5 seconds on without waiting. The inner Date.now() still gives the real time,
  // because a spy calls the original until it has a value to return.
  const relogio = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
  expect(await isAssinadoPeloResponsavel(avaApi(), mainApi())).toBe(true);
  relogio.mockRestore();
});

test.each([404, 503])(
  'a contract that was sent stays so while its status answers %p, long after the signature',
  async status => {
    await signIn(MENOR);
    contarAssinatura('aguardando');
    // One hour later the server's answer would count again, but a 404 or 503 has no status that
    // could replace "aguardando".
    const relogio = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
    await server.control.fault(STATUS, {status, body: {message: 'Falha'}});
    expect(await situacaoDoContrato(mainApi())).toBe('aguardando');
    relogio.mockRestore();
  },
);

test('documents are read on until one is to be signed; a server that repeats a page ends it', async () => {
  await signIn(ALUNO);
  const api = mainApi();
  expect(await lerPendentes(api, 0)).toMatchObject({
    data: {itens: [{documento: 'TBR_ALUNO_CONTRATO'}], hasMore: false},
  });
  // The first two pages had nothing to sign, so lerPendentes went on by itself to the third.
  expect(await server.control.received('getDocumentosAssinatura')).toHaveLength(3);

  // Claims nine pages but is always page 1. Index 0 gets nextPage 1 and reads on; index 1 gets
  // nextPage 1 again, which is no progress, so reading ends.
  const pagina = {listData: [null, {status: 'Assinado'}], currentPage: 1, lastPage: 9};
  await server.control.fault('getDocumentosAssinatura', {status: 200, body: pagina, times: null});
  expect(await lerPendentes(api, 0)).toMatchObject({data: {itens: [], hasMore: false}});
  // The three requests from before and two for the repeated page.
  expect(await server.control.received('getDocumentosAssinatura')).toHaveLength(5);
});

test('a signed contract is to be signed again as soon as the server’s list has changed', async () => {
  await signIn(ALUNO);
  const contrato = {documento: 'TBR_ALUNO_CONTRATO', status: 'Não Entregue'};
  // Replaces the server's list by contracts with these statuses and returns what is left to sign.
  const pendentes = async (...status: string[]) => {
    const lista = status.map(um => ({...contrato, status: um}));
    await server.control.set(ALUNO, 'documentosAssinatura', lista);
    return (await lerPendentes(mainApi(), 0)).data;
  };
  contarNaLista(contrato, false);
  // The second entry still has the old status and is counted as signed, so neither is pending.
  expect(await pendentes('Assinado pelo aluno', 'Não Entregue')).toMatchObject({itens: []});
  // No entry has the old status any more, which shows that the server's list has moved on.
  expect(await pendentes('Novo contrato à assinar')).toMatchObject({itens: [{}]});
  // The correction is gone by now: even the status that it used to replace is taken as the server
  // sends it.
  expect(await pendentes('Não Entregue')).toMatchObject({itens: [{}]});
});

const contrato = {id_contrato: 7, base64: ' data:application/pdf;base64,JVBERi0= '};
// Only the boolean true marks an inline contract; the text "true" leads to the id instead. The
// inline file loses its spaces and its data prefix, and an empty id_contrato gives way to
// ID_CONTRATO.
test.each([
  ['inline', {...contrato, marelva: true}, {base64: 'JVBERi0='}],
  ['inline, but empty', {marelva: true, base64: ' '}, undefined],
  ['on the legacy page', {...contrato, marelva: 'true'}, {id: 7}],
  ['on the legacy page, by its other name', {ID_CONTRATO: 8, id_contrato: ''}, {id: 8}],
  ['nowhere', {}, undefined],
])('a contract that lies %s', async (_, body, esperado) => {
  await signIn(ALUNO);
  await server.control.fault('getContratoNew', {status: 200, body});
  expect(await lerContrato(avaApi())).toEqual(esperado);
});

const responsavel = {nmComplResp: 'RITA LACERDA', nrCpf: '52998224725', dsEmail: 'rita@example.com'};
// The age decides, not the account: ALUNO with "17" is a minor, and 18 is already an adult. A
// guardian who isn't found (404) gives a valid answer without a signer, but a failed look-up (502)
// makes the whole answer fail.
test.each<[string, string, Record<string, object>, object]>([
  ['an adult', ALUNO, {}, {ok: true, data: {flMenor: false, signatario: {nome: 'ABEL MOREIRA SANTANA'}}}],
  ['an age as a text', ALUNO, {getIdadeAluno: {body: '17'}}, {ok: true, data: {flMenor: true}}],
  ['an adult since today', ALUNO, {getIdadeAluno: {body: 18}}, {ok: true, data: {flMenor: false}}],
  ['an empty age', ALUNO, {getIdadeAluno: {}}, {ok: false}],
  [
    'a guardian',
    MENOR,
    {getDadosResponsavelAssinatura: {body: responsavel}},
    {ok: true, data: {flMenor: true, signatario: {nome: 'RITA LACERDA', email: 'rita@example.com'}}},
  ],
  [
    'a guardian’s CPF as a number',
    MENOR,
    {getDadosResponsavelAssinatura: {body: {...responsavel, nrCpf: 1234567890}}},
    {ok: true, data: {signatario: {cpf: '01234567890'}}},
  ],
  [
    'a guardian without e-mail',
    MENOR,
    {getDadosResponsavelAssinatura: {body: {...responsavel, dsEmail: ' '}}},
    {ok: true, data: {flMenor: true, signatario: undefined}},
  ],
  [
    'no guardian yet',
    MENOR,
    {getDadosResponsavelAssinatura: {status: 404}},
    {ok: true, data: {signatario: undefined}},
  ],
  ['a guardian whom nobody can look up', MENOR, {getDadosResponsavelAssinatura: {status: 502}}, {ok: false}],
])('who signs: %s', async (_, aluno, falhas, esperado) => {
  await signIn(aluno);
  for (const [alvo, falha] of Object.entries(falhas))
    await server.control.fault(alvo, {status: 200, ...falha});
  expect(await prepararAssinatura(mainApi())).toMatchObject(esperado);
});

const semHistorico: Falhas = {[HISTORICO]: {status: 500}};
/**
 * The second request gets page 1 again, so the events can't be counted and the count is undefined.
 */
const paginaRepetida: Falhas = {[HISTORICO]: {body: {listData: [{}], currentPage: 1, lastPage: 9}}};

const [NAO, SIM, SEM_RESPOSTA] = [false, true, undefined];
// Each row holds the status at the start, the faults while the earlier state is read, the faults
// afterwards, and the results before and after signing. "Não Entregue" needs no history, because
// any signature is then the first. "Assinado" needs a count from both moments: with n events
// before, n gives false and n + 1 gives true.
test.each<[string, string, Falhas, Falhas, boolean | undefined, boolean | undefined]>([
  ['the first one', 'Não Entregue', {}, {}, NAO, SIM],
  ['the first one, without its history', 'Não Entregue', semHistorico, semHistorico, NAO, SIM],
  ['one signed anew', 'Assinado', {}, {}, NAO, SIM],
  ['one signed anew, without its history', 'Assinado', {}, semHistorico, SEM_RESPOSTA, SEM_RESPOSTA],
  ['one without a history from before', 'Assinado', semHistorico, {}, SEM_RESPOSTA, SEM_RESPOSTA],
  ['one whose history doesn’t go on', 'Assinado', {}, paginaRepetida, SEM_RESPOSTA, SEM_RESPOSTA],
  ['one without a status', 'Não Entregue', semStatus, semStatus, NAO, SIM],
  ['one whose status comes later', 'Assinado', semStatus, {}, NAO, SIM],
  ['one whose status has gone', 'Não Entregue', {}, semStatus, SEM_RESPOSTA, SEM_RESPOSTA],
  ['one whose status can’t be read', 'Assinado', {}, {[STATUS]: {status: 503}}, SEM_RESPOSTA, SEM_RESPOSTA],
  [
    'one without status and history',
    'Não Entregue',
    semStatus,
    {...semStatus, ...semHistorico},
    SEM_RESPOSTA,
    SEM_RESPOSTA,
  ],
])('whether a contract was signed: %s', async (_, status, noComeco, depois, antesDeAssinar, aoAssinar) => {
  await signIn(ALUNO);
  const api = mainApi();
  // Clears the earlier faults first, so those of the second phase replace the first ones instead
  // of adding to them.
  const falhar = async (falhas: Falhas) => {
    await server.control.clearFaults();
    for (const [alvo, falha] of Object.entries(falhas))
      await server.control.fault(alvo, {status: 200, times: null, ...falha});
  };
  await server.control.change(ALUNO, 'contrato', {status});
  await falhar(noComeco);
  // Has to be read before the faults change and before the signature is sent. If lerAntes can't
  // tell, "Assinado" gives "?", which becomes NaN in the comparison and leads to undefined.
  const antes = (await lerAntes(api)) ?? antesPeloDocumento({status});
  await falhar(depois);
  expect(await houveAssinatura(api, antes)).toBe(antesDeAssinar);
  await avaApi().postContratoBryNew(
    montarAssinatura({nome: 'ABEL', cpf: '91345620101', email: 'abel@example.com'}, false),
  );
  expect(await houveAssinatura(api, antes)).toBe(aoAssinar);
});

const PRIMEIRO = 'PRIMEIRO_ACESSO_ASSINATURA_CONTRATO';
// Each row holds the rules added for the student, the code passed on, and the rules deleted. The
// first-access rule goes in every case, after the others.
test.each([
  ['the usual rule', [], undefined, [PRIMEIRO]],
  ['a contract signed anew', ['REASSINATURA_CONTRATO'], PRIMEIRO, ['REASSINATURA_CONTRATO', PRIMEIRO]],
  ['a rule with a code of its own', [], 'CONTRATO_2026', ['CONTRATO_2026', PRIMEIRO]],
])('what a signature releases: %s', async (_, mais, cdRegra, esperadas) => {
  await signIn(ALUNO);
  await server.control.add(ALUNO, 'regras', ...mais.map(codigo => ({cdRegra: codigo})));
  await liberarContrato(mainApi(), cdRegra);
  // The code of a deleted rule is the last part of the request's path. Comparing the whole array
  // checks the order too.
  const apagadas = (await server.control.received('deleteRegra')).map(({path}) => path.split('/').at(-1));
  expect(apagadas).toEqual(esperadas);
});
