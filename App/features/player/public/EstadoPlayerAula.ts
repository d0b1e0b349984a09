import type {ComponentType} from 'react';

import type {TemplateLink} from '@/api/ava/servicosTypes';
import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import type {AulaConceitual, AulaSobDemanda, GrupoAulasConceituais} from '@/api/main/ensino/aulasTypes';

/**
 * What the player passes to the list of classes beneath the video. The list also receives the props in
 * `listagemProps`.
 */
export interface ListagemDoPlayerProps {
  disciplina: Partial<Disciplina>;
  reproduzindoAtual: AulaConceitual | AulaSobDemanda;
}

interface DadosDaLista {
  /** Whether the student has picked this class in the list under the player. */
  flLista: boolean;
  /** The name of the class list, for the title in the player. */
  dsLabel: string;
  /** The name by which usage events know the screen with the class list. */
  cdTela: string;
  cdShortName: string;
  disciplina: Partial<Disciplina>;
  /**
   * The component that lists classes under the player. Undefined for classes from the list of extra classes
   * (`AulasExtrasComponent`), which isn't shown there.
   */
  renderListagem?: ComponentType<ListagemDoPlayerProps>;
  /**
   * Further props for `renderListagem`. They make it show the same classes as the list in which the student has
   * picked this class.
   */
  listagemProps?: object;
}

/**
 * The class being played, with the data of the list in which the student has picked it. A conceptual class
 * (`CONCEITUAL`) is a recorded video. An on-demand class (`SOB_DEMANDA`) is or was transmitted live; its `grupo` is
 * the class itself.
 */
export type DadosAulaPlayer = DadosDaLista &
  (
    | {cdTipo: 'CONCEITUAL'; aula: AulaConceitual; grupo: GrupoAulasConceituais}
    | {cdTipo: 'SOB_DEMANDA'; aula: AulaSobDemanda; grupo: AulaSobDemanda}
  );

export interface EstadoPlayerAula {
  /** Whether the player is open with a class. It can be expanded, minimised or in full screen. */
  flPlayerPrimeiroPlano: boolean;
  flExpandirPlayer: boolean;
  flMinimizado: boolean;
  flFullScreen: boolean;
  /**
   * The templates from which the app builds the addresses of recorded classes (`aulas conceituais`). They belong to
   * the subject that the student is viewing.
   */
  templateUrlAulasConceituais?: TemplateLink[];
  /** The templates for the class being played. They stay the same when the student goes on to another subject. */
  templateUrl?: TemplateLink[];
  data?: DadosAulaPlayer;
}

/** The state without a class. The login screen and the choice of an account set it to close the player. */
export const estadoPlayerInicial: EstadoPlayerAula = {
  flPlayerPrimeiroPlano: false,
  flExpandirPlayer: false,
  flMinimizado: false,
  flFullScreen: false,
};
