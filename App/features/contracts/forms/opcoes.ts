import type {LoadAnswer} from '../../../core/hooks/settle';
import type {ApiResponse} from '../../../core/http/types';
import {isVazio, texto} from './valores';

export interface Opcao {
  /** What the record keeps. */
  valor: string;
  rotulo: string;
}

export const opcoes = (...valores: string[]): Opcao[] => valores.map(valor => ({valor, rotulo: valor}));

/** The options of a loaded list: what each stores, and what it shows where that is something else. */
export const lerOpcoes =
  <Item extends object>(valor: keyof Item, rotulo: keyof Item = valor) =>
  (resposta: ApiResponse<Item[]>): LoadAnswer<Opcao[]> =>
    resposta.ok
      ? {
          ok: true,
          data: (resposta.data ?? [])
            .filter(item => !isVazio(item[valor]))
            .map(item => ({valor: texto(item[valor]), rotulo: texto(item[rotulo]) || texto(item[valor])})),
        }
      : {ok: false};

export const ESTADOS_CIVIS = opcoes(
  'Solteiro',
  'Casado',
  'Separado',
  'Viuvo',
  'Divorciado',
  'Marital',
  'Separado Judicialmente',
  'Separado Consensualmente',
  'União Estável',
);
