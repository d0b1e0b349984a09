import {useWait} from '../../../core/hooks/useWait';

let ultima = 0;

/**
 * Some sheets of a subject's page rise a moment after they were chosen. When the student chooses something else
 * meanwhile, wherever on the page, that alone opens.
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
