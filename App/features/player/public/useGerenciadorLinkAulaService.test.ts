/*
 * Checks which addresses the link service returns for live and recorded classes, with a local
 * server standing behind the real API client. Each case signs in, sets the answer of one endpoint
 * and then asks for the links of class 7.
 */
import {renderHook} from '@testing-library/react-native';

import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {useGerenciadorLinkAulaService} from './useGerenciadorLinkAulaService';

const server = localServer();
const definir = async (cdStatus: number, aula: number) => {
  const {result} = await renderHook(useGerenciadorLinkAulaService);
  return result.current.definirTemplateAulasSobDemanda(cdStatus, aula);
};
const AO_VIVO = 3;
const GRAVADA = 5;
const VIDEO = 'https://www.youtube.com/watch?v=a-b_cD12345';

// Covers the forms of the third link: a bare id and a short address become the full watch address,
// other addresses stay as they are, and an empty or null one falls back to the first link.
test.each([
  ['a-b_cD12345', VIDEO],
  ['https://youtu.be/a-b_cD12345?si=x', VIDEO],
  ['https://www.youtube.com/live/x', 'https://www.youtube.com/live/x'],
  ['https://outra.example/aula', 'https://outra.example/aula'],
  ['', 'https://um'],
  [null, 'https://um'],
])('a live class whose third link is %p is watched at %p', async (linkVideoLive3, dsLinkAtivo) => {
  await signIn();
  const body = [{linkVideoLive1: 'https://um', linkVideoLive2: 'https://dois', linkVideoLive3}];
  await server.control.fault('getTransmissao', {status: 200, body});
  expect(await definir(AO_VIVO, 7)).toEqual({
    dsLink: 'https://um',
    dsLinkBackup: 'https://dois',
    dsLinkAtivo,
  });
});

// Live classes without a row give undefined, just as a refusal does, while recorded ones give an
// object without addresses.
test.each([
  ['live, refused', AO_VIVO, 'getTransmissao', {status: 500}, undefined],
  ['live, without links', AO_VIVO, 'getTransmissao', {status: 200, body: []}, undefined],
  ['recorded, refused', GRAVADA, 'getTemplateLinksAulasSobDemanda', {status: 500}, undefined],
  ['recorded, without links', GRAVADA, 'getTemplateLinksAulasSobDemanda', {status: 200, body: []}, {}],
  [
    'recorded',
    GRAVADA,
    'getTemplateLinksAulasSobDemanda',
    {status: 200, body: [{dsLink: 'https://a', dsLinkBackup: 'https://b'}]},
    {dsLink: 'https://a', dsLinkBackup: 'https://b', dsLinkAtivo: 'https://a'},
  ],
])('links of a class that is %s', async (_, cdStatus, endpoint, fault, esperado) => {
  await signIn();
  await server.control.fault(endpoint, fault);
  // `toEqual` ignores keys that are undefined, so `{}` matches a result whose three links are all
  // undefined.
  expect(await definir(cdStatus, 7)).toEqual(esperado);
});
