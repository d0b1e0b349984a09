/*
 * Describes lesson content as sections that hold blocks. A section is itself a block, so it can
 * carry its own text or video besides those in `data`.
 */
import type {ComponentType} from 'react';

import type {Imagem} from '@/Assets/Graphics/Imagem';
import type {ConteudoAtividadeProps} from '../../menu/ItemMenuAtividades';

export interface BlocoConteudoVyra {
  imagemSuperior?: Imagem;
  dsTitulo?: string;
  dsTexto?: string;
  /** The address of a page that plays a video. */
  cdLink?: string;
  componente?: ComponentType<ConteudoAtividadeProps>;
  propsComponente?: object;
  imagemInferior?: Imagem;
}

export interface SecaoVyra extends BlocoConteudoVyra {
  /**
   * Required here, though a plain block may lack a title.
   */
  dsTitulo: string;
  data?: readonly BlocoConteudoVyra[];
  flDestacar?: boolean;
  cdBackgroundColor?: string;
  cdIcone?: string;
}
