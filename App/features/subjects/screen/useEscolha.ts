import {useWait} from '@/core/hooks/useWait';

let ultima = 0;

/**
 * Opens what the student has chosen on a subject's page, at once or after a wait. If the student chooses something
 * else during the wait, only the later choice opens.
 */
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
