/*
 * Builds the value and label pairs that selection fields offer, from fixed texts or from a server
 * answer. Items without a value are dropped, an item without a label shows its value, and a failed
 * answer stays a failure instead of becoming an empty list.
 */
import type {LoadAnswer} from '@/core/basics/settle';
import type {ApiResponse} from '@/core/http/types';
import {isVazio, texto} from './valores';

export interface Opcao {
  valor: string;
  rotulo: string;
}

/**
 * Value and label are equal, which is how CampoSelecao recognises a list whose numbers may be
 * shown as they are.
 */
export const opcoes = (...valores: string[]): Opcao[] => valores.map(valor => ({valor, rotulo: valor}));

/** The record stores the property `valor`, and the student reads the property `rotulo`. */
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
