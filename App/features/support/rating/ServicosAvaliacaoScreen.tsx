/*
 * Collects two star ratings and an optional remark about one service and sends them. The service
 * arrives whole in the route's parameters and goes to useServicosAvaliacaoState, which keeps the
 * answers and does the sending. Each field reports just its own change through responder, and the
 * new marks come back down as props. The checks happen in save, not here.
 */
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextAreaInput} from '@/shared/fields/CustomTextAreaInput';
import {StarRating} from '@/shared/fields/StarRating';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {useServicosAvaliacaoState} from './useServicosAvaliacaoState';

export default function ServicosAvaliacaoScreen({route}: ScreenProps<'ServicosAvaliacaoScreen'>) {
  const {colors} = useTemaService();
  // avaliacao is already the record to be sent, so the field names below are those of the request
  // and each change must use them unchanged.
  const {avaliacao, responder, save, loadingAvaliar} = useServicosAvaliacaoState(route.params.data);
  // The marks are controlled by the state, while the text area gets no value and keeps its own
  // text; resetting the state alone would therefore not clear it. The button stays enabled with
  // questions unanswered, because save then tells the student what is missing.
  return (
    <ScreenFrame fundo={colors.surface} style={styles.conteudo}>
      <SharedTituloTelaComponent
        dsTitulo="Avalie o serviço"
        dsSubtitulo="Sua opinião é sempre muito importante para nós!"
      />
      <Questao
        texto="Nesta solicitação, suas necessidades foram atendidas?"
        nota={avaliacao.VL_PERG_1}
        onNotaChange={VL_PERG_1 => responder({VL_PERG_1})}
      />
      <Questao
        texto="Em relação ao atendimento realizado, avalie:"
        nota={avaliacao.VL_PERG_2}
        onNotaChange={VL_PERG_2 => responder({VL_PERG_2})}
      />
      <CustomTextAreaInput
        mode="outlined"
        multiline
        numberOfLines={7}
        height={160}
        placeholder="Observações"
        accessibilityLabel="Observações"
        onChangeText={OBSERVACAO => responder({OBSERVACAO})}
      />
      <SharedButtonComponent
        buttonColor={Colors.cello}
        textColor={Colors.white}
        loading={loadingAvaliar}
        style={styles.avaliar}
        onPress={save}>
        Avaliar
      </SharedButtonComponent>
    </ScreenFrame>
  );
}

interface QuestaoProps {
  texto: string;
  /**
   * Null until the student picks a mark; save refuses to send while either mark is null.
   */
  nota: number | null;
  onNotaChange: (nota: number) => void;
}

/**
 * Passes nota and onNotaChange on to the stars through the rest props, so a prop added to
 * QuestaoProps reaches StarRating too. The question's text doubles as the label of the stars,
 * which ties them to their question.
 */
function Questao({texto, ...estrelas}: QuestaoProps) {
  const {colors} = useTemaService();
  // The fixed blue is adapted to the current theme's colours before it is used for the question
  // and both ends of the scale.
  const cor = {color: readableColor('#416591', colors)};
  return (
    <View>
      <SharedTextoBody1Component style={cor}>{texto}</SharedTextoBody1Component>
      <View style={styles.notas}>
        <SharedTextoCaptionComponent style={cor}>Insatisfeito</SharedTextoCaptionComponent>
        <StarRating label={texto} {...estrelas} />
        <SharedTextoCaptionComponent style={[cor, styles.melhor]}>
          Muito satisfeito
        </SharedTextoCaptionComponent>
      </View>
    </View>
  );
}

/**
 * The automatic margin above the button takes up the free height of the column, which pushes the
 * button down when the form is shorter than its container.
 */
const styles = StyleSheet.create({
  conteudo: {gap: 20},
  notas: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
  },
  // At the right edge, even if it wraps below the stars.
  melhor: {marginLeft: 'auto'},
  avaliar: {marginTop: 'auto'},
});
