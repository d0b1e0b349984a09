/*
 * Draws a small barcode with the word "Boleto" under it, in the single colour given by the props.
 */
import Svg, {Path, Text} from 'react-native-svg';

import type {ImagemProps} from '@/Assets/Graphics/Imagem';

// Left edge and width of each bar.
const BARRAS = [
  [1, 2],
  [4, 1],
  [6, 1],
  [8, 3],
  [12, 1],
  [14, 2],
  [17, 1],
  [19, 1],
  [21, 3],
  [25, 1],
  [27, 2],
  [30, 1],
  [32, 1],
  [34, 3],
  [38, 1],
  [40, 1],
  [42, 2],
  [45, 1],
  [47, 1],
];
/**
 * Each bar becomes a closed rectangle 13 units high, so [4, 1] gives "M4 0h1v13h-1z". Joined, they
 * need only one Path.
 */
const CODIGO = BARRAS.map(([x, largura]) => `M${x} 0h${largura}v13h-${largura}z`).join('');

export const ImagemBoleto = ({width = 49, height = 22, color}: ImagemProps) => (
  <Svg width={width} height={height} viewBox="0 0 49 22" fill={color}>
    <Path d={CODIGO} />
    <Text x={24.5} y={21} fontSize={8} textAnchor="middle" fill={color}>
      Boleto
    </Text>
  </Svg>
);
