import type {AliadoPlanoDeEstudo} from '@/api/ava/projetoDeVida';
import {isSameId} from '@/core/texts/isSameId';

/**
 * A row in the list of the student's allies, who are people that support the student. It holds the data that the
 * server has saved (`salvo`) and a change that is still being sent (`enviado`).
 */
export interface AliadoListado {
  /** Identifies the ally within the app, even before the server has given it an identifier. It is never sent. */
  marca: number;
  /** The data that the server has saved. Absent until a new ally has been saved. */
  salvo?: AliadoPlanoDeEstudo;
  /**
   * The number of the save request that brought `salvo`. The answer to an older request doesn't replace newer data.
   */
  salvoEm?: number;
  /** The latest change that the server hasn't answered yet, with the number of its save request. */
  enviado?: {aliado: AliadoPlanoDeEstudo; envio: number};
  /** Whether the ally is being removed. The ally is hidden until the server has answered. */
  flRemovendo?: boolean;
}

type Lista = readonly AliadoListado[];

const semMarca = (lista: Lista, marca: number) => lista.filter(listado => listado.marca !== marca);

const alterar = (lista: Lista, marca: number, alteracao: (listado: AliadoListado) => AliadoListado): Lista =>
  lista.map(listado => (listado.marca === marca ? alteracao(listado) : listado));

/** The ally's data as the student sees it: the change being sent, or else what the server has saved. */
export const dadosDe = ({enviado, salvo}: AliadoListado) => enviado?.aliado ?? salvo;

export const visiveis = (lista: Lista) => lista.filter(({flRemovendo}) => !flRemovendo);

/**
 * Puts a new or changed ally at the end of the list at once, before the server has answered. `envio` numbers the save
 * requests in the order in which they are sent.
 */
export function enviar(lista: Lista, marca: number, aliado: AliadoPlanoDeEstudo, envio: number): Lista {
  const listado = lista.find(outro => outro.marca === marca);
  return [...semMarca(lista, marca), {...listado, marca, enviado: {aliado, envio}}];
}

const mesmoAliado = (a?: AliadoPlanoDeEstudo, b?: AliadoPlanoDeEstudo) =>
  isSameId(a?.ID_PLANO_DE_ESTUDO_ALIADOS, b?.ID_PLANO_DE_ESTUDO_ALIADOS);

/** Takes over the server's list, but keeps the changes and removals that the server hasn't answered yet. */
export function juntar(lista: Lista, salvos: readonly AliadoPlanoDeEstudo[], novaMarca: () => number): Lista {
  const emCurso = lista.filter(({enviado, flRemovendo}) => enviado || flRemovendo);
  return [
    ...salvos.map(salvo => ({
      marca: novaMarca(),
      ...lista.find(listado => mesmoAliado(listado.salvo, salvo)),
      salvo,
    })),
    ...emCurso.filter(listado => !salvos.some(salvo => mesmoAliado(listado.salvo, salvo))),
  ];
}

/** Notes that the server has saved an ally. If the answer to an older request arrives late, the newer data stays. */
export const aceitar = (lista: Lista, marca: number, envio: number, salvo: AliadoPlanoDeEstudo): Lista =>
  // Removes a second entry of the same ally. It exists if the list was loaded again after the server had saved the
  // ally, but before this answer arrived.
  alterar(
    lista.filter(outro => outro.marca === marca || !mesmoAliado(outro.salvo, salvo)),
    marca,
    listado => ({
      ...listado,
      ...((listado.salvoEm ?? 0) < envio && {salvo, salvoEm: envio}),
      enviado: listado.enviado?.envio === envio ? undefined : listado.enviado,
    }),
  );

/**
 * Undoes a change that the server has refused. The ally shows its saved data again; an ally that was never saved
 * disappears.
 */
export const recusar = (lista: Lista, marca: number, envio: number): Lista =>
  alterar(lista, marca, listado =>
    listado.enviado?.envio === envio ? {...listado, enviado: undefined} : listado,
  ).filter(dadosDe);

export const remover = (lista: Lista, marca: number): Lista =>
  alterar(lista, marca, listado => ({...listado, flRemovendo: true}));

export const confirmarRemocao = semMarca;

/** Shows an ally again whose removal the server has refused. It stands at the end of the list. */
export function desfazerRemocao(lista: Lista, marca: number): Lista {
  const listado = lista.find(outro => outro.marca === marca);
  return listado ? [...semMarca(lista, marca), {...listado, flRemovendo: false}] : lista;
}
