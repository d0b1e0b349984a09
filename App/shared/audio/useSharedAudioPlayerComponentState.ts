import {type AudioPlayer, createAudioPlayer} from 'expo-audio';
import {useEffect, useRef, useState} from 'react';

const POLL_MS = 500;

/**
 * Loads one sound, plays it, and releases it when the component unmounts. If the server signs the sound's address
 * anew, the player uses the new address only after the next press on "play". Loading the sound at once would use
 * mobile data for nothing.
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
      // After an error, only the player's first report contains the error. So this report clears `loadedUrl`, and the
      // next press on "play" loads the sound again.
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
      // Loads the sound again after an error, or if the server has signed its address anew. A sound that was paused
      // halfway goes on with the old address, because loading it again would start it from the beginning.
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
