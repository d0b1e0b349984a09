import {colorScheme} from './colorScheme';
import {useTemaContextService} from './TemaProvider';

export function useTemaService() {
  const {tipoTema, aparencia, setAparencia, definirTema} = useTemaContextService();
  return {
    tipoTema,
    aparencia,
    setAparencia,
    colors: colorScheme(aparencia),
    definirTema: (tipo: number) => {
      // Even if the choice can't be stored, the new appearance stays until the app ends.
      definirTema(tipo).catch(() => undefined);
    },
  };
}
