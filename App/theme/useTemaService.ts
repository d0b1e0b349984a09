import {temaCores} from './temaCores';
import {useTemaContextService} from './TemaProvider';

export function useTemaService() {
  const {tipoTema, aparencia, setAparencia, definirTema} = useTemaContextService();
  return {
    tipoTema,
    aparencia,
    setAparencia,
    colors: temaCores(aparencia),
    definirTema: (tipo: number) => {
      // A choice that cannot be stored holds until the app stops.
      definirTema(tipo).catch(() => undefined);
    },
  };
}
