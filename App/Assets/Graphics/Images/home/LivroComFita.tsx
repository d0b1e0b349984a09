/*
 * Draws an open book with lines of text and a red ribbon hanging over the right page.
 */
import {Path} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * The spine is at x=125, half of the 250 width. The first line on the right page is shorter,
 * stopping at x=174, clear of the ribbon that spans 146 to 166. Longer lines lower down run to 140
 * and pass beneath it, so the ribbon must stay last.
 */
export const LivroComFita = (props: ImagemProps) => (
  <Desenho viewBox="0 0 250 120" {...props}>
    <Path d="M8 20h108l9 6 9-6h108v88H134l-9 6-9-6H8z" fill="#067E8C" />
    <Path d="M14 14h104l7 5 7-5h104v86H132l-7 6-7-6H14z" fill="#0AB3C6" />
    <Path d="M125 20C104 6 62 4 24 12v78c38-8 80-6 101 8z" fill="#FFE08A" />
    <Path d="M125 20c21-14 63-16 101-8v78c-38-8-80-6-101 8z" fill="#FFD35C" />
    <Path
      d="M40 28c24-4 50-3 70 4M40 42c24-4 50-3 70 4M40 56c24-4 50-3 70 4M40 70c24-4 50-3 70 4M210 28c-12-2-24-3-36-2M210 42c-24-4-50-3-70 4M210 56c-24-4-50-3-70 4M210 70c-24-4-50-3-70 4"
      fill="none"
      stroke="#C98F00"
      strokeWidth="3"
      strokeLinecap="round"
    />
    <Path d="M125 20v78" stroke="#B97F00" strokeWidth="3" />
    <Path d="M146 10h20v46l-10-9-10 9z" fill="#F0213B" />
  </Desenho>
);
