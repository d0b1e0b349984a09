import {type AudioPlayer, createAudioPlayer} from 'expo-audio';
import {useEffect, useRef, useState} from 'react';

const POLL_MS = 500;

/**
 * Owns one sound, from its first byte to its release. Signed anew, its address waits for the next press: loading it at
 * once would cost mobile data for nothing.
 */
export function useSharedAudioPlayerComponentState(url: string | undefined) {
  const som = useRef<AudioPlayer>(null);
  const [total, setTotal] = useState(0);
  const [decorrido, setDecorrido] = useState(0);
  const [flTocando, setTocando] = useState(false);
  /** The address that the player has; none after a failure. */
  const carregado = useRef(url);

  useEffect(() => {
    if (!carregado.current) return;
    const player = createAudioPlayer(carregado.current);
    som.current = player;
    const updates = player.addListener('playbackStatusUpdate', status => {
      if (status.isLoaded) setTotal(status.duration);
      // The reports that follow an error no longer name it.
      if (status.error) carregado.current = undefined;
      if (!status.didJustFinish && !status.error) return;
      setTocando(false);
      setDecorrido(0);
      // At its end a player still means to play, and would start over.
      player.pause();
      void player.seekTo(0);
    });
    return () => {
      updates.remove();
      player.pause();
      player.release();
      som.current = null;
    };
  }, []);

  useEffect(() => {
    if (!flTocando) return;
    const timer = setInterval(() => setDecorrido(som.current?.currentTime ?? 0), POLL_MS);
    return () => clearInterval(timer);
  }, [flTocando]);

  return {
    state: {total, decorrido, flTocando},
    tocar: () => {
      if (!som.current) return;
      // What has stopped halfway goes on from there.
      if (!carregado.current || (carregado.current !== url && !decorrido)) {
        som.current.replace(url ?? null);
        carregado.current = url;
      }
      som.current.play();
      setTocando(true);
    },
    pausar: () => {
      som.current?.pause();
      setTocando(false);
    },
    irPara: (seconds: number) => {
      void som.current?.seekTo(seconds);
      setDecorrido(seconds);
    },
  };
}
