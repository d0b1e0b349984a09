import {type AudioPlayer, createAudioPlayer} from 'expo-audio';
import {useEffect, useRef, useState} from 'react';

const POLL_MS = 500;

/**
 * Owns one sound, from its first byte to its release. Signed anew, its address waits for the next press: loading it at
 * once would cost mobile data for nothing.
 */
export function useSharedAudioPlayerComponentState(url: string | undefined) {
  const sound = useRef<AudioPlayer>(null);
  const [total, setTotal] = useState(0);
  const [elapsed, setElapsed] = useState(0);
  const [isPlaying, setIsPlaying] = useState(false);
  /** The address that the player has; none after a failure. */
  const loadedUrl = useRef(url);

  useEffect(() => {
    if (!loadedUrl.current) return;
    const player = createAudioPlayer(loadedUrl.current);
    sound.current = player;
    const updates = player.addListener('playbackStatusUpdate', status => {
      if (status.isLoaded) setTotal(status.duration);
      // The reports that follow an error no longer name it.
      if (status.error) loadedUrl.current = undefined;
      if (!status.didJustFinish && !status.error) return;
      setIsPlaying(false);
      setElapsed(0);
      // At its end a player still means to play, and would start over.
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
      // What has stopped halfway goes on from there.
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
