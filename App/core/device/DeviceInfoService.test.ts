/*
 * Checks that the device record still arrives when one query is rejected and another hangs, while
 * the others are answered as usual.
 */
import {device} from '../platform/phone/device';
import {norvelPort} from '../platform/norvelPort';
import {DeviceInfoService} from './DeviceInfoService';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the record is answered although one query fails and another never answers', async () => {
  norvelPort.values.device = {isTablet: true, batteryLevel: 0.5, isLandscape: false};
  // Taken before the spy is in place, or the fake would call itself.
  const query = device.query;
  jest.spyOn(device, 'query').mockImplementation(name => {
    if (name === 'ipAddress') return Promise.reject(new Error('no network'));
    if (name === 'installReferrer') return new Promise(() => {});
    return query(name);
  });

  const service = DeviceInfoService.create();
  const answer = service.recuperarInformacoesDoDispositivo();
  // One query hangs, so a single time limit has to run out.
  await jest.advanceTimersByTimeAsync(2000);
  const record = await answer;

  expect(service.isTablet).toBe(true);
  // The fraction 0.5 becomes 50 per cent, and false becomes a text.
  expect(record).toMatchObject({isTablet: true, batteryLevel: 50, isLandscape: 'false', apiLevel: '34'});
  expect(record.ipAdress).toBeUndefined();
  expect(record.installReferrer).toBeUndefined();
});
