import type {Ref} from 'react';

export interface VideoRef {
  /** In seconds. */
  seek: (seconds: number) => void;
}

export interface VideoProps {
  ref?: Ref<VideoRef>;
  uri: string;
  /** The name that the phone shows in its media notification while the video continues in the background. */
  title: string;
  /** Change this number to load the same address again, for instance after an error. */
  load: number;
  paused: boolean;
  /** 1 is the normal speed. */
  rate: number;
  /** Both values are in seconds. A live stream has the duration `Infinity`. */
  onLoad: (video: {duration: number; currentTime: number}) => void;
  onProgress: (currentTime: number) => void;
  /**
   * Called when the video was paused or resumed from outside the app: by a phone call, a headset, the media
   * notification or another video.
   */
  onPausedChange: (paused: boolean) => void;
  onEnd: () => void;
  onError: () => void;
}
