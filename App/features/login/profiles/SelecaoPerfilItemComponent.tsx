/*
 * Shows one account as a card that can be pressed: the course, and below it the user code with the
 * kind of profile. It decides nothing itself and reports a press through `onPress`.
 */
import type {PerfilUsuario} from '@/api/main/acessoTypes';
import {nomePerfilFormatada} from '@/core/profile/perfilEnum';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';

interface Props {
  perfil: PerfilUsuario;
  onPress: () => void;
}

export function SelecaoPerfilItemComponent({perfil: {curso, cdUsuario, modalidade}, onPress}: Props) {
  // Lower case makes 'ALUNO' and 'aluno' find the same entry. A missing `modalidade` is looked up
  // as '', so that it doesn't throw.
  const dsModalidade = nomePerfilFormatada[modalidade?.toLowerCase() ?? ''];
  return (
    <SharedContainerListagemComponent onPress={onPress}>
      <SharedTextoBody1Component>{curso}</SharedTextoBody1Component>
      <SharedEspacoVerticalComponent />
      <SharedTextoCaptionComponent>{`${cdUsuario} (${dsModalidade})`}</SharedTextoCaptionComponent>
    </SharedContainerListagemComponent>
  );
}
