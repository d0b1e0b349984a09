import {type AudioPlayer, createAudioPlayer} from 'expo-audio';
import {useEffect, useRef, useState} from 'react';

const POLL_MS = 500;

/** Owns the sound of one address, from its first byte to its release. */
export function useSharedAudioPlayerComponentState(url: string | undefined) {
  const som = useRef<AudioPlayer>(null);
  const [total, setTotal] = useState(0);
  const [decorrido, setDecorrido] = useState(0);
  const [flTocando, setTocando] = useState(false);
  const flFalhou = useRef(false);
  // What plays, or has stopped halfway, stays as it is.
  const [endereco, setEndereco] = useState(url);
  if (endereco !== url && !flTocando && !decorrido) setEndereco(url);

  useEffect(() => {
    if (!endereco) return;
    const player = createAudioPlayer(endereco);
    som.current = player;
    const updates = player.addListener('playbackStatusUpdate', status => {
      if (status.isLoaded) setTotal(status.duration);
      // The reports that follow an error no longer name it.
      if (status.error) flFalhou.current = true;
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
  }, [endereco]);

  useEffect(() => {
    if (!flTocando) return;
    const timer = setInterval(() => setDecorrido(som.current?.currentTime ?? 0), POLL_MS);
    return () => clearInterval(timer);
  }, [flTocando]);

  return {
    state: {total, decorrido, flTocando},
    tocar: () => {
      if (!som.current) return;
      if (flFalhou.current) som.current.replace(url ?? null);
      flFalhou.current = false;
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
