/*
 * Draws two people on either side of two interlocked chain links, each stretching an arm towards
 * them. The links are painted first, so the people and their hands lie on top. Within each figure
 * the trousers come before the shirt, which covers the waist, and the back hair or neck comes
 * before the face. The figures use absolute coordinates, so moving one means moving its whole
 * group.
 */
import {Circle, Ellipse, G, Path, Rect} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * The links look interlocked because of the arc after them. The first link ends at x=130 and the
 * second starts at 112, so the second would lie over the first at both crossings. The arc repaints
 * the first link's upper right corner, from (113, 54) to (130, 71), putting it on top there only.
 * It must keep that link's colour, width and radius of 17. The faces turn inward: the left one is
 * centred at x=46 with eyes at 48 and 55, the right one at 198 with eyes at 190 and 197.
 */
export const PessoasUnidas = (props: ImagemProps) => (
  <Desenho viewBox="0 0 239.75 138.6" {...props}>
    <Ellipse cx="120" cy="130" rx="112" ry="8" fill="#7A5A00" opacity="0.3" />
    <Circle cx="120" cy="68" r="62" fill="#FFFFFF" opacity="0.2" />
    <G transform="rotate(-8 120 70)">
      <Rect x="62" y="54" width="68" height="34" rx="17" fill="none" stroke="#005387" strokeWidth="10" />
      <Rect x="112" y="54" width="68" height="34" rx="17" fill="none" stroke="#00A3D6" strokeWidth="10" />
      <Path d="M113 54h.01a17 17 0 0 1 17 17" fill="none" stroke="#005387" strokeWidth="10" />
      <Path d="M72 58h36M124 58h34" stroke="#FFFFFF" strokeWidth="2.5" strokeLinecap="round" opacity="0.45" />
    </G>
    <G>
      <Path d="M30 84h30l-3 42H46l-3-24-3 24H29z" fill="#1E3D62" />
      <Path d="M26 128c0-5 6-6 15-5v5zM45 128c0-5 5-6 14-5v5z" fill="#FFFFFF" />
      <Path d="M24 88c-2-28 4-42 21-42s22 14 20 42z" fill="#E8483F" />
      <Path d="M60 56c8 8 14 12 22 13" stroke="#D03A32" strokeWidth="10" strokeLinecap="round" fill="none" />
      <Circle cx="85" cy="69" r="5.5" fill="#8A5436" />
      <Path d="M28 56c-8 10-10 20-6 30" stroke="#D03A32" strokeWidth="9" strokeLinecap="round" fill="none" />
      <Circle cx="23" cy="89" r="4.5" fill="#8A5436" />
      <Path d="M40 38h11v11c0 5-11 5-11 0z" fill="#754428" />
      <Ellipse cx="46" cy="28" rx="12" ry="14.5" fill="#9A6040" />
      <Path d="M33 27c-3-16 6-22 15-21 10 0 14 8 11 17-8 1-12-2-15-5-2 5-6 8-11 9z" fill="#1D1412" />
      <Path d="M48 29h.01M55 29h.01" stroke="#1D1412" strokeWidth="2.8" strokeLinecap="round" />
      <Path d="M47 35c3 3 6 3 8 0z" fill="#FFFFFF" />
    </G>
    <G>
      <Path d="M184 84h28l2 42h-12l-3-24-4 24h-11z" fill="#5A2BB8" />
      <Path d="M183 128c0-5 5-6 14-5v5zM201 128c0-5 6-6 15-5v5z" fill="#FFFFFF" />
      <Path d="M186 26c-4 14-4 26 2 34h24c6-10 6-24 2-36z" fill="#6B3A1E" />
      <Path d="M178 90c-2-30 4-44 20-44s23 14 20 44z" fill="#13AA46" />
      <Path
        d="M182 56c-8 8-14 10-22 10"
        stroke="#0E8A38"
        strokeWidth="10"
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx="157" cy="66" r="5.5" fill="#E0AD88" />
      <Path d="M214 56c8 10 10 20 6 30" stroke="#0E8A38" strokeWidth="9" strokeLinecap="round" fill="none" />
      <Circle cx="219" cy="89" r="4.5" fill="#E0AD88" />
      <Path d="M193 38h11v11c0 5-11 5-11 0z" fill="#C48E68" />
      <Ellipse cx="198" cy="28" rx="12" ry="14.5" fill="#E0AD88" />
      <Path d="M185 29c-3-17 5-24 14-24 10 0 15 8 13 22-6-2-10-6-12-11-3 7-8 12-15 13z" fill="#6B3A1E" />
      <Path d="M190 30h.01M197 30h.01" stroke="#3A2320" strokeWidth="2.8" strokeLinecap="round" />
      <Path d="M189 36c3 3 6 3 8 0z" fill="#FFFFFF" />
    </G>
  </Desenho>
);
