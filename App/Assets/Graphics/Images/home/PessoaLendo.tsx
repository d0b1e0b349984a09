/*
 * Draws a person sitting cross-legged and reading, between two potted plants and with two small
 * open books on the floor. Shapes are painted from back to front: shadow and backdrop, plants,
 * legs, torso, head, sleeves, the book, the hands and then the small books. The book hides the
 * ends of the sleeves, and the hands come after it so that they rest on its cover. Swapping any of
 * these steps would break the grip.
 */
import {Circle, Ellipse, G, Path} from 'react-native-svg';

import type {ImagemProps} from '../../Imagem';
import {Desenho} from './Desenho';

/**
 * The reader and the book are centred on x=128: the hands are at 92 and 164, and the sleeves start
 * at 98 and 158. The hands have radius 7 to match the sleeves' stroke of 14. The teal cover spans
 * x 88 to 168 and the white pages 93 to 163, leaving a rim of 5 on each side. The two floor books
 * repeat the same paths, the second moved 112 to the right, so its spine at x=74 lands at 186.
 * They differ only in cover colour, and a change of shape must be made in both.
 */
export const PessoaLendo = (props: ImagemProps) => (
  <Desenho viewBox="0 0 265 197.5" {...props}>
    <Ellipse cx="126" cy="180" rx="122" ry="12" fill="#2B0F3D" opacity="0.35" />
    <Path
      d="M20 92c18-52 78-74 126-58 50 16 92 58 78 112-4 16-12 28-22 34H34C12 160 8 126 20 92z"
      fill="#FFFFFF"
      opacity="0.14"
    />
    <G>
      <Path d="M24 146c-12-16-14-32-6-46 12 10 14 28 10 46z" fill="#27C5AA" />
      <Path d="M28 148c2-22 12-36 26-40 2 18-8 34-22 41z" fill="#13AA46" />
      <Path d="M26 148c-4-28 2-48 12-62" stroke="#0B7A32" strokeWidth="2" fill="none" />
      <Path d="M12 146h34l-5 34H17z" fill="#FB8C4E" />
      <Path d="M10 143h38v8H10z" fill="#E8751A" />
    </G>
    <G>
      <Path d="M226 150c-8-24-4-42 8-56 10 16 8 38-2 56z" fill="#27C5AA" />
      <Path d="M230 152c4-18 14-28 28-30-2 16-12 26-26 31z" fill="#13AA46" />
      <Path d="M214 150h36l-5 30h-26z" fill="#FDA403" />
      <Path d="M212 147h40v7h-40z" fill="#E8751A" />
    </G>
    <Path d="M74 180c-8-14 2-26 20-26h66c20 0 30 12 22 26z" fill="#1E3D62" />
    <Path
      d="M78 172c16-12 44-12 52 2M178 172c-16-12-44-12-52 2"
      stroke="#12263F"
      strokeWidth="3"
      fill="none"
      strokeLinecap="round"
    />
    <Path d="M94 158c-4-34 4-56 34-56s38 22 34 56z" fill="#FFC400" />
    <Path d="M119 88h18v18c0 8-18 8-18 0z" fill="#A0623F" />
    <Path d="M101 72c-6-30 10-46 30-46 22 0 32 18 26 44 4 12 4 24-4 32h-46c-8-8-8-20-6-30z" fill="#3A2320" />
    <Ellipse cx="128" cy="70" rx="20" ry="24" fill="#C98A62" />
    <Path d="M107 66c2-18 12-26 24-25 12 0 18 10 18 23-10-2-16-6-20-12-4 8-12 13-22 14z" fill="#3A2320" />
    <Path
      d="M117 74c2 2 5 2 7 0M133 74c2 2 5 2 7 0"
      stroke="#3A2320"
      strokeWidth="2"
      strokeLinecap="round"
      fill="none"
    />
    <Path d="M122 83c4 4 9 4 13 0" stroke="#8A4B2C" strokeWidth="2.2" strokeLinecap="round" fill="none" />
    <Path
      d="M98 122c-8 12-8 24 4 30l20-4M158 122c8 12 8 24-4 30l-20-4"
      stroke="#F2A900"
      strokeWidth="14"
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Path
      d="M128 132c-10-8-26-10-40-6v28c14-4 30-2 40 6 10-8 26-10 40-6v-28c-14-4-30-2-40 6z"
      fill="#00A9C0"
    />
    <Path d="M128 130c-9-7-23-8-35-5v24c12-3 26-1 35 6 9-7 23-9 35-6v-24c-12-3-26-2-35 5z" fill="#FFFFFF" />
    <Path
      d="M128 130v25M100 131c7-1 14 0 20 4M100 139c7-1 14 0 20 4M156 131c-7-1-14 0-20 4M156 139c-7-1-14 0-20 4"
      stroke="#9FC7D1"
      strokeWidth="2"
      fill="none"
    />
    <Circle cx="92" cy="148" r="7" fill="#C98A62" />
    <Circle cx="164" cy="148" r="7" fill="#C98A62" />
    <G>
      <Path d="M50 176c8-6 18-6 24 0 6-6 16-6 24 0v-12c-8-6-18-6-24 0-6-6-16-6-24 0z" fill="#FFFFFF" />
      <Path d="M74 164v12" stroke="#B8B0C9" strokeWidth="2" />
      <Path d="M48 178c9-5 18-5 26 0 8-5 17-5 26 0v4H48z" fill="#F55753" />
    </G>
    <G transform="translate(112 0)">
      <Path d="M50 176c8-6 18-6 24 0 6-6 16-6 24 0v-12c-8-6-18-6-24 0-6-6-16-6-24 0z" fill="#FFFFFF" />
      <Path d="M74 164v12" stroke="#B8B0C9" strokeWidth="2" />
      <Path d="M48 178c9-5 18-5 26 0 8-5 17-5 26 0v4H48z" fill="#48B0F7" />
    </G>
  </Desenho>
);
