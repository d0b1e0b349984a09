/*
 * Checks which answers with status 200 the client takes as rows and which it turns into failures.
 */
import {localServer} from '@/testing/localServer';
import {candidatoCentralApi} from './CandidatoCentralApi';

const server = localServer();

// A count of 0 is a good answer; a body with neither count nor first row isn't.
test.each([
  ['no rows', {numRows: 0}, true],
  ['rows without their count', {0: {}}, true],
  ['a message in the place of the rows', {message: 'Em manutenção'}, false],
  ['nothing', '', false],
])('%s', async (_, body, ok) => {
  await server.control.fault('getDadosMensalidade', {status: 200, body});
  expect(await candidatoCentralApi().getDadosMensalidade(880201, 'VEST2026')).toMatchObject({ok});
});
