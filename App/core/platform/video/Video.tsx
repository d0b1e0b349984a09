import {useEventListener} from 'expo';
import {useVideoPlayer, type VideoPlayer, VideoView} from 'expo-video';
import {useEffect, useImperativeHandle, useRef} from 'react';
import {StyleSheet} from 'react-native';

import type {VideoProps} from './videoTypes';

const PROGRESS_SECONDS = 0.25;

function prepare(player: VideoPlayer) {
  player.timeUpdateEventInterval = PROGRESS_SECONDS;
  // A class goes on while the student looks something up in another app.
  player.staysActiveInBackground = true;
  player.showNowPlayingNotification = true;
  // Otherwise voices grow higher with the speed.
  player.preservesPitch = true;
}

/** Browsers do so by themselves. */
const encoded = (address: string) => address.replace(/[^\x21-\x7e]+/g, encodeURIComponent);

const seek = (player: VideoPlayer, seconds: number) => void (player.currentTime = seconds);
const setRate = (player: VideoPlayer, rate: number) => void (player.playbackRate = rate);

/** A video without controls, stretched over the view that holds it. Another address takes the place of the one before. */
export function Video(props: VideoProps) {
  // Another load is another player: one that has failed doesn't go on by itself.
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
  // Comes in the background and from a paused video too.
  useEventListener(player, 'timeUpdate', () => {
    if (!isLoaded.current) return;
    // Asked for now: a report from before a jump would undo it.
    onProgress(player.currentTime);
    // While it loads, and at its end, it doesn't play either. And what was ordered just now takes a moment.
    const isAstray = player.status === 'readyToPlay' && player.playing === paused;
    if (isAstray && wentAstray.current) onPausedChange(!paused);
    wentAstray.current = isAstray && !wentAstray.current;
  });
  useEventListener(player, 'playToEnd', onEnd);
  useEventListener(player, 'statusChange', ({status}) => {
    if (status === 'error') onError();
    // Comes again after each jump; the length is known from the first time on.
    if (status !== 'readyToPlay' || isLoaded.current) return;
    isLoaded.current = true;
    onLoad({duration: player.isLive ? Infinity : player.duration, currentTime: player.currentTime});
  });

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="fill"
      // The other kind of surface doesn't shrink with the mini-player.
      surfaceType="textureView"
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
