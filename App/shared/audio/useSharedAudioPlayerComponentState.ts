import {type AudioPlayer, createAudioPlayer} from 'expo-audio';
import {useEffect, useRef, useState} from 'react';

const POLL_MS = 500;

export function useSharedAudioPlayerComponentState(url: string | undefined) {
  const sound = useRef<AudioPlayer>(null);
  const [total, setTotal] = useState(0);
  const [elapsed, setElapsed] = useState(0);
  const [isPlaying, setIsPlaying] = useState(false);
  /** Undefined after an error, so that the next press on "play" loads the sound again. */
  const loadedUrl = useRef(url);

  useEffect(() => {
    if (!loadedUrl.current) return;
    const player = createAudioPlayer(loadedUrl.current);
    sound.current = player;
    const updates = player.addListener('playbackStatusUpdate', status => {
      if (status.isLoaded) setTotal(status.duration);
      // Here, because the player's later reports no longer contain the error.
      if (status.error) loadedUrl.current = undefined;
      if (!status.didJustFinish && !status.error) return;
      setIsPlaying(false);
      setElapsed(0);
      // Without the pause the sound would start over after the jump to its beginning.
      player.pause();
      void player.seekTo(0);
    });
    return () => {
      updates.remove();
      player.pause();
      player.release();
      sound.current = null;
    };
  }, []);

  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => setElapsed(sound.current?.currentTime ?? 0), POLL_MS);
    return () => clearInterval(timer);
  }, [isPlaying]);

  return {
    state: {total, elapsed, isPlaying},
    play: () => {
      if (!sound.current) return;
      // A sound paused halfway keeps its old address, because loading it again would restart it.
      if (!loadedUrl.current || (loadedUrl.current !== url && !elapsed)) {
        sound.current.replace(url ?? null);
        loadedUrl.current = url;
      }
      sound.current.play();
      setIsPlaying(true);
    },
    pause: () => {
      sound.current?.pause();
      setIsPlaying(false);
    },
    seekTo: (seconds: number) => {
      void sound.current?.seekTo(seconds);
      setElapsed(seconds);
    },
  };
}
