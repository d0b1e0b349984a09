import {AulasDaDisciplina, type PropsDaLista} from './AulasDaDisciplina';
import {palestras} from './listas';
import {useAbrirPalestra} from './useAbrirPalestra';

export default function AulasPalestrasComponent(props: PropsDaLista) {
  return <AulasDaDisciplina {...props} lista={palestras} tocar={useAbrirPalestra()} />;
}
