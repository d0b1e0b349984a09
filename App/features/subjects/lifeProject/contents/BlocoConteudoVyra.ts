import type {ComponentType} from 'react';

import type {Imagem} from '@/Assets/Graphics/Imagem';
import type {ConteudoAtividadeProps} from '../../menu/ItemMenuAtividades';

/**
 * A section of a life-planning subject, or an element within a section. The screen shows the properties that are set,
 * in the order in which they stand here.
 */
export interface BlocoConteudoVyra {
  imagemSuperior?: Imagem;
  /** The title of the tile if this is a section, or the heading if this is an element. */
  dsTitulo?: string;
  dsTexto?: string;
  /** The address of the page that plays a class video. */
  cdLink?: string;
  componente?: ComponentType<ConteudoAtividadeProps>;
  propsComponente?: object;
  imagemInferior?: Imagem;
}

export interface SecaoVyra extends BlocoConteudoVyra {
  dsTitulo: string;
  data?: readonly BlocoConteudoVyra[];
  flDestacar?: boolean;
  cdBackgroundColor?: string;
  cdIcone?: string;
}
