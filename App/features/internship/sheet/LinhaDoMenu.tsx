/*
 * Draws one touchable row of the internship menu, with a title and a caption.
 */
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';

interface Props {
  dsTitulo: string;
  dsLegenda: string;
  onPress: () => void;
  isFetching?: boolean;
}

/**
 * `onPress` and `isFetching` go on to the container as they are; `EntradaComFolha` leaves
 * `isFetching` out, since its press has nothing to wait for.
 */
export const LinhaDoMenu = ({dsTitulo, dsLegenda, ...props}: Props) => (
  <SharedContainerListagemComponent flExibirIconeTouch {...props}>
    <SharedTextoSpanComponent>{dsTitulo}</SharedTextoSpanComponent>
    <SharedTextoCaptionComponent>{dsLegenda}</SharedTextoCaptionComponent>
  </SharedContainerListagemComponent>
);
