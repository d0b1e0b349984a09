import {Linking} from 'react-native';

import {links} from './links';

test('two quick taps on a link open it once, a later one opens it again', async () => {
  jest.useFakeTimers();
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const tap = () => links.open('https://norvel.example/instagram');
  expect(await Promise.all([tap(), tap()])).toEqual([true, true]);
  await tap();
  expect(openURL).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1000);
  await tap();
  expect(openURL).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
