import {useEventListener} from 'expo';
import {useVideoPlayer, type VideoPlayer, VideoView} from 'expo-video';
import {useEffect, useImperativeHandle, useRef} from 'react';
import {StyleSheet} from 'react-native';

import type {VideoProps} from './videoTypes';

const PROGRESS_SECONDS = 0.25;

function prepare(player: VideoPlayer) {
  player.timeUpdateEventInterval = PROGRESS_SECONDS;
  player.staysActiveInBackground = true;
  player.showNowPlayingNotification = true;
  player.preservesPitch = true;
}

/** Browsers encode addresses by themselves, Android's player doesn't. */
const encoded = (address: string) => address.replace(/[^\x21-\x7e]+/g, encodeURIComponent);

const seek = (player: VideoPlayer, seconds: number) => void (player.currentTime = seconds);
const setRate = (player: VideoPlayer, rate: number) => void (player.playbackRate = rate);

export function Video(props: VideoProps) {
  // A new `load` number creates a new player, because one that has failed can't continue.
  return <Player key={props.load} {...props} />;
}

function Player({
  ref,
  uri,
  title,
  paused,
  rate,
  onLoad,
  onProgress,
  onPausedChange,
  onEnd,
  onError,
}: VideoProps) {
  const player = useVideoPlayer({uri: encoded(uri), metadata: {title}}, prepare);
  const isLoaded = useRef(false);
  useImperativeHandle(ref, () => ({seek: seconds => seek(player, seconds)}), [player]);
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [paused, player, uri]);
  useEffect(() => setRate(player, rate), [player, rate, uri]);

  const wentAstray = useRef(false);
  // Also sent while the video is paused or the app is in the background, so changes from outside are noticed.
  useEventListener(player, 'timeUpdate', () => {
    if (!isLoaded.current) return;
    // The time in the event may be from before the student's last jump and would undo that jump.
    onProgress(player.currentTime);
    // A video also stands still while it loads and at its end, which doesn't count.
    const isAstray = player.status === 'readyToPlay' && player.playing === paused;
    // The player needs a moment to obey, so only two differences in a row come from outside the app.
    if (isAstray && wentAstray.current) onPausedChange(!paused);
    wentAstray.current = isAstray && !wentAstray.current;
  });
  useEventListener(player, 'playToEnd', onEnd);
  useEventListener(player, 'statusChange', ({status}) => {
    if (status === 'error') onError();
    // The status becomes "readyToPlay" again after each jump.
    if (status !== 'readyToPlay' || isLoaded.current) return;
    isLoaded.current = true;
    onLoad({duration: player.isLive ? Infinity : player.duration, currentTime: player.currentTime});
  });

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="fill"
      // Android's default kind of surface doesn't shrink together with the mini-player.
      surfaceType="textureView"
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
