/*
 * Checks which screen the contract rule opens for each state of the contract on the local server.
 * Only a signed contract, or one sent and not yet run out, leads to the waiting screen; in any
 * other case, failures included, the given default screen comes back.
 */
import {mainApi} from '@/api/main/MainApi';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {buscarTelaAssinaturaContrato} from './buscarTelaAssinaturaContrato';

const server = localServer();
const ALUNO = '573456-1';
/**
 * `daqui(1)` is 86,400,000 ms ahead, `daqui(-1)` as far back, so the cases don't depend on the day
 * of the run.
 */
const daqui = (dias: number) => new Date(Date.now() + dias * 24 * 3600_000).toISOString();

test.each([
  ['signed', {status: 'Assinado'}, true],
  ['sent, with a day left', {status: 'Aguardando', dtExpiracao: daqui(1)}, true],
  ['sent, and run out', {status: 'Aguardando', dtExpiracao: daqui(-1)}, false],
  ['sent, without a date', {status: 'Aguardando', dtExpiracao: null}, false],
  ['sent, with a date that is none', {status: 'Aguardando', dtExpiracao: {}}, false],
  ['never sent', {status: 'Pendente', dtExpiracao: daqui(1)}, false],
])('a contract %s', async (_, contrato, flEspera) => {
  await server.control.set(ALUNO, 'contrato', contrato);
  await signIn(ALUNO);
  expect(await buscarTelaAssinaturaContrato(mainApi(), 'AtualizarDadosScreen')).toBe(
    flEspera ? 'DocumentosAssinaturaAguardandoScreen' : 'AtualizarDadosScreen',
  );
});

test.each(['getStatusDocumentacaoAssinatura', 'getDataExpiracaoAssinaturaContrato'])(
  'a failed %s opens the form',
  async endpoint => {
    // This contract would lead to the waiting screen, so the form can only come from the failed
    // call.
    await server.control.set(ALUNO, 'contrato', {status: 'Aguardando', dtExpiracao: daqui(1)});
    await server.control.fault(endpoint, {status: 500});
    await signIn(ALUNO);
    expect(await buscarTelaAssinaturaContrato(mainApi(), 'AtualizarDadosScreen')).toBe(
      'AtualizarDadosScreen',
    );
  },
);
