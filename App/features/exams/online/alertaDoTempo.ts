import {Colors} from '@/theme/Colors';

interface AlertaDoTempo {
  cor: string;
  /** The warning in words for screen readers, because they don't tell the colour. */
  dsAlerta?: string;
}

/** The colour and the warning for the time left: amber in the last ten minutes, red in the last five. */
export function alertaDoTempo(segundos: number): AlertaDoTempo {
  if (segundos <= 300) return {cor: Colors.redRibbon, dsAlerta: 'Faltam menos de 5 minutos.'};
  return segundos < 600 ? {cor: Colors.amber, dsAlerta: 'Faltam menos de 10 minutos.'} : {cor: Colors.cello};
}
