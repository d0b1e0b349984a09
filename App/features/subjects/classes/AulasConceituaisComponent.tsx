/*
 * Shows a subject's concept classes, or their Libras or extra video variant, and hands itself to
 * the player as the list to draw below the video.
 */
import {AulasDaDisciplina, type PropsDaLista} from './AulasDaDisciplina';
import {aulasConceituais, aulasLibras, videosExtras} from './listas';
import {useTocarNoPlayer} from './useTocarNoPlayer';

interface Props extends PropsDaLista {
  flLibras?: boolean;
  flVideosExtras?: boolean;
}

export default function AulasConceituaisComponent({
  flLibras = false,
  flVideosExtras = false,
  ...props
}: Props) {
  const lista = flLibras ? aulasLibras : flVideosExtras ? videosExtras : aulasConceituais;
  // The variant flags travel along so that the list under the player stays the same one.
  const tocar = useTocarNoPlayer(props, {
    dsLabel: aulasConceituais.dsTitulo,
    cdTela: lista.cdTela,
    flLista: props.reproduzindoAtual !== undefined,
    renderListagem: AulasConceituaisComponent,
    listagemProps: {flLibras, flVideosExtras},
  });
  return <AulasDaDisciplina {...props} lista={lista} tocar={tocar} />;
}
