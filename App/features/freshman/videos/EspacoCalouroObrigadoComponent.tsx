/*
 * Thanks the student in place of the comment area once a comment has been sent.
 */
import {View} from 'react-native';
import {Text} from 'react-native-paper';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';

/**
 * It appears without any move of the focus, so the live region is what lets a screen reader
 * announce it on Android. With "polite" it waits for the current speech to end. It takes no props
 * and offers no action, so the caller alone decides how long it stays.
 */
export const EspacoCalouroObrigadoComponent = () => (
  <View accessibilityLiveRegion="polite" style={styles.obrigado}>
    <SharedIconComponent name="check-circle" size={40} color={EspacoCalouroCores.verdeSucesso} />
    <Text style={styles.titulo}>Obrigado por opinar!</Text>
    <Text style={styles.texto}>Sua opinião irá nos ajudar a melhorar o conteúdo deste vídeo</Text>
  </View>
);

const styles = ScaledSheet.create({
  obrigado: {alignItems: 'center', paddingVertical: 24},
  titulo: {
    marginTop: 12,
    color: EspacoCalouroCores.codGray,
    fontFamily: Fonts.type.montserratBold,
    fontSize: '16@ms',
    lineHeight: '24@ms',
  },
  texto: {
    marginTop: 4,
    color: EspacoCalouroCores.cinzaTexto,
    fontFamily: Fonts.type.roboto,
    fontSize: '12@ms',
    lineHeight: '18@ms',
    textAlign: 'center',
  },
});
