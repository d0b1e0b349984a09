/*
 * Draws a brown briefcase with a yellow clasp and a green tick badge at its lower right.
 */
import {Circle, Path, Rect} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * The handle comes first so that the case, starting at y=22, covers its ends at 24. The badge is a
 * white disc of radius 13 under a green one of 10.5, which leaves a ring of 2.5 that sets it apart
 * from the brown.
 */
export const MaletaEstagio = (props: ImagemProps) => (
  <Desenho viewBox="0 0 80 80" {...props}>
    <Path d="M28 24v-6a6 6 0 0 1 6-6h12a6 6 0 0 1 6 6v6" fill="none" stroke="#5B3A29" strokeWidth="5" />
    <Rect x="8" y="22" width="64" height="46" rx="7" fill="#A8622F" />
    <Path d="M8 30a8 8 0 0 1 8-8h48a8 8 0 0 1 8 8v9c-10 6-21 9-32 9S18 45 8 39z" fill="#C67C40" />
    <Rect x="34" y="42" width="12" height="12" rx="2.5" fill="#FFC400" />
    <Circle cx="61" cy="60" r="13" fill="#FFFFFF" />
    <Circle cx="61" cy="60" r="10.5" fill="#13AA46" />
    <Path
      d="M56 60l4 4 7-8"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth="3"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Desenho>
);
