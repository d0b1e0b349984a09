/*
 * Draws one shortcut as a button with an icon, a title and a description. `Pressable` gives its
 * pressed state to both the style and the children, so border, background, icon and texts change
 * together and the card needs no state of its own.
 */
import {Pressable} from 'react-native';
import {Text} from 'react-native-paper';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';

interface Props {
  icone: string;
  titulo: string;
  descricao: string;
  onPress: () => void;
}

const {azulBrand, azulPetroleo, azulTextoHover, branco} = EspacoCalouroCores;

/**
 * The label joins title and description, so that a screen reader reads the card as one button.
 */
export const EspacoCalouroAcessoRapidoCardComponent = ({icone, titulo, descricao, onPress}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${titulo}, ${descricao}`}
    onPress={onPress}
    style={({pressed}) => [styles.cartao, pressed ? styles.pressionado : styles.emRepouso]}>
    {({pressed}) => {
      const cor = {color: pressed ? azulTextoHover : branco};
      return (
        <>
          <SharedIconComponent name={icone} size={32} color={pressed ? azulPetroleo : azulBrand} />
          <Text maxFontSizeMultiplier={1.3} style={[styles.titulo, cor]}>
            {titulo}
          </Text>
          <Text style={[styles.descricao, cor]}>{descricao}</Text>
        </>
      );
    }}
  </Pressable>
);

/**
 * The border is 1 wide at rest and when pressed, so a press moves nothing. The gradient belongs to
 * `emRepouso` alone, because it would cover the background colour of `pressionado`.
 */
const styles = ScaledSheet.create({
  cartao: {flexGrow: 1, gap: 8, minHeight: 192, padding: 24, borderWidth: 1, borderRadius: 24},
  emRepouso: {
    borderColor: EspacoCalouroCores.bordaAcessoRapido,
    backgroundImage: `linear-gradient(to bottom right, ${EspacoCalouroCores.azulCards}, ${EspacoCalouroCores.azulAcessoRapido})`,
  },
  pressionado: {
    borderColor: EspacoCalouroCores.azulHover,
    backgroundColor: EspacoCalouroCores.azulHover,
  },
  titulo: {fontFamily: Fonts.type.montserratSemiBold, fontSize: '20@ms', lineHeight: '25@ms'},
  descricao: {fontFamily: Fonts.type.roboto, fontSize: '14@ms', lineHeight: '21@ms'},
});
