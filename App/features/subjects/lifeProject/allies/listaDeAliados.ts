import type {AliadoPlanoDeEstudo} from '@/api/ava/projetoDeVida';
import {isSameId} from '@/core/texts/isSameId';

export interface AliadoListado {
  /** Identifies the ally within the app, even before the server has given it an identifier. */
  marca: number;
  /** Missing until the server has saved a new ally. */
  salvo?: AliadoPlanoDeEstudo;
  /** The number of the save request that brought `salvo`. A late answer doesn't replace newer data. */
  salvoEm?: number;
  /** The latest change that the server hasn't answered yet. */
  enviado?: {aliado: AliadoPlanoDeEstudo; envio: number};
  flRemovendo?: boolean;
}

type Lista = readonly AliadoListado[];

const semMarca = (lista: Lista, marca: number) => lista.filter(listado => listado.marca !== marca);

const alterar = (lista: Lista, marca: number, alteracao: (listado: AliadoListado) => AliadoListado): Lista =>
  lista.map(listado => (listado.marca === marca ? alteracao(listado) : listado));

export const dadosDe = ({enviado, salvo}: AliadoListado) => enviado?.aliado ?? salvo;

export const visiveis = (lista: Lista) => lista.filter(({flRemovendo}) => !flRemovendo);

/** `envio` numbers the save requests in the order in which they are sent. */
export function enviar(lista: Lista, marca: number, aliado: AliadoPlanoDeEstudo, envio: number): Lista {
  const listado = lista.find(outro => outro.marca === marca);
  return [...semMarca(lista, marca), {...listado, marca, enviado: {aliado, envio}}];
}

const mesmoAliado = (a?: AliadoPlanoDeEstudo, b?: AliadoPlanoDeEstudo) =>
  isSameId(a?.ID_PLANO_DE_ESTUDO_ALIADOS, b?.ID_PLANO_DE_ESTUDO_ALIADOS);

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

export const aceitar = (lista: Lista, marca: number, envio: number, salvo: AliadoPlanoDeEstudo): Lista =>
  // If the list was loaded between the saving and its answer, it contains the ally a second time.
  alterar(
    lista.filter(outro => outro.marca === marca || !mesmoAliado(outro.salvo, salvo)),
    marca,
    listado => ({
      ...listado,
      ...((listado.salvoEm ?? 0) < envio && {salvo, salvoEm: envio}),
      enviado: listado.enviado?.envio === envio ? undefined : listado.enviado,
    }),
  );

/** An ally that was never saved disappears. */
export const recusar = (lista: Lista, marca: number, envio: number): Lista =>
  alterar(lista, marca, listado =>
    listado.enviado?.envio === envio ? {...listado, enviado: undefined} : listado,
  ).filter(dadosDe);

export const remover = (lista: Lista, marca: number): Lista =>
  alterar(lista, marca, listado => ({...listado, flRemovendo: true}));

export const confirmarRemocao = semMarca;

export function desfazerRemocao(lista: Lista, marca: number): Lista {
  const listado = lista.find(outro => outro.marca === marca);
  return listado ? [...semMarca(lista, marca), {...listado, flRemovendo: false}] : lista;
}
