/*
 * Builds the data of two analytics events, one for viewing a course and one for putting it in the
 * cart. Both share the item made by itemDoCurso; nothing is sent from here.
 */
import type {PainelInformacoesCurso, PrecoCursoPolo} from '@/api/gateway/captacaoTypes';
import {categoriaDaModalidade} from '../catalogue/unidadesDeEnsino';
import type {EscolhasDaInscricao} from '../flow/criarFluxo';

/**
 * The choices may be incomplete, so a missing one leaves its field undefined instead of throwing.
 */
const itemDoCurso = (
  {cursoSelecionado, modalidadeSelecionada, cidadeSelecionada, estadoSelecionado}: EscolhasDaInscricao,
  painel: PainelInformacoesCurso | undefined,
) => ({
  item_id: cursoSelecionado?.idCurso,
  item_name: cursoSelecionado?.nmCurso,
  item_variant: modalidadeSelecionada?.value,
  item_category: categoriaDaModalidade(modalidadeSelecionada),
  item_category2: painel?.dsModalidade,
  item_category3: cidadeSelecionada?.nmCidade,
  item_category4: cidadeSelecionada?.nmCidade,
  item_category5: estadoSelecionado?.nmEstado,
});

/**
 * painel and preco are optional, so an event can be built before they have loaded.
 */
interface Visto {
  escolhas: EscolhasDaInscricao;
  painel?: PainelInformacoesCurso;
  preco?: PrecoCursoPolo;
}

export const visaoDoCurso = ({escolhas, painel, preco}: Visto) => ({
  currency: 'BRL',
  region: escolhas.estadoSelecionado?.nmEstado,
  city: escolhas.cidadeSelecionada?.nmCidade,
  value: preco?.vlDemais,
  quantity: preco?.nrParcela,
  items: [itemDoCurso(escolhas, painel)],
});

/**
 * Has no region or city of its own; the place is found just in the item.
 */
export const cursoNoCarrinho = ({escolhas, painel, preco}: Visto) => ({
  currency: 'BRL',
  value: preco?.vlDemaisBruto,
  quantity: preco?.nrParcela,
  items: [itemDoCurso(escolhas, painel)],
});
