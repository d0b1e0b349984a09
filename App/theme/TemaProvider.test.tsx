/*
 * Tests how the stored choice, the phone's setting and a new choice together decide whether the
 * theme is dark. `Appearance` is mocked, so that a test can set the phone's scheme and change it
 * later, while the choice goes through the real `keyValue` store. Each start renders the hook
 * inside both providers, as the theme provider keeps the applied appearance in the global context.
 */
import {act, renderHook} from '@testing-library/react-native';
import {Appearance, type ColorSchemeName} from 'react-native';

import {keyValue} from '@/core/platform/storage/keyValue';
import {GlobalContextProvider} from '@/core/session/GlobalContextProvider';
import {TemaProvider} from './TemaProvider';
import {useTemaService} from './useTemaService';

let phone: ColorSchemeName | null;
let switchPhone: (colorScheme: ColorSchemeName) => Promise<void>;

beforeEach(() => {
  phone = 'light';
  jest.spyOn(Appearance, 'getColorScheme').mockImplementation(() => phone);
  // Catches the listener that the provider registers, so that `switchPhone` can call it as the
  // phone would. `act` lets the resulting render finish before the test looks at it.
  jest.spyOn(Appearance, 'addChangeListener').mockImplementation(listener => {
    switchPhone = colorScheme => act(() => listener({colorScheme}));
    return {remove: jest.fn()};
  });
});
afterEach(async () => {
  jest.restoreAllMocks();
  // The store outlives a single test, so the choice is reset for the next one.
  await keyValue.set('aparencia', '');
});

const startApp = () =>
  renderHook(useTemaService, {
    wrapper: ({children}) => (
      <GlobalContextProvider>
        <TemaProvider>{children}</TemaProvider>
      </GlobalContextProvider>
    ),
  });

// With nothing stored, the default is applied and written as "3". Only that choice follows the
// phone, and a phone without a setting counts as dark. An unknown number such as 7 shows light,
// ignores the phone and stays stored.
it.each([
  {stored: '', on: 'dark', isDarkMode: true, follows: true, storedThen: '3'},
  {stored: '', on: null, isDarkMode: true, follows: true, storedThen: '3'},
  {stored: '1', on: 'dark', isDarkMode: false, follows: false, storedThen: '1'},
  {stored: '2', on: 'light', isDarkMode: true, follows: false, storedThen: '2'},
  {stored: '3', on: 'light', isDarkMode: false, follows: true, storedThen: '3'},
  {stored: '7', on: 'dark', isDarkMode: false, follows: false, storedThen: '7'},
] as const)(
  'starts with "$stored" stored on a phone set to $on',
  async ({stored, on, isDarkMode, follows, storedThen}) => {
    await keyValue.set('aparencia', stored);
    phone = on;
    const {result} = await startApp();
    expect(result.current.colors.isDarkMode).toBe(isDarkMode);
    expect(await keyValue.get('aparencia')).toBe(storedThen);

    // Switches to the opposite of what is shown, so that a theme that follows the phone must
    // change.
    await switchPhone(isDarkMode ? 'light' : 'dark');
    expect(result.current.colors.isDarkMode).toBe(follows ? !isDarkMode : isDarkMode);
  },
);

it('follows the phone when the choice cannot be read, and leaves it stored', async () => {
  await keyValue.set('aparencia', '1');
  phone = 'dark';
  const read = jest.spyOn(keyValue, 'get').mockRejectedValue(new Error('disk'));
  const {result} = await startApp();
  expect(result.current.colors.isDarkMode).toBe(true);
  // The mock has to go first, or this read would fail too.
  read.mockRestore();
  expect(await keyValue.get('aparencia')).toBe('1');
});

it('applies a choice at once, before the stored one has been read too, and keeps it for the next start', async () => {
  await keyValue.set('aparencia', '1');
  let answer = (_stored: string) => {};
  // Keeps the read pending until the test calls `answer`.
  const read = jest.spyOn(keyValue, 'get').mockReturnValue(new Promise(resolve => (answer = resolve)));
  const {result, unmount} = await startApp();
  await act(() => result.current.definirTema(2));
  // The old choice arrives after the new one and must not replace it.
  await act(() => answer('1'));
  expect(result.current.colors.isDarkMode).toBe(true);
  read.mockRestore();
  await unmount();

  expect((await startApp()).result.current.colors.isDarkMode).toBe(true);
});
