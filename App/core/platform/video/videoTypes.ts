import type {Ref} from 'react';

export interface VideoRef {
  /** In seconds. */
  seek: (seconds: number) => void;
}

export interface VideoProps {
  ref?: Ref<VideoRef>;
  uri: string;
  /** Names it where the phone shows what can be heard from the background. */
  title: string;
  /** Another number loads the address afresh, as after an error. */
  load: number;
  paused: boolean;
  /** 1 is the normal speed. */
  rate: number;
  /** All in seconds. A stream without an end has the duration `Infinity`. */
  onLoad: (video: {duration: number; currentTime: number}) => void;
  onProgress: (currentTime: number) => void;
  /** It has stopped or gone on by itself: a call, a headset, the phone's notification, another video. */
  onPausedChange: (paused: boolean) => void;
  onEnd: () => void;
  onError: () => void;
}
