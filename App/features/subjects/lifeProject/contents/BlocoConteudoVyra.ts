import type {ComponentType} from 'react';

import type {Imagem} from '../../../../Assets/Graphics/Imagem';
import type {ConteudoAtividadeProps} from '../../menu/ItemMenuAtividades';

/** A section of a life-project subject, or an element within one. It shows what it has, in this order. */
export interface BlocoConteudoVyra {
  imagemSuperior?: Imagem;
  /** Of a section: the title of its tile. Of an element: its heading. */
  dsTitulo?: string;
  dsTexto?: string;
  /** The page of a class video. */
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
