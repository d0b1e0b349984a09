/*
 * Renders an HTML `video` element and keeps it in step with the props: effects apply `paused` and
 * `rate`, and the element's events report back. A changed `load` or `uri` replaces the element, so
 * both effects depend on them and run again for the new one.
 */
import {type SyntheticEvent, useEffect, useImperativeHandle, useRef} from 'react';

import {quietly} from '../../basics/quietly';
import type {VideoProps} from './videoTypes';

const style = {display: 'block', width: '100%', height: '100%', objectFit: 'fill'} as const;

export function Video({
  ref,
  uri,
  load,
  paused,
  rate,
  onLoad,
  onProgress,
  onPausedChange,
  onEnd,
  onError,
}: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  // The element is looked up at the moment of the call, so a seek reaches the current one and does
  // nothing if there is none.
  useImperativeHandle(ref, () => ({
    seek: seconds => {
      if (video.current) video.current.currentTime = seconds;
    },
  }));
  useEffect(() => {
    const {current} = video;
    if (!current) return;
    if (paused) current.pause();
    // `play` rejects if the video is paused again at once.
    else quietly(() => current.play());
  }, [paused, uri, load]);
  // A new element starts at normal speed, so the rate must be set again.
  useEffect(() => {
    if (video.current) video.current.playbackRate = rate;
  }, [rate, uri, load]);

  // Only a difference from the prop is reported, so a pause that the app itself asked for stays
  // silent.
  const tellPaused = ({currentTarget}: SyntheticEvent<HTMLVideoElement>) => {
    // A video that is being removed from the page also reports a pause.
    if (currentTarget.isConnected && currentTarget.paused !== paused) onPausedChange(currentTarget.paused);
  };

  return (
    <video
      key={`${load} ${uri}`}
      ref={video}
      src={uri}
      playsInline
      style={style}
      onLoadedMetadata={({currentTarget: {duration, currentTime}}) => onLoad({duration, currentTime})}
      onTimeUpdate={({currentTarget}) => onProgress(currentTarget.currentTime)}
      onPlay={tellPaused}
      onPause={tellPaused}
      onEnded={onEnd}
      onError={onError}
    />
  );
}
