/*
 * Tests the controls over the video with fake timers: when they fade, when they stay, and which
 * calls the buttons and the slider make. `show` renders them in a small parent that holds the
 * player's state and returns a list of calls, in the order in which they were made. Tests change
 * the state from outside through `video`, as a phone call or the end of loading would.
 */
import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {AccessibilityInfo} from 'react-native';

import {AppProviders} from '@/AppProviders';
import {PLAYER_STATES, type PlayerState} from '../state/EstadoDaAula';
import {MediaControls} from './MediaControls';

const {PLAYING, PAUSED} = PLAYER_STATES;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * User events wait between their steps, so they have to advance the fake clock themselves or a
 * press would never end.
 */
const user = () => userEvent.setup({advanceTimers: jest.advanceTimersByTime});
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const slider = () => screen.getByLabelText('Posição do vídeo');
const isShown = () => screen.queryByLabelText('Posição do vídeo') !== null;
const tapVideo = () => user().press(screen.getByTestId('controles-do-video'));

/**
 * Filled anew on each render of `View`, so it is usable only after `show`.
 */
let video: {setState: (state: PlayerState) => void; setIsLoading: (isLoading: boolean) => void};

async function show(playerState: PlayerState, isLoadingAtFirst = false) {
  const calls: string[] = [];
  function View() {
    const [state, setState] = useState(playerState);
    const [isLoading, setIsLoading] = useState(isLoadingAtFirst);
    // Hands the setters out, so that a test can change the state without a press.
    video = {setState, setIsLoading};
    return (
      <MediaControls
        duration={120}
        progress={65}
        playerState={state}
        isLoading={isLoading}
        mainColor="red"
        isFullScreen={false}
        onPaused={next => {
          // The new state is also fed back, because the controls change their icon and timers only
          // when `playerState` changes.
          calls.push(next === PLAYING ? 'play' : 'pause');
          setState(next);
        }}
        onSeek={seconds => calls.push(`seek ${seconds}`)}
      />
    );
  }
  await render(<View />, {wrapper: AppProviders});
  return calls;
}

test('the controls go after five seconds, and come and go with a tap', async () => {
  await show(PLAYING);
  // The delay takes 5000 ms and the fade 300 ms. At 5200 the controls are still fading and
  // mounted, at 5300 they are gone.
  await pass(5200);
  expect(isShown()).toBe(true);
  await pass(100);
  expect(isShown()).toBe(false);

  await tapVideo();
  expect(isShown()).toBe(true);
  // This tap comes while the controls are still appearing and turns the fade round, so 300 ms are
  // enough to hide them.
  await tapVideo();
  await pass(300);
  expect(isShown()).toBe(false);
});

test('a paused video keeps its controls until it goes on', async () => {
  const calls = await show(PLAYING);
  await pass(4000);
  await user().press(screen.getByRole('button', {name: 'Pausar'}));
  await pass(60_000);
  expect(isShown()).toBe(true);

  await user().press(screen.getByRole('button', {name: 'Reproduzir'}));
  await pass(5300);
  expect(isShown()).toBe(false);
  expect(calls).toEqual(['pause', 'play']);
});

test('a pause while the controls appear lets them go again', async () => {
  await show(PLAYING);
  await pass(5300);
  await tapVideo();
  // Pressed during the fade-in, unlike in the test before. The pause then starts the 5000 ms again
  // instead of keeping the controls.
  await user().press(screen.getByRole('button', {name: 'Pausar'}));
  await pass(5300);
  expect(isShown()).toBe(false);
});

test('while the video loads, its controls stay and show it', async () => {
  await show(PLAYING, true);
  // A tap would hide the controls of a playing video, but is ignored during loading.
  await tapVideo();
  await pass(60_000);
  expect(isShown()).toBe(true);
  await act(() => video.setIsLoading(false));
  await pass(5300);
  expect(isShown()).toBe(false);
});

test('a video that a call has stopped goes on with one tap', async () => {
  const calls = await show(PLAYING);
  await pass(5300);
  // The pause comes from outside, after the controls have gone. They have to return by themselves
  // and stay, so that the button can be pressed at once.
  await act(() => video.setState(PAUSED));
  await pass(60_000);
  await user().press(screen.getByRole('button', {name: 'Reproduzir'}));
  expect(calls).toEqual(['play']);
});

test('the slider holds the video while it is drawn, and plays it from where it is let go', async () => {
  const calls = await show(PLAYING);
  await fireEvent(slider(), 'slidingStart', 65);
  await fireEvent(slider(), 'valueChange', 70);
  await fireEvent(slider(), 'valueChange', 80);
  await fireEvent(slider(), 'slidingComplete', 80);
  // Two changes of value give a single pause, and playing comes before the seek.
  expect(calls).toEqual(['pause', 'play', 'seek 80']);
});

test('a tap on the slider, which reports nothing in between, leaves a playing video playing', async () => {
  const calls = await show(PLAYING);
  await fireEvent(slider(), 'slidingComplete', 20);
  // The last call is the seek, so this is the one before it. Whether a pause came earlier is left
  // open.
  expect(calls.at(-2)).toBe('play');
});

test('a paused video plays from where the slider is let go', async () => {
  const calls = await show(PAUSED);
  await fireEvent(slider(), 'slidingStart', 65);
  await fireEvent(slider(), 'valueChange', 20);
  await fireEvent(slider(), 'slidingComplete', 20);
  // There is no "pause" in the list, because the video was already paused when the drag began.
  expect(calls).toEqual(['play', 'seek 20']);
});

test('under a screen reader the controls stay, and a step on the slider moves the video', async () => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  const calls = await show(PLAYING);
  await pass(60_000);
  expect(isShown()).toBe(true);
  // A change without a start or an end of sliding is a step by the screen reader, and counts as
  // letting go at 71.
  await fireEvent(slider(), 'valueChange', 71);
  expect(calls).toEqual(['play', 'seek 71']);
});
