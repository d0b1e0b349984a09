import type {Ref} from 'react';

export interface VideoRef {
  /** In seconds. */
  seek: (seconds: number) => void;
}

export interface VideoProps {
  ref?: Ref<VideoRef>;
  uri: string;
  /** Shown in the phone's media notification. */
  title: string;
  /** A new number loads the same address again, for instance after an error. */
  load: number;
  paused: boolean;
  /** 1 is the normal speed. */
  rate: number;
  /** Both values are in seconds. A live stream has the duration `Infinity`. */
  onLoad: (video: {duration: number; currentTime: number}) => void;
  onProgress: (currentTime: number) => void;
  /** For changes from outside the app, such as a phone call, a headset or the media notification. */
  onPausedChange: (paused: boolean) => void;
  onEnd: () => void;
  onError: () => void;
}
