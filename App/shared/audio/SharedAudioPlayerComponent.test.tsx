/*
 * Tests the audio bar against a fake `expo-audio`, whose sounds record commands in `calls` and
 * pass on status reports through `tell`. A test renders the bar, presses its button or moves its
 * slider, and compares the text on the screen or the recorded commands. The timers are fake, so
 * the position is polled only when a test moves the clock. `mockSounds` lists the created sounds
 * in order and is emptied before each test.
 */
import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';

import {AppProviders} from '@/AppProviders';
import {formatPlayTime} from './formatPlayTime';
import {SharedAudioPlayerComponent} from './SharedAudioPlayerComponent';

/**
 * The `mock` prefix is needed: Jest lifts `jest.mock` above the imports and refuses a factory that
 * uses outer variables with other names.
 */
const mockSounds: ReturnType<typeof mockSound>[] = [];
function mockSound(url: string) {
  // Does nothing until the player adds its listener, and again after that is removed.
  let tell: (status: object) => void = () => undefined;
  return {
    url,
    time: 0,
    polls: 0,
    // Counts the reads, so that a test can tell whether the bar still polls after it is gone.
    get currentTime() {
      this.polls++;
      return this.time;
    },
    calls: [] as string[],
    addListener(_: string, listener: typeof tell) {
      tell = listener;
      return {remove: () => (tell = () => undefined)};
    },
    // The default length of 3725 seconds is 62 * 60 + 5, shown as "62:05". Fields in `status`
    // override the defaults, as a failed load does with `isLoaded`.
    tell: (status: object) => act(() => tell({isLoaded: true, duration: 3725, ...status})),
    play() {
      this.calls.push('play');
    },
    pause() {
      this.calls.push('pause');
    },
    replace(address: string) {
      this.calls.push(`replace ${address}`);
    },
    release() {
      this.calls.push('release');
    },
    async seekTo(seconds: number) {
      this.time = seconds;
      this.calls.push(`seek ${seconds}`);
    },
  };
}
jest.mock('expo-audio', () => ({
  createAudioPlayer: (url: string) => {
    const sound = mockSound(url);
    mockSounds.push(sound);
    return sound;
  },
}));

const bar = (url: string) => <SharedAudioPlayerComponent dadosAudio={{url}} />;
const show = (url: string) => render(bar(url), {wrapper: AppProviders});

beforeEach(() => {
  mockSounds.length = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
async function pressButton(name: string) {
  // The simulated press waits between its events, and under fake timers it would hang unless it
  // moves the clock itself.
  await userEvent.setup({advanceTimers: jest.advanceTimersByTime}).press(screen.getByRole('button', {name}));
  await pass(0);
}

test('plays, follows the sound and stands at the start again after its end', async () => {
  await show('a.mp3');
  const [sound] = mockSounds;
  await sound.tell({});
  expect(screen.getByText('0:00 / 62:05')).toBeOnTheScreen();

  await pressButton('Reproduzir');
  // The next poll, 500 ms later, reads this value, and the fraction is cut off: 1:05.
  sound.time = 65.7;
  await pass(500);
  expect(screen.getByText('1:05 / 62:05')).toBeOnTheScreen();

  await sound.tell({didJustFinish: true});
  expect(screen.getByText('0:00 / 62:05')).toBeOnTheScreen();
  expect(screen.getByRole('button', {name: 'Reproduzir'})).toBeOnTheScreen();
});

test('a sound that failed is loaded again by the next press', async () => {
  await show('a.mp3');
  const [sound] = mockSounds;
  await pressButton('Reproduzir');
  await sound.tell({isLoaded: false, error: 'Source error'});
  // This later report has no error any more, so the bar must have remembered the first one to load
  // the sound again.
  await sound.tell({isLoaded: false, error: null});
  sound.calls.length = 0;
  await pressButton('Reproduzir');
  expect(sound.calls).toEqual(['replace a.mp3', 'play']);
});

// A drag passes 60 and must seek only on release at 90. The screen reader sends one change without
// a start or an end, and that must seek at once.
test.each([
  ['a finger', {slidingStart: 0, valueChange: 60, slidingComplete: 90}],
  ['one step of a screen reader', {valueChange: 90}],
])('a position chosen by %s while paused starts nothing', async (_, events) => {
  await show('a.mp3');
  const [sound] = mockSounds;
  await sound.tell({});
  for (const [name, seconds] of Object.entries(events))
    await fireEvent(screen.getByLabelText('Posição do áudio'), name, seconds);
  expect(screen.getByText('1:30 / 62:05')).toBeOnTheScreen();
  expect(sound.calls).toEqual(['seek 90']);
});

test('keeps the sound for a new record of the same address and releases it with the bar', async () => {
  const {rerender, unmount} = await show('a.mp3');
  await pressButton('Reproduzir');
  // The record is a new object, but the key is made from the address, so the player stays.
  await rerender(bar('a.mp3'));
  expect(mockSounds).toHaveLength(1);
  expect(mockSounds[0].calls).toEqual(['play']);

  await rerender(bar('b.mp3'));
  expect(mockSounds[0].calls.at(-1)).toBe('release');
  expect(mockSounds[1].url).toBe('b.mp3');
  expect(screen.getByRole('button', {name: 'Reproduzir'})).toBeOnTheScreen();

  await pressButton('Reproduzir');
  await unmount();
  // The press took less than one poll interval, so a read could only come from a timer that
  // outlived the bar.
  jest.advanceTimersByTime(5000);
  expect(mockSounds[1].calls.at(-1)).toBe('release');
  expect(mockSounds[1].polls).toBe(0);
});

test('an address that was signed anew waits for the next press, and for the end of what has begun', async () => {
  const {rerender} = await show('a.mp3?assinatura=1');
  const [sound] = mockSounds;
  await rerender(bar('a.mp3?assinatura=2'));
  expect(sound.calls).toEqual([]);
  await pressButton('Reproduzir');
  // `splice(0)` returns the commands and empties the record, so each step is compared by itself.
  expect(sound.calls.splice(0)).toEqual(['replace a.mp3?assinatura=2', 'play']);

  await rerender(bar('a.mp3?assinatura=3'));
  // With a position other than 0, pausing and playing must go on with the old address. The end
  // sets the position back to 0, and the next press then loads the third one.
  sound.time = 20;
  await pass(500);
  await pressButton('Pausar');
  await pressButton('Reproduzir');
  expect(sound.calls.splice(0)).toEqual(['pause', 'play']);
  await sound.tell({didJustFinish: true});
  sound.calls.length = 0;
  await pressButton('Reproduzir');
  expect(sound.calls).toEqual(['replace a.mp3?assinatura=3', 'play']);
  expect(mockSounds).toHaveLength(1);
});

test.each([
  [0, '0:00'],
  [65.7, '1:05'],
  [3725, '62:05'],
])('%s seconds are written %s', (seconds, text) => {
  expect(formatPlayTime(seconds)).toBe(text);
});
