/*
 * Shows up to three highlight icons of a course in a row. SVG addresses go to IconeVetorial, since
 * Image doesn't draw SVG on Android and iOS; other addresses go to Image.
 */
import {Image, StyleSheet, useWindowDimensions, View} from 'react-native';

import type {PainelInformacoesCurso} from '@/api/gateway/captacaoTypes';
import {readableWidth} from '@/shared/screens/readableWidth';
import {IconeVetorial} from './IconeVetorial';

interface Props {
  painel: PainelInformacoesCurso;
  /** Both are fractions of the content's width. */
  tamanho?: {width: number; height: number};
}

/**
 * At a content width of 400 an icon gets about 73 by 62 points.
 */
const TAMANHO = {width: 1 / 5.5, height: 1 / 6.5};

/**
 * tamanho affects just the Image icons; IconeVetorial has a fixed size.
 */
export function IconesDeDestaque({painel, tamanho = TAMANHO}: Props) {
  // Capped, so icons stop growing when the window is wider than the content.
  const largura = Math.min(useWindowDimensions().width, readableWidth.maxWidth);
  const enderecos = [painel.lkIconDestaque01, painel.lkIconDestaque02, painel.lkIconDestaque03].filter(
    Boolean,
  );
  // Avoids an empty row, which would still take up a gap in the parent.
  if (!enderecos.length) return null;
  return (
    <View style={styles.linha}>
      {enderecos.map((endereco, posicao) =>
        String(endereco).endsWith('.svg') ? (
          <IconeVetorial key={posicao} endereco={String(endereco)} />
        ) : (
          <Image
            key={posicao}
            source={{uri: String(endereco)}}
            resizeMode="contain"
            style={{width: largura * tamanho.width, height: largura * tamanho.height}}
          />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'center'},
});
