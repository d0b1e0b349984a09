/*
 * Content of the feedback sheet: the alternative that was answered, its video, its explanation and
 * a button that closes the sheets. The alternative comes from the context, where exibirFeedback
 * stores it before the sheet is opened. Until then respondida is undefined, which is why each
 * access to it is optional.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {TrilhaProficienciaAccordionComponent} from '../TrilhaProficienciaAccordionComponent';
import {useTrilhaProficiencia} from '../TrilhaProficienciaContext';
import {VideoDaTrilha} from './VideoDaTrilha';

export function TrilhaProficienciaFeedbackComponent() {
  const {respondida, fecharFolhas} = useTrilhaProficiencia();
  // The video takes 45% of the window height, so 360 in a window 800 high, and follows a rotation
  // of the device because the hook renders again with the new size.
  const {height} = useWindowDimensions();
  return (
    <View style={styles.folha}>
      <TrilhaProficienciaAccordionComponent dsTitulo="Feedback" flEnabled flExpanded>
        <View style={styles.conteudo}>
          <SharedTextoBody1Component>{`OPÇÃO • ${respondida?.nmAlternativa ?? ''}`}</SharedTextoBody1Component>
          <VideoDaTrilha idVideo={respondida?.linkVideo} height={height * 0.45} />
          <SharedTextoSpanComponent>{respondida?.dsFeedback}</SharedTextoSpanComponent>
          <SharedButtonComponent onPress={fecharFolhas}>PRÓXIMA AULA</SharedButtonComponent>
        </View>
      </TrilhaProficienciaAccordionComponent>
    </View>
  );
}

const styles = StyleSheet.create({folha: {padding: 10}, conteudo: {gap: 10, paddingVertical: 10}});
