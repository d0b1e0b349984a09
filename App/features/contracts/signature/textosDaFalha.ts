import type {Carga} from '../../../shared/screens/Carga';
import type {TextosDaFalha} from '../../../shared/screens/FalhaDaCarga';

/**
 * The texts for a list that failed to load: `semLinhas` if the list is empty, `comLinhas` if rows are already visible
 * and only the next ones are missing.
 */
export const textosDaFalha = (
  {data}: Carga<readonly unknown[]>,
  semLinhas: string,
  comLinhas: string,
): TextosDaFalha =>
  data?.length ? {textoFalha: comLinhas, textoBotao: 'Tentar novamente'} : {textoFalha: semLinhas};
