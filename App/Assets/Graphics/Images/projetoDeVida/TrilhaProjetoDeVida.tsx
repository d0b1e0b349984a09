/*
 * Draws a winding road that climbs past five labelled stops to a flag. The road is a fixed path,
 * while the stops are computed from the list, so the two must be kept in step.
 */
import {Circle, G, Path, Rect, Text} from 'react-native-svg';

import {Fonts} from '@/theme/Fonts';
import type {ImagemProps} from '../../Imagem';
import {Desenho} from '../home/Desenho';

/**
 * Runs from the bottom of the road to the top. The label is also the React key and so must be
 * unique.
 */
const PARADAS = [
  {dsParada: 'Sonhos', cor: '#FF7889'},
  {dsParada: 'Estado atual', cor: '#FFC400'},
  {dsParada: 'Pilares e aliados', cor: '#13AA46'},
  {dsParada: 'Estado desejado', cor: '#4690DA'},
  {dsParada: 'Plano de ação', cor: '#9D509B'},
];
/**
 * Bends at y 452, 380, 308, 236 and 164, with x switching between 157 and 197: exactly where the
 * stops are placed. It ends at (177, 88), where the flagpole begins.
 */
const CAMINHO =
  'M157 452C157 410 197 422 197 380S157 350 157 308S197 278 197 236S157 206 157 164S177 130 177 88';

export const TrilhaProjetoDeVida = (props: ImagemProps) => (
  <Desenho viewBox="0 0 354 500" {...props}>
    <Rect width="354" height="500" rx="24" fill="#E8F3FA" />
    <G fill="none" strokeLinecap="round">
      <Path d={CAMINHO} stroke="#005387" strokeWidth="18" />
      <Path d={CAMINHO} stroke="#FFFFFF" strokeWidth="2" strokeDasharray="9 9" />
      <Path d="M177 88V28" stroke="#3B3B3B" strokeWidth="6" />
    </G>
    <Path d="M180 28h62l-15 17 15 17h-62z" fill="#FF7889" />
    {PARADAS.map(({dsParada, cor}, posicao) => {
      // The first stop is at 452, the fourth at 452 - 3 × 72 = 236.
      const y = 452 - posicao * 72;
      // Labels stand 29 units from the stop's centre, on the outer side of the bend, and grow away
      // from the road.
      const naEsquerda = posicao % 2 === 0;
      return (
        <G key={dsParada}>
          <Circle cx={naEsquerda ? 157 : 197} cy={y} r="19" fill={cor} stroke="#FFFFFF" strokeWidth="5" />
          <Text
            x={naEsquerda ? 128 : 226}
            y={y + 5}
            textAnchor={naEsquerda ? 'end' : 'start'}
            fill="#1B3D63"
            fontFamily={Fonts.type.robotoBold}
            fontSize="14">
            {dsParada}
          </Text>
        </G>
      );
    })}
  </Desenho>
);
