import type {Carga} from '../../../shared/screens/Carga';
import type {TextosDaFalha} from '../../../shared/screens/FalhaDaCarga';

/** Over rows that are there a failed load only says that no more came. */
export const textosDaFalha = (
  {data}: Carga<readonly unknown[]>,
  semLinhas: string,
  comLinhas: string,
): TextosDaFalha =>
  data?.length ? {textoFalha: comLinhas, textoBotao: 'Tentar novamente'} : {textoFalha: semLinhas};
