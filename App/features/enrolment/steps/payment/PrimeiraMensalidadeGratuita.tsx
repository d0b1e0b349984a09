/*
 * Lets the applicant take, check, discard and send the selfie that makes the first fee free. It
 * holds no state: the photo and the handlers come from `useSelfie` through the parent. Whether a
 * photo exists decides which of the two main buttons is shown.
 */
import {Image, StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {Colors} from '@/theme/Colors';
import {TextoDaEtapa} from '../../timeline/TextoDaEtapa';
import type {EstadoDaSelfie} from './useSelfie';

export function PrimeiraMensalidadeGratuita({
  flSelfieIndeferido,
  selfie,
  flEnviandoSelfie,
  onDescartarSelfie,
  onTirarSelfiePress,
  onEnviarPress,
}: EstadoDaSelfie & {flSelfieIndeferido?: boolean}) {
  // Both main buttons are locked during sending, and the delete button below uses the same flag,
  // so the photo can't be discarded or replaced while it is on its way.
  const botao = {isOnBlue: true, loading: flEnviandoSelfie, disabled: flEnviandoSelfie};
  // A refusal is announced above the instructions and doesn't block a new attempt. The preview is
  // drawn from the base64 data of the photo, not from its file. With a photo the main button sends
  // it; to take another one, the applicant first discards it, which brings the camera button back.
  return (
    <View style={styles.conteudo}>
      {flSelfieIndeferido && (
        <TextoDaEtapa>
          Sua selfie foi <TextoDaEtapa style={styles.negrito}>indeferida</TextoDaEtapa>, por favor, tente
          novamente.
        </TextoDaEtapa>
      )}
      <TextoDaEtapa>
        Envie uma foto sua segurando seu documento de identificação e tenha sua primeira mensalidade{' '}
        <TextoDaEtapa style={[styles.negrito, styles.destaque]}>GRATUITA</TextoDaEtapa>.
      </TextoDaEtapa>
      {selfie && (
        <View>
          <Image
            source={{uri: `data:${selfie.mimeType};base64,${selfie.base64}`}}
            accessibilityLabel="Sua selfie"
            style={styles.foto}
          />
          <IconButton
            icon="delete"
            mode="contained"
            containerColor={Colors.white}
            iconColor={Colors.cello}
            accessibilityLabel="Descartar a selfie"
            disabled={flEnviandoSelfie}
            onPress={onDescartarSelfie}
            style={styles.descartar}
          />
        </View>
      )}
      {selfie ? (
        <SharedButtonComponent
          {...botao}
          icon="check-bold"
          buttonColor={Colors.green}
          textColor={Colors.black}
          onPress={onEnviarPress}>
          Enviar
        </SharedButtonComponent>
      ) : (
        <SharedButtonComponent
          {...botao}
          icon="camera"
          buttonColor={Colors.amber}
          textColor={Colors.black}
          onPress={onTirarSelfiePress}>
          Tirar selfie
        </SharedButtonComponent>
      )}
    </View>
  );
}

/**
 * `descartar` is placed absolutely, so it lies over the top left corner of the photo's own
 * container instead of taking up a row.
 */
const styles = StyleSheet.create({
  conteudo: {gap: 10},
  negrito: {fontWeight: 'bold'},
  destaque: {color: Colors.amber},
  // On a tablet, a wider photo would be cut off, and the identity document with it.
  foto: {width: '100%', maxWidth: 420, height: 400, borderRadius: 10},
  descartar: {position: 'absolute', top: 4, left: 4},
});
