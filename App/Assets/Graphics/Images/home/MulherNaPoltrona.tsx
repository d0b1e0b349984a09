/*
 * Draws a woman working on a laptop in a red armchair, with a hanging lamp on the left and plants
 * on both sides. There is no depth other than source order, so the scene is painted from back to
 * front: floor shadow and backdrop, lamp, potted plant, chair back, person, laptop, hands, chair
 * arms and finally the leaves at the lower left. A new shape has to go in at its depth, not at the
 * end.
 */
import {Circle, Ellipse, G, Path} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * Limbs are thick strokes with round caps, so a leg or sleeve is moved by editing its centre line;
 * the far leg, for instance, is a curve from (86, 134) to (132, 146), 13 wide. The hands at x=95
 * and 127 lie evenly around the laptop's centre, 111, and are painted after it so they seem to
 * hold it. The chair arms mirror about x=110 and cover the ends of the seat. The pot's rim, y 117
 * to 124, hides the bases of the leaves. The group around the plant has no transform and only
 * keeps its shapes together.
 */
export const MulherNaPoltrona = (props: ImagemProps) => (
  <Desenho viewBox="0 0 246.4 165.3" {...props}>
    <Ellipse cx="116" cy="154" rx="112" ry="9" fill="#0B4D1C" opacity="0.3" />
    <Path d="M18 148C2 104 24 52 74 34c54-20 118-6 136 44 8 24 6 50-4 70z" fill="#FFFFFF" opacity="0.18" />
    <Path d="M60 0v26" stroke="#1E3D62" strokeWidth="2.5" />
    <Path d="M40 46c0-14 8-21 20-21s20 7 20 21z" fill="#FFC400" />
    <Path d="M53 46h14c0 8-14 8-14 0z" fill="#FFF3C4" />
    <Path d="M42 50 16 132h88L78 50z" fill="#FFF3C4" opacity="0.22" />
    <G>
      <Path d="M200 120c-14-20-14-40-4-56 14 14 16 36 8 56z" fill="#0E7C3A" />
      <Path d="M204 122c2-24 12-40 28-46 2 22-8 38-24 47z" fill="#13AA46" />
      <Path d="M200 122c-14-4-22-14-24-28 16 2 24 14 26 27z" fill="#27C5AA" />
      <Path d="M188 120h32l-5 34h-22z" fill="#FB8C4E" />
      <Path d="M186 117h36v7h-36z" fill="#E8751A" />
    </G>
    <Path d="M68 92c0-30 14-46 42-46s42 16 42 46v40H68z" fill="#E0483F" />
    <Path d="M80 94c0-22 10-34 30-34s30 12 30 34v34H80z" fill="#F0625A" />
    <Path d="M72 138v14M148 138v14" stroke="#5B3A29" strokeWidth="6" strokeLinecap="round" />
    <Path d="M104 82h14v14c0 6-14 6-14 0z" fill="#B57450" />
    <Path d="M92 66c-4-24 6-34 20-34 16 0 24 12 20 32 4 14 2 26-4 32H96c-6-8-6-20-4-30z" fill="#2A1B18" />
    <Ellipse cx="111" cy="64" rx="14.5" ry="18" fill="#D39A74" />
    <Path d="M96 62c0-14 8-20 17-20s14 7 14 18c-8-1-13-5-16-10-3 7-8 11-15 12z" fill="#2A1B18" />
    <Path
      d="M103 66c1.5 1.6 4 1.6 5 0M115 66c1.5 1.6 4 1.6 5 0"
      stroke="#2A1B18"
      strokeWidth="1.8"
      strokeLinecap="round"
      fill="none"
    />
    <Path d="M106 74c3 4 8 4 11 0z" fill="#FFFFFF" />
    <Path d="M86 130c-4-26 4-38 25-38s29 12 25 38z" fill="#FFFFFF" />
    <Path d="M90 126h40c10 0 14 4 14 10l-2 4H78l-2-4c0-6 4-10 14-10z" fill="#1E5FA8" />
    <Path d="M86 134c22-4 44 0 46 12" stroke="#174C87" strokeWidth="13" strokeLinecap="round" fill="none" />
    <Path d="M126 142l6 8" stroke="#1E5FA8" strokeWidth="12" strokeLinecap="round" />
    <Path d="M92 136c-4 4-6 8-6 14" stroke="#1E5FA8" strokeWidth="12" strokeLinecap="round" fill="none" />
    <Path d="M78 156c0-6 6-8 14-6v6zM126 156c0-6 6-8 16 0z" fill="#FFC400" />
    <Path
      d="M90 102c-8 10-6 18 8 20M132 102c8 10 6 18-8 20"
      stroke="#E6EDF5"
      strokeWidth="9"
      strokeLinecap="round"
      fill="none"
    />
    <Path d="M96 108h30l4 19H92z" fill="#1E3D62" />
    <Path d="M99 111h24l3 13H96z" fill="#00DBF2" opacity="0.85" />
    <Circle cx="95" cy="122" r="4.5" fill="#D39A74" />
    <Circle cx="127" cy="122" r="4.5" fill="#D39A74" />
    <Path
      d="M62 104c-8 0-12 6-10 13l6 25h20v-24c0-9-6-14-16-14zM158 104c8 0 12 6 10 13l-6 25h-20v-24c0-9 6-14 16-14z"
      fill="#C93A33"
    />
    <Path
      d="M30 152c-2-20-10-28-20-32 0 16 6 28 18 32zM32 152c0-22 6-34 16-40 4 16-2 32-14 40z"
      fill="#13AA46"
    />
  </Desenho>
);
