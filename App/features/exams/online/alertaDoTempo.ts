import {Colors} from '@/theme/Colors';

interface AlertaDoTempo {
  cor: string;
  /** For screen readers, which don't tell the colour. */
  dsAlerta?: string;
}

export function alertaDoTempo(segundos: number): AlertaDoTempo {
  if (segundos <= 300) return {cor: Colors.redRibbon, dsAlerta: 'Faltam menos de 5 minutos.'};
  return segundos < 600 ? {cor: Colors.amber, dsAlerta: 'Faltam menos de 10 minutos.'} : {cor: Colors.cello};
}
