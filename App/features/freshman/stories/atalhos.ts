/*
 * Holds the shortcuts of the freshman area, which appear both as round buttons and as story cards.
 */
import type {ImageURISource} from 'react-native';

import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {EspacoCalouroImagens} from '../space/EspacoCalouroImagens';

export interface AtalhoEspacoCalouro {
  id: string;
  titulo: string;
  descricao: string;
  imagem: ImageURISource;
  link?: string;
}

/**
 * The order here is the order on the screen. Each id serves as a list key and must stay unique;
 * without a link the card has no button.
 */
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
