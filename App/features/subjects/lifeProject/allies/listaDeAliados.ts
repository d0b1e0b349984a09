import type {AliadoPlanoDeEstudo} from '../../../../api/ava/projetoDeVida';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';

/** An ally of the list, with what the server has of it and what is on its way there. */
export interface AliadoListado {
  /** Tells it apart here, also before it has an identifier. It is never sent. */
  marca: number;
  /** Absent until the server has taken a new one. */
  salvo?: AliadoPlanoDeEstudo;
  /** The save that gave `salvo`. */
  salvoEm?: number;
  /** The latest change that is still unanswered. */
  enviado?: {aliado: AliadoPlanoDeEstudo; envio: number};
  /** Its removal is still unanswered: it doesn't show. */
  flRemovendo?: boolean;
}

type Lista = readonly AliadoListado[];

const semMarca = (lista: Lista, marca: number) => lista.filter(listado => listado.marca !== marca);

const alterar = (lista: Lista, marca: number, alteracao: (listado: AliadoListado) => AliadoListado): Lista =>
  lista.map(listado => (listado.marca === marca ? alteracao(listado) : listado));

/** What the student sees of an ally. */
export const dadosDe = ({enviado, salvo}: AliadoListado) => enviado?.aliado ?? salvo;

export const visiveis = (lista: Lista) => lista.filter(({flRemovendo}) => !flRemovendo);

/** A new ally, or a changed one, stands at the end at once. Saves are numbered in the order in which they go out. */
export function enviar(lista: Lista, marca: number, aliado: AliadoPlanoDeEstudo, envio: number): Lista {
  const listado = lista.find(outro => outro.marca === marca);
  return [...semMarca(lista, marca), {...listado, marca, enviado: {aliado, envio}}];
}

const mesmoAliado = (a?: AliadoPlanoDeEstudo, b?: AliadoPlanoDeEstudo) =>
  mesmoCodigo(a?.ID_PLANO_DE_ESTUDO_ALIADOS, b?.ID_PLANO_DE_ESTUDO_ALIADOS);

/** The server's list, under what is still on its way there. */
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

/** The server took a save. An answer that was overtaken changes nothing that is newer. */
export const aceitar = (lista: Lista, marca: number, envio: number, salvo: AliadoPlanoDeEstudo): Lista =>
  // A new one may have come with the server's list before its answer.
  alterar(
    lista.filter(outro => outro.marca === marca || !mesmoAliado(outro.salvo, salvo)),
    marca,
    listado => ({
      ...listado,
      ...((listado.salvoEm ?? 0) < envio && {salvo, salvoEm: envio}),
      enviado: listado.enviado?.envio === envio ? undefined : listado.enviado,
    }),
  );

/** The server refused a save: what it has shows again, and a new ally goes. */
export const recusar = (lista: Lista, marca: number, envio: number): Lista =>
  alterar(lista, marca, listado =>
    listado.enviado?.envio === envio ? {...listado, enviado: undefined} : listado,
  ).filter(dadosDe);

export const remover = (lista: Lista, marca: number): Lista =>
  alterar(lista, marca, listado => ({...listado, flRemovendo: true}));

export const confirmarRemocao = semMarca;

/** A refused removal brings the ally back, at the end. */
export function desfazerRemocao(lista: Lista, marca: number): Lista {
  const listado = lista.find(outro => outro.marca === marca);
  return listado ? [...semMarca(lista, marca), {...listado, flRemovendo: false}] : lista;
}
