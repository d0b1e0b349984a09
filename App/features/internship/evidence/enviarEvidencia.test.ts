/*
 * Tests the sender made by criarEnvio against a local server that can refuse, cut, lose or hold
 * single answers. Each test signs a student in, sets the faults, sends, and then compares the
 * returned outcome with what the server really holds. Faults must be set before the send they are
 * meant for. The main concern is the retry: a file shouldn't be uploaded twice, nor a record saved
 * twice or reported wrongly.
 */
import {waitFor} from '@testing-library/react-native';

import type {EvidenciaEstagio} from '@/api/main/ambiente/estagioTypes';
import {dialogQueue} from '@/core/platform/dialogQueue';
import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import type {Fault} from '../../../../local-server/faults';
import {criarEnvio} from './enviarEvidencia';

const server = localServer();
const ALUNA = '473456-1';
/**
 * The sender recognises a file by object identity. Passing this same object again is a retry; a
 * spread copy counts as a newly chosen file.
 */
const arquivo = {
  uri: 'data:application/zip;base64,UEs=',
  file: 'fotos.zip',
  name: 'fotos.zip',
  extension: 'zip',
};

const DADOS = {nrContrato: 7, cdUsuario: ALUNA, dsTipoEvidencia: 'Imagem', dsComentario: undefined};

/**
 * Reads the records from the server itself, so a test doesn't have to believe the outcome that the
 * sender reports.
 */
const gravadas = () => server.control.get<EvidenciaEstagio[]>(ALUNA, 'evidencias');
let enviar: ReturnType<typeof criarEnvio>;
// A new sender for each test, because it remembers the last uploaded file and would skip the
// upload in the next test.
beforeEach(async () => {
  await signIn(ALUNA);
  enviar = criarEnvio();
});

// Each row breaks one step of the chain: storing the file, asking for its address, saving the
// record. The outcome names the step that failed, and in no row may a record be left behind.
test.each<[string, string, Fault, string]>([
  ['refused', 'postArquivoGeral', {status: 500}, 'naoGuardada'],
  ['accepted without a name', 'postArquivoGeral', {status: 200, body: {}}, 'naoGuardada'],
  ['stored, but its address is an error text', 'getConteudoUrl', {status: 200, body: 'erro'}, 'semLink'],
  ['stored, but its address is refused', 'getConteudoUrl', {status: 404, body: 'http://x'}, 'semLink'],
  ['stored, but the record is refused', 'postEvidencia', {status: 400}, 'naoGravada'],
  ['stored, but the record never arrives', 'postEvidencia', {end: 'cut'}, 'naoGravada'],
])('a file that is %s', async (_, endpoint, fault, esperado) => {
  await server.control.fault(endpoint, fault);
  expect(await enviar(arquivo, DADOS)).toBe(esperado);
  expect(await gravadas()).toEqual([]);

  // Another file, although it has the same name.
  expect(await enviar({...arquivo}, DADOS)).toBe('enviada');
  // One upload from the failed attempt and one for the copy. A comparison by name instead of
  // identity would reuse the first file in the rows where it had been stored.
  expect(await server.control.received('postArquivoGeral')).toHaveLength(2);
});

// The answer has no extension, so it is taken from the name: "a1b2.zip" gives the hash "a1b2" and
// the extension "zip". The record is saved but its receipt is lost, so success has to be found by
// looking through the list.
test('a file whose ending the answer leaves out, and whose receipt gets lost, is saved once', async () => {
  await server.control.fault('postArquivoGeral', {status: 200, body: {file: {name: 'a1b2.zip'}}});
  await server.control.fault('postEvidencia', {end: 'lost'});
  expect(await enviar(arquivo, DADOS)).toBe('enviada');
  expect(await gravadas()).toMatchObject([{dsLink: expect.stringMatching(/^http.*\/a1b2\.zip$/)}]);
});

test.each([
  [' youtu.be/abc ', 'https://youtu.be/abc'],
  ['//youtu.be/abc', 'https://youtu.be/abc'],
  ['example.com:8080/abc', 'https://example.com:8080/abc'],
  ['HTTP://youtu.be/abc', 'HTTP://youtu.be/abc'],
])('the link "%s" goes out as one that opens', async (digitado, dsLink) => {
  expect(await enviar(digitado, DADOS)).toBe('enviada');
  expect(await gravadas()).toMatchObject([{dsLink}]);
});

test('an empty link is none', async () => expect(await enviar(' ', DADOS)).toBe('semLink'));

// Equal records are told apart by their number alone. The refused send finds one before and one
// after, so nothing was added; the send with the lost receipt goes from one to two, which proves
// the arrival.
test('an equal record from last week is no proof that the new one has arrived', async () => {
  const VIDEO = 'https://youtu.be/abc';
  expect(await enviar(VIDEO, DADOS)).toBe('enviada');
  await server.control.fault('postEvidencia', {status: 500});
  expect(await enviar(VIDEO, DADOS)).toBe('naoGravada');
  expect(await gravadas()).toHaveLength(1);
  await server.control.fault('postEvidencia', {end: 'lost'});
  expect(await enviar(VIDEO, DADOS)).toBe('enviada');
  expect(await gravadas()).toHaveLength(2);
});

test('an old equal record doesn’t pass for the new one if the list from before sending can’t be read', async () => {
  const dsLink = 'https://youtu.be/abc';
  // The record is seven days old, so isAntiga drops it from the search. Without that, the
  // unreadable list from before sending would let it count as the new one.
  await server.control.set(ALUNA, 'evidencias', [{...DADOS, dsLink, dhInsert: Date.now() - 7 * 86_400_000}]);
  await server.control.fault('getEvidencias', {end: 'cut'});
  await server.control.fault('postEvidencia', {end: 'cut'});
  expect(await enviar(dsLink, DADOS)).toBe('naoGravada');
});

// The second call passes the same file object, so neither the file nor its record is sent again:
// the first record is found in the list, which can be read by then, and the outcome becomes
// "enviada".
test('while nobody tells whether a record has arrived, it is not sent again', async () => {
  await server.control.fault('postEvidencia', {end: 'lost'});
  // The list fails once before sending and twice after it.
  await server.control.fault('getEvidencias', {status: 500, times: 3});
  const tentativa = enviar(arquivo, DADOS);
  // The first attempt stays open until its dialog is answered, so it must not be awaited before
  // the button is pressed.
  await waitFor(() => expect(dialogQueue.current()).toBeDefined());
  dialogQueue.current()!.buttons[0].onPress!();
  dialogQueue.remove(dialogQueue.current()!);
  expect([await tentativa, await enviar(arquivo, DADOS)]).toEqual(['incerta', 'enviada']);
  expect(await gravadas()).toHaveLength(1);
  expect(await server.control.received('postArquivoGeral')).toHaveLength(1);
});

// The sender captures the session before the upload and checks it afterwards. The held upload lets
// the change of student fall exactly between the two.
test('a file that is still on its way when another student signs in leaves no record under his login', async () => {
  await server.control.fault('postArquivoGeral', {hold: true});
  const envio = enviar(arquivo, DADOS);
  // The upload must have reached the server before the session ends; otherwise the test wouldn't
  // cover a file that is under way.
  await waitFor(async () => expect(await server.control.received('postArquivoGeral')).toHaveLength(1));
  session.raise();
  await signIn();
  await server.control.release();
  await envio;
  expect(await server.control.received('postEvidencia')).toEqual([]);
});
