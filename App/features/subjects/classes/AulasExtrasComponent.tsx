import {AulasDaDisciplina, type PropsDaLista} from './AulasDaDisciplina';
import {aulasExtras} from './listas';
import {useTocarNoPlayer} from './useTocarNoPlayer';

export default function AulasExtrasComponent(props: PropsDaLista) {
  const {dsTitulo: dsLabel, cdTela} = aulasExtras;
  const tocar = useTocarNoPlayer(props, {dsLabel, cdTela, flLista: false});
  return <AulasDaDisciplina {...props} lista={aulasExtras} tocar={tocar} />;
}
