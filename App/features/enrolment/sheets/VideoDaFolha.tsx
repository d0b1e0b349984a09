import {StyleSheet, useWindowDimensions} from 'react-native';

import {VideoDoCurso} from '@/features/recruitment/public/curso';

/** On a phone held sideways, a share of the window's height would be too little. */
const ALTURA_MINIMA = 200;

export function VideoDaFolha({endereco}: {endereco: string}) {
  const height = Math.max(useWindowDimensions().height * 0.27, ALTURA_MINIMA);
  return <VideoDoCurso endereco={endereco} style={[styles.video, {height}]} />;
}

const styles = StyleSheet.create({video: {borderRadius: 15}});
