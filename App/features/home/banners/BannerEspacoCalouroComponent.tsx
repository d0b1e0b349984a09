/*
 * Shows the card that leads new students to their welcome area, built on `CartaoBanner` with fixed
 * texts and colours. A press opens the screen and passes on that it came from the home card.
 */
import {StyleSheet} from 'react-native';

import {BoasVindasEad} from '@/Assets/Graphics/Images/home/BoasVindasEad';
import {navigate} from '@/core/navigation/navigate';
import {Colors} from '@/theme/Colors';
import {scale} from '@/theme/moderateScale';
import {ALTURA_CARTAO, CartaoBanner} from './CartaoBanner';

const BannerEspacoCalouroCores = {fundo: '#003258'};
/**
 * The picture is as high as the card, and its width is derived from that to keep the proportions:
 * a height of 144 would give a width of 152.
 */
const IMAGEM_ALTURA = ALTURA_CARTAO;
// The picture is 76 wide and 72 high.
const IMAGEM_LARGURA = (IMAGEM_ALTURA * 76) / 72;

export const BannerEspacoCalouroComponent = () => (
  <CartaoBanner
    titulo={{texto: 'Acesse o espaço calouro', cor: Colors.robinEggBlue, linhas: 1}}
    subtitulo={{
      texto: 'Faça sua ambientação e veja todas as informações da sua graduação',
      cor: Colors.white,
      linhas: 2,
    }}
    fundo={BannerEspacoCalouroCores.fundo}
    imagem={<BoasVindasEad width={IMAGEM_LARGURA} height={IMAGEM_ALTURA} style={styles.imagem} />}
    onPress={() => navigate('EspacoCalouroScreen', {origem: 'CARD HOME'})}
  />
);

const styles = StyleSheet.create({imagem: {alignSelf: 'flex-end', marginLeft: scale(8)}});
