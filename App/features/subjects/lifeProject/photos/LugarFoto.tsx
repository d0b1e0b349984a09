/*
 * Draws one captioned photo frame with a bar of buttons for adding, replacing or removing the
 * picture. It loads and saves nothing itself: the parent passes the photo and the callbacks. The
 * only state kept here is the address of a picture that failed to display, so that the empty
 * drawing takes its place.
 */
import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {FotoVazia} from '@/Assets/Graphics/Images/projetoDeVida/FotoVazia';
import {SharedContainerPlaceHolderComponent} from '@/shared/lists/SharedContainerPlaceHolderComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import type {Foto} from './buscarFotos';

interface Props {
  dsTipo: string;
  foto?: Foto;
  flCarregando: boolean;
  onAdicionar: () => void;
  /**
   * Without it the delete button isn't drawn.
   */
  onRemover?: () => void;
}

/**
 * Shared by the placeholder and the frame, so that the layout doesn't jump when loading ends.
 */
const ALTURA = moderateScale(250);

export function LugarFoto({dsTipo, foto, flCarregando, onAdicionar, onRemover}: Props) {
  // Keeps the failed address instead of a flag: when a replacement photo arrives with another
  // address, the comparison below no longer matches and the new picture is tried without any
  // reset.
  const [linkQuebrado, setLinkQuebrado] = useState<string>();
  // Undefined if there is no photo, if its address couldn't be loaded, or if the picture failed to
  // display. In the last two cases `foto` is still set, so the button says "Trocar" and the photo
  // can still be replaced or removed.
  const linkFoto = foto?.linkFoto === linkQuebrado ? undefined : foto?.linkFoto;
  return (
    <View style={styles.lugar}>
      <SharedTextoSpanComponent>{dsTipo}</SharedTextoSpanComponent>
      {flCarregando ? (
        <SharedContainerPlaceHolderComponent height={ALTURA} borderRadius={10} />
      ) : (
        <View style={styles.quadro}>
          {linkFoto ? (
            <Image
              source={{uri: linkFoto}}
              accessibilityLabel={`Foto: ${dsTipo}`}
              resizeMode="cover"
              onError={() => setLinkQuebrado(linkFoto)}
              style={styles.foto}
            />
          ) : (
            <FotoVazia style={styles.foto} />
          )}
          <View style={styles.barra}>
            <IconButton
              icon="plus"
              iconColor={Colors.white}
              accessibilityLabel={`${foto ? 'Trocar' : 'Adicionar'} foto: ${dsTipo}`}
              onPress={onAdicionar}
              style={styles.botao}
            />
            {onRemover && (
              <IconButton
                icon="delete"
                iconColor={Colors.white}
                accessibilityLabel={`Remover foto: ${dsTipo}`}
                onPress={onRemover}
                style={styles.botao}
              />
            )}
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lugar: {flex: 1, gap: 10},
  quadro: {height: ALTURA, borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.linkWater},
  foto: {width: '100%', height: '100%'},
  barra: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    backgroundColor: Colors.blackOpacity50,
  },
  botao: {width: 48, height: 48, margin: 0},
});
