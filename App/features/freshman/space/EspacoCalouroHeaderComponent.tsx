/*
 * Draws the top of the screen: a path that shows where the student is, the title, a subtitle and a
 * picture. It has no state and takes no props, and the path is just for show, as nothing in it can
 * be pressed.
 */
import {Image, View} from 'react-native';
import {Text} from 'react-native-paper';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from './EspacoCalouroCores';
import {EspacoCalouroImagens} from './EspacoCalouroImagens';
import {PADDING_HORIZONTAL} from './medidas';

/**
 * The title grows with the phone's font setting by at most 1.3, because at this size it would soon
 * fill the screen. The subtitle has no such limit here.
 */
export const EspacoCalouroHeaderComponent = () => (
  <View style={styles.topo}>
    <EspacoCalouroBreadcrumbComponent />
    <Text accessibilityRole="header" maxFontSizeMultiplier={1.3} style={styles.titulo}>
      Boas-vindas da Drovenalia
    </Text>
    <Text style={styles.subtitulo}>Conheça tudo sobre a sua graduação</Text>
    <Image source={EspacoCalouroImagens.header} resizeMode="cover" style={styles.imagem} />
  </View>
);

/**
 * The white strip is as wide as its content, since alignSelf keeps it from stretching. Its texts
 * may shrink and wrap when the space gets tight.
 */
const EspacoCalouroBreadcrumbComponent = () => (
  <View style={styles.caminho}>
    <SharedIconComponent
      type="MaterialCommunityIcons"
      name="home-outline"
      size={20}
      color={EspacoCalouroCores.background}
    />
    <Text style={[styles.lugar, {marginLeft: 4}]}>Home</Text>
    <SharedIconComponent name="chevron-right" size={24} color={EspacoCalouroCores.background} />
    <Text style={styles.lugar}>Espaço calouro</Text>
  </View>
);

/**
 * The hidden overflow of topo cuts the picture off at the rounded lower corners. In caminho the
 * radius is half of the least height, 20 of 40, which makes the ends round.
 */
const styles = ScaledSheet.create({
  topo: {
    paddingTop: 32,
    paddingHorizontal: PADDING_HORIZONTAL,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: EspacoCalouroCores.azulHeader,
    overflow: 'hidden',
  },
  caminho: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: EspacoCalouroCores.branco,
  },
  lugar: {
    flexShrink: 1,
    color: EspacoCalouroCores.background,
    fontFamily: Fonts.type.robotoMedium,
    fontSize: '14@ms',
    lineHeight: '24@ms',
  },
  titulo: {
    marginTop: 12,
    color: EspacoCalouroCores.azulBrand,
    fontFamily: Fonts.type.montserratBold,
    fontSize: '36@ms',
    lineHeight: '43@ms',
  },
  subtitulo: {
    marginTop: 12,
    color: EspacoCalouroCores.branco,
    fontFamily: Fonts.type.robotoMedium,
    fontSize: '18@ms',
    lineHeight: '27@ms',
  },
  imagem: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 640,
    aspectRatio: 16 / 9,
    marginTop: 12,
    // Otherwise a thin line of the background could show below the picture.
    marginBottom: -2,
  },
});
