import {AulasDaDisciplina, type PropsDaLista} from './AulasDaDisciplina';
import {palestras} from './listas';
import {useAbrirPalestra} from './useAbrirPalestra';

export function AulasPalestrasComponent(props: PropsDaLista) {
  return <AulasDaDisciplina {...props} lista={palestras} tocar={useAbrirPalestra()} />;
}
