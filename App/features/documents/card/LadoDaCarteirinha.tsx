/*
 * Draws one side of the card as large as its place allows, turning an upright picture when the
 * window is wider than high. The place is measured on layout, and the measure sets the size of the
 * image.
 */
import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';

import {useAspectRatio} from '@/core/hooks/useAspectRatio';

interface Props {
  uri: string;
  nome: string;
  flDeitada: boolean;
}

/** The app requests the picture turned by 270 degrees, so that the card fills a phone held upright. */
export function LadoDaCarteirinha({uri, nome, flDeitada}: Props) {
  const proporcao = useAspectRatio(uri);
  // Zero until the first layout, so the image takes no room before its place is known.
  const [{width, height}, setLugar] = useState({width: 0, height: 0});
  // A place of 700 by 300 gives the image 300 by 700; the turn by 90 degrees then makes it cover
  // 700 by 300. While the ratio is unknown, nothing is turned.
  const flVirar = flDeitada && proporcao !== undefined && proporcao < 1;
  return (
    <View style={styles.lugar} onLayout={({nativeEvent}) => setLugar(nativeEvent.layout)}>
      <Image
        source={{uri}}
        resizeMode="contain"
        accessibilityLabel={nome}
        style={flVirar ? {width: height, height: width, transform: [{rotate: '90deg'}]} : {width, height}}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  lugar: {flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
});
