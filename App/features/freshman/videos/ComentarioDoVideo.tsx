/*
 * Shows the field for an optional comment on a video, with its question above and the send button
 * below. The text, the sending flag and the failure flag all come from the caller, so nothing
 * typed is lost when this area is removed and shown again. Sending goes out through
 * `onEnviarComentario`, which takes no text because the caller already holds it.
 */
import {View} from 'react-native';
import {Text} from 'react-native-paper';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {CampoComentario} from '../space/CampoComentario';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import {NAO_ENVIADA} from './useEspacoCalouroModalComponentState';

interface Props {
  comentario: string;
  setComentario: (comentario: string) => void;
  /**
   * While true, the field can't be edited, so the text on screen stays the text that is being
   * sent.
   */
  flEnviando: boolean;
  hasFailed: boolean;
  onEnviarComentario: () => void;
  onFocus: () => void;
}

/**
 * Used twice, as the visible question and as the `pergunta` of the field, so the two can't differ.
 */
const PERGUNTA = 'Na sua opinião, o que podemos melhorar neste vídeo? (opcional)';

export const ComentarioDoVideo = ({
  comentario,
  setComentario,
  flEnviando,
  hasFailed,
  onEnviarComentario,
  onFocus,
}: Props) => (
  <View style={styles.area}>
    <Text style={styles.pergunta}>{PERGUNTA}</Text>
    <CampoComentario
      pergunta={PERGUNTA}
      value={comentario}
      onChangeText={setComentario}
      editable={!flEnviando}
      onFocus={onFocus}
    />
    {hasFailed && (
      <Text accessibilityLiveRegion="polite" style={styles.erro}>
        {NAO_ENVIADA}
      </Text>
    )}
    <SharedButtonComponent
      buttonColor={EspacoCalouroCores.azulCards}
      textColor={EspacoCalouroCores.branco}
      loading={flEnviando}
      onPress={onEnviarComentario}
      style={styles.enviar}>
      Enviar opinião
    </SharedButtonComponent>
  </View>
);

const styles = ScaledSheet.create({
  area: {marginTop: 24},
  pergunta: {
    color: EspacoCalouroCores.preto,
    fontFamily: Fonts.type.montserratBold,
    fontSize: '14@ms',
    lineHeight: '20@ms',
  },
  erro: {
    marginTop: 12,
    color: EspacoCalouroCores.vermelhoErro,
    fontFamily: Fonts.type.roboto,
    fontSize: '14@ms',
  },
  enviar: {alignSelf: 'flex-end', marginTop: 12, borderRadius: 8},
});
