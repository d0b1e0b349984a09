/*
 * Checks the device description against its exact text, spaces and line breaks included, so a
 * change to a label or to the order of lines shows up here.
 */
import type {InformacoesDispositivo} from '@/core/device/DeviceInfoService';
import {descreverDispositivo} from './descreverDispositivo';

/**
 * Leaves out the optional details, such as the name, the install time and the battery, so that
 * each test adds what it needs.
 */
const telefone: InformacoesDispositivo = {
  uniqueId: 'a1b2',
  brand: 'Marca',
  model: 'Modelo 5',
  deviceId: 'x',
  systemName: 'Android',
  systemVersion: '14',
  bundleId: 'example.norvel',
  applicationName: 'Norvel',
  buildNumber: '12',
  version: '1.2.0',
  readableVersion: '1.2.0.12',
  isTablet: false,
  isEmulator: true,
  hasNotch: false,
};

// 02:30 UTC on January 2 is 23:30 on January 1 at UTC-3, so the day changes too. 0.57 * 100 gives
// 56.99999999999999, which has to be rounded to 57%.
test('the phone is described line by line, and what it doesn’t tell is empty', () =>
  expect(
    descreverDispositivo({
      ...telefone,
      deviceName: 'Celular da Ana & "Bia" <3',
      firstInstallTime: Date.parse('2026-01-02T02:30:00Z'),
      totalMemory: '8000',
      batteryLevel: 0.57 * 100,
    }),
  ).toBe(`
      UniqueID: a1b2<br />
      Marca: Marca<br />
      Modelo: Modelo 5<br />
      Nome do S.O.: Android<br />
      Versão do S.O: 14<br />
      ID do Bundle: example.norvel<br />
      Versão: 1.2.0<br />
      Nome do Dispositivo: Celular da Ana &amp; &quot;Bia&quot; &lt;3<br />
      UserAgent: <br />
      É um emulador?: true<br />
      É um tablet?: false<br />
      FontScale?: <br />
      Possui Notch?: false<br />
      Data primeira instalação?: 01/01/2026 23:30:00<br />
      Número do Telefone: <br />
      API Level: <br />
      Memória Total: 8000<br />
      Memória Máxima: <br />
      Capacidade Total de armazenamento: <br />
      Capacidade Disponível de armazenamento: <br />
      IP: <br />
      MAC Adress: <br />
      Bateria %: 57%<br />
    `));

// Without their own handling, a missing battery level would read “NaN%”.
test('a phone that tells neither its age nor its battery', () => {
  const linhas = descreverDispositivo(telefone);
  expect(linhas).toContain('Data primeira instalação?: <br />');
  expect(linhas).toContain('Bateria %: <br />');
});
