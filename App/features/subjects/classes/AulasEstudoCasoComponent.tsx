/*
 * Shows a subject's case study classes, or their Libras variant, and names itself as the list for
 * the player to draw.
 */
import {AulasDaDisciplina, type PropsDaLista} from './AulasDaDisciplina';
import {estudoCaso, estudoCasoLibras} from './listas';
import {useTocarNoPlayer} from './useTocarNoPlayer';

interface Props extends PropsDaLista {
  flLibras?: boolean;
}

export default function AulasEstudoCasoComponent({flLibras = false, ...props}: Props) {
  const lista = flLibras ? estudoCasoLibras : estudoCaso;
  // The label stays that of the plain list, while the screen code follows the variant.
  const tocar = useTocarNoPlayer(props, {
    dsLabel: estudoCaso.dsTitulo,
    cdTela: lista.cdTela,
    flLista: false,
    renderListagem: AulasEstudoCasoComponent,
    listagemProps: {flLibras},
  });
  return <AulasDaDisciplina {...props} lista={lista} tocar={tocar} />;
}
