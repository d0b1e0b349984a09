/*
 * Draws the close button in a size, radius and border chosen by the caller, while the area that
 * reacts to touch stays the same.
 */
import {Pressable} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {EspacoCalouroCores} from './EspacoCalouroCores';

interface Props {
  tamanho: number;
  icone: {size: number; color: string};
  raio: number;
  borda?: string;
  bordaPressionada?: string;
  onPress: () => void;
}

/**
 * The touch area in each direction: a button of 32 gets (48 - 32) / 2 = 8 more on each side, one
 * of 48 gets none.
 */
const TOQUE = 48;

/**
 * Without borda there is no border at all; without bordaPressionada the border keeps its colour
 * while pressed.
 */
export const BotaoFechar = ({tamanho, icone, raio, borda, bordaPressionada = borda, onPress}: Props) => (
  <Pressable
    role="button"
    aria-label="Fechar"
    hitSlop={(TOQUE - tamanho) / 2}
    onPress={onPress}
    style={({pressed}) => ({
      alignSelf: 'flex-end',
      alignItems: 'center',
      justifyContent: 'center',
      width: tamanho,
      height: tamanho,
      borderWidth: borda ? 1 : 0,
      borderColor: pressed ? bordaPressionada : borda,
      borderRadius: raio,
      backgroundColor: pressed ? EspacoCalouroCores.azulHover : EspacoCalouroCores.branco,
    })}>
    <SharedIconComponent name="close" {...icone} />
  </Pressable>
);
