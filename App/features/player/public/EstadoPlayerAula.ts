import type {ComponentType} from 'react';

export interface TemplateLink {
  dsLink?: string;
  dsLinkBackup?: string;
}

/** The class being played, as a class list hands it over. */
export interface DadosAulaPlayer {
  aula: {
    id: number;
    descricaoAula?: string;
    /** true: liked, false: disliked, null: no mark. */
    curtiu: boolean | null;
    status?: {valor: number; descricao?: string};
  };
  cdTipo: 'CONCEITUAL' | 'SOB_DEMANDA';
  disciplina?: object;
  /** The list of classes under the player, and what it gets beside the subject and the class being played. */
  renderListagem?: ComponentType<{disciplina: object; reproduzindoAtual: object}>;
  listagemProps?: object;
}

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
