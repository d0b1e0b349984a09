import {useWait} from '@/core/hooks/useWait';

/** Common to all parts of a subject's page: a tap on a tile also cancels a waiting choice of the header. */
let ultima = 0;

export function useEscolha() {
  const wait = useWait();
  return {
    escolher: (abrir: () => void): void => {
      ultima++;
      abrir();
    },
    escolherDepois: (milliseconds: number, abrir: () => void): void => {
      const esta = ++ultima;
      wait(milliseconds, () => {
        if (esta === ultima) abrir();
      });
    },
  };
}
