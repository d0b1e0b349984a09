import type {ImageURISource} from 'react-native';

import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {EspacoCalouroImagens} from '../space/EspacoCalouroImagens';

/** A story. The student opens it by pressing its round picture. */
export interface AtalhoEspacoCalouro {
  id: string;
  /** Shown below the round picture and on the story's card. */
  titulo: string;
  descricao: string;
  imagem: ImageURISource;
  /** An address that opens outside the app. */
  link?: string;
}

export const atalhos: readonly AtalhoEspacoCalouro[] = [
  {
    id: 'boas-vindas-zuli',
    titulo: 'Boas-vindas do Zuli',
    descricao: 'Seu amigo virtual para te ajudar em cada etapa da graduação',
    imagem: EspacoCalouroImagens.stories.boasVindasZuli,
  },
  {
    id: 'instagram',
    titulo: 'Siga a gente no Instagram',
    descricao: 'Acompanhe novidades, bastidores e conteúdos exclusivos',
    imagem: EspacoCalouroImagens.stories.instagram,
    link: EnvironmentConfig.instagramURL,
  },
];
