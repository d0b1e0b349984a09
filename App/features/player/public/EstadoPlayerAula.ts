import type {ComponentType} from 'react';

import type {TemplateLink} from '../../../api/ava/servicosTypes';
import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';
import type {
  AulaConceitual,
  AulaSobDemanda,
  GrupoAulasConceituais,
} from '../../../api/main/ensino/aulasTypes';

/** What the list of classes under the player gets beside its `listagemProps`. */
export interface ListagemDoPlayerProps {
  disciplina: Partial<Disciplina>;
  /** The class being played. */
  reproduzindoAtual: AulaConceitual | AulaSobDemanda;
}

interface DadosDaLista {
  /** Picked in the list under the player: the place of the class played until then is kept. */
  flLista: boolean;
  /** The list's name in the player's title. */
  dsLabel: string;
  /** The list's screen code in usage events. */
  cdTela: string;
  cdShortName: string;
  disciplina: Partial<Disciplina>;
  /** The list of classes under the player; an extra class has none. */
  renderListagem?: ComponentType<ListagemDoPlayerProps>;
  /** What that list needs to show the same variant. */
  listagemProps?: object;
}

/** The class being played, as a class list hands it over. `grupo` of an on-demand class is the class itself. */
export type DadosAulaPlayer = DadosDaLista &
  (
    | {cdTipo: 'CONCEITUAL'; aula: AulaConceitual; grupo: GrupoAulasConceituais}
    | {cdTipo: 'SOB_DEMANDA'; aula: AulaSobDemanda; grupo: AulaSobDemanda}
  );

export interface EstadoPlayerAula {
  /** A class is open. */
  flPlayerPrimeiroPlano: boolean;
  flExpandirPlayer: boolean;
  flMinimizado: boolean;
  flFullScreen: boolean;
  /** Of the subject being viewed. */
  templateUrlAulasConceituais?: TemplateLink[];
  /** In force for the class being played. */
  templateUrl?: TemplateLink[];
  data?: DadosAulaPlayer;
}

/** No class: also what the login screen and the choice of an account write back. */
export const estadoPlayerInicial: EstadoPlayerAula = {
  flPlayerPrimeiroPlano: false,
  flExpandirPlayer: false,
  flMinimizado: false,
  flFullScreen: false,
};
