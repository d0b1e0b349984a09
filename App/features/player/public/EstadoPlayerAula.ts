import type {ComponentType} from 'react';

import type {TemplateLink} from '@/api/ava/servicosTypes';
import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import type {AulaConceitual, AulaSobDemanda, GrupoAulasConceituais} from '@/api/main/ensino/aulasTypes';

export interface ListagemDoPlayerProps {
  disciplina: Partial<Disciplina>;
  reproduzindoAtual: AulaConceitual | AulaSobDemanda;
}

interface DadosDaLista {
  flLista: boolean;
  /** The list's name in the title of the player. */
  dsLabel: string;
  /** The list's name in usage events. */
  cdTela: string;
  cdShortName: string;
  disciplina: Partial<Disciplina>;
  /** Missing for extra classes, whose list isn't shown under the player. */
  renderListagem?: ComponentType<ListagemDoPlayerProps>;
  /** With these props `renderListagem` shows the same classes as the list in which the student has picked the class. */
  listagemProps?: object;
}

/** "CONCEITUAL" classes are recorded videos, "SOB_DEMANDA" classes live transmissions or their recordings. */
export type DadosAulaPlayer = DadosDaLista &
  (
    | {cdTipo: 'CONCEITUAL'; aula: AulaConceitual; grupo: GrupoAulasConceituais}
    | {cdTipo: 'SOB_DEMANDA'; aula: AulaSobDemanda; grupo: AulaSobDemanda}
  );

export interface EstadoPlayerAula {
  /** Whether the player is open, even if it is minimised. */
  flPlayerPrimeiroPlano: boolean;
  flExpandirPlayer: boolean;
  flMinimizado: boolean;
  flFullScreen: boolean;
  templateUrlAulasConceituais?: TemplateLink[];
  /** Those of the class being played. `templateUrlAulasConceituais` changes with the next subject's page. */
  templateUrl?: TemplateLink[];
  data?: DadosAulaPlayer;
}

export const estadoPlayerInicial: EstadoPlayerAula = {
  flPlayerPrimeiroPlano: false,
  flExpandirPlayer: false,
  flMinimizado: false,
  flFullScreen: false,
};
