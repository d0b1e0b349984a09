import {Linking} from 'react-native';

import type {links as Links} from './links';

const {links} = jest.requireActual<{links: typeof Links}>('./links');

// `openOnce` forgets an address by a timer, which the first test must be able to run out at will.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('two quick taps on a link open it once, a later one opens it again', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const tap = () => links.open('https://norvel.example/instagram');
  // The second tap gets the promise of the first, so both hear true although only one opening took
  // place.
  expect(await Promise.all([tap(), tap()])).toEqual([true, true]);
  expect(openURL).toHaveBeenCalledTimes(1);
  jest.runAllTimers();
  await tap();
  expect(openURL).toHaveBeenCalledTimes(2);
});

// Only characters outside the visible ASCII range are encoded: "Á" becomes "%C3%81", while the "%"
// of "%20" is left alone and doesn't turn into "%2520".
test('blanks and accents go out as browsers write them, what is encoded already stays', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await links.open('https://norvel.example/ESTÁGIO - MANUAL.pdf?curso=Direito%20%26%20Letras#fim');
  expect(openURL).toHaveBeenLastCalledWith(
    'https://norvel.example/EST%C3%81GIO%20-%20MANUAL.pdf?curso=Direito%20%26%20Letras#fim',
  );
});

test('an address may lack its "https://"', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  // This phone accepts only "https:" addresses, so true proves that the address was completed
  // before the question.
  const canOpenURL = jest
    .spyOn(Linking, 'canOpenURL')
    .mockImplementation(async url => url.startsWith('https:'));
  expect(await links.canOpen('WWW.norvel.example')).toBe(true);
  await links.open(' www.norvel.example/a');
  expect(openURL).toHaveBeenLastCalledWith('https://www.norvel.example/a');
  canOpenURL.mockRestore();
});
