import type {Imagem} from '@/Assets/Graphics/Imagem';
import {LogoNorvel} from '@/Assets/Graphics/Logo/LogoNorvel';
import {Colors} from './Colors';

/** Other pictures are imported where they are shown, so that they are loaded only then. */
export const Images = {
  logoWhite: props => <LogoNorvel color={Colors.white} {...props} />,
  logo_simples: LogoNorvel,
  logo_norvel_app_branco: props => <LogoNorvel color={Colors.white} flApp {...props} />,
} satisfies Record<string, Imagem>;
