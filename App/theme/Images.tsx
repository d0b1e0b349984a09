import type {Imagem} from '@/Assets/Graphics/Imagem';
import {LogoNorvel} from '@/Assets/Graphics/Logo/LogoNorvel';
import {Colors} from './Colors';

/**
 * The app's logos. Other pictures belong to one feature, which imports them from `App/Assets/Graphics`, so that they
 * are loaded only with that feature.
 */
export const Images = {
  logoWhite: props => <LogoNorvel color={Colors.white} {...props} />,
  logo_simples: LogoNorvel,
  logo_norvel_app_branco: props => <LogoNorvel color={Colors.white} flApp {...props} />,
} satisfies Record<string, Imagem>;
