import {type AudioPlayer, createAudioPlayer} from 'expo-audio';
import {useEffect, useRef, useState} from 'react';

const POLL_MS = 500;

/**
 * Loads one sound, plays it, and releases it when the component unmounts. The sound's address contains a signature,
 * which the server renews from time to time. A new address alone doesn't load the sound again. That happens only when
 * the student next plays the sound from its beginning.
 */
export function useSharedAudioPlayerComponentState(url: string | undefined) {
  const sound = useRef<AudioPlayer>(null);
  const [total, setTotal] = useState(0);
  const [elapsed, setElapsed] = useState(0);
  const [isPlaying, setIsPlaying] = useState(false);
  /**
   * The address from which the player has loaded the sound. Undefined after an error, so that the next press on
   * "play" loads the sound again.
   */
  const loadedUrl = useRef(url);

  useEffect(() => {
    if (!loadedUrl.current) return;
    const player = createAudioPlayer(loadedUrl.current);
    sound.current = player;
    const updates = player.addListener('playbackStatusUpdate', status => {
      if (status.isLoaded) setTotal(status.duration);
      // Clears `loadedUrl` after an error, so that the next press on "play" loads the sound again. This must happen
      // here, because the player's later reports no longer contain the error.
      if (status.error) loadedUrl.current = undefined;
      if (!status.didJustFinish && !status.error) return;
      setIsPlaying(false);
      setElapsed(0);
      // At the end of the sound the player is still in its playing state. Without the pause it would start over after
      // the jump to the beginning.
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
      // Loads the sound again after an error, or if its address has a new signature. A sound that was paused halfway
      // goes on with the old address, because loading it again would start it from the beginning.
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
