import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedTextoDetalheComponent} from '../../../shared/texts/SharedTextoDetalheComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';

interface Props {
  dsTitulo: string;
  dsLegenda: string;
  onPress: () => void;
  isFetching?: boolean;
}

export const LinhaDoMenu = ({dsTitulo, dsLegenda, ...props}: Props) => (
  <SharedContainerListagemComponent flExibirIconeTouch {...props}>
    <SharedTextoSpanComponent>{dsTitulo}</SharedTextoSpanComponent>
    <SharedTextoDetalheComponent>{dsLegenda}</SharedTextoDetalheComponent>
  </SharedContainerListagemComponent>
);
