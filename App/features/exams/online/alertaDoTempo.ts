import {Colors} from '../../../theme/Colors';

interface AlertaDoTempo {
  cor: string;
  /** The same for the ear. */
  dsAlerta?: string;
}

/** How the time left is shown: it warns ten minutes before the end, and again at five. */
export function alertaDoTempo(segundos: number): AlertaDoTempo {
  if (segundos <= 300) return {cor: Colors.redRibbon, dsAlerta: 'Faltam menos de 5 minutos.'};
  return segundos < 600 ? {cor: Colors.amber, dsAlerta: 'Faltam menos de 10 minutos.'} : {cor: Colors.cello};
}
