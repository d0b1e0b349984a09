/*
 * Draws one activity as a pressable card with a title, a status line and the deadline text. The
 * coloured border comes from the service's aspect for that activity and is left unset if there is
 * none.
 */
import {StyleSheet, View} from 'react-native';

import {
  type AtividadeAvaliativa,
  AtividadesAvaliativasService,
} from '@/features/exams/public/AtividadesAvaliativasService';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {moderateScale} from '@/theme/moderateScale';

interface Props {
  atividade: AtividadeAvaliativa;
  isAep: boolean;
  onPress: () => void;
}

/**
 * Drops null, undefined and empty pieces before joining, so no stray dash remains: 'AV1' with a
 * null kind gives 'AV1', and 'AV1' with 'Prova' gives 'AV1 - Prova'.
 */
const juntar = (...pedacos: (string | null | undefined)[]) => pedacos.filter(Boolean).join(' - ');

/**
 * With isAep the title is the caption alone, or the description if the caption is empty; the kind
 * is not shown.
 */
export function CartaoAtividade({atividade, isAep, onPress}: Props) {
  const {legenda, tipo, descricao, dsStatus, feedback, infoPrazo} = atividade;
  return (
    <SharedContainerListagemComponent
      flExibirIconeTouch
      borderColor={AtividadesAvaliativasService.aspecto(atividade)?.backgroundColor}
      borderWidth={5}
      onPress={onPress}>
      <SharedTextoBody1Component>
        {isAep ? legenda || descricao : juntar(legenda, tipo)}
      </SharedTextoBody1Component>
      <SharedTextoCaptionComponent>
        {juntar(legenda, dsStatus, feedback ? 'Feedback disponível!' : '')}
      </SharedTextoCaptionComponent>
      <View style={styles.linha} />
      <SharedTextoCaptionComponent>{infoPrazo}</SharedTextoCaptionComponent>
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({
  linha: {height: StyleSheet.hairlineWidth, marginVertical: moderateScale(5), backgroundColor: '#ABB7B7'},
});
