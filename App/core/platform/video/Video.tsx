import {useEventListener} from 'expo';
import {useVideoPlayer, type VideoPlayer, VideoView} from 'expo-video';
import {useEffect, useImperativeHandle} from 'react';
import {StyleSheet} from 'react-native';

import type {VideoProps} from './videoTypes';

const PROGRESS_SECONDS = 0.25;

function prepare(player: VideoPlayer) {
  player.timeUpdateEventInterval = PROGRESS_SECONDS;
  // A class goes on while the student looks something up in another app.
  player.staysActiveInBackground = true;
  player.showNowPlayingNotification = true;
}

const seek = (player: VideoPlayer, seconds: number) => void (player.currentTime = seconds);
const setRate = (player: VideoPlayer, rate: number) => void (player.playbackRate = rate);

/** A video without controls, stretched over the view that holds it. Another address takes the place of the one before. */
export function Video(props: VideoProps) {
  // Another load is another player: one that has failed doesn't go on by itself.
  return <Player key={props.load} {...props} />;
}

function Player({ref, uri, paused, rate, onLoad, onProgress, onEnd, onError}: VideoProps) {
  const player = useVideoPlayer(uri, prepare);
  useImperativeHandle(ref, () => ({seek: seconds => seek(player, seconds)}), [player]);
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [paused, player, uri]);
  useEffect(() => setRate(player, rate), [player, rate, uri]);

  useEventListener(player, 'sourceLoad', ({duration}) =>
    onLoad({duration: player.isLive ? Infinity : duration, currentTime: player.currentTime}),
  );
  useEventListener(player, 'timeUpdate', ({currentTime}) => onProgress(currentTime));
  useEventListener(player, 'playToEnd', onEnd);
  useEventListener(player, 'statusChange', ({status}) => {
    if (status === 'error') onError();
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
