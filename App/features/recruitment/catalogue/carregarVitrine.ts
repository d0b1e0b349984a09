/*
 * Loads the showcase of the first page: up to ten courses and the areas of study for each of two
 * groups, undergraduate and vocational. The four requests run one after the other and are judged
 * together, so the showcase is either complete or a failure.
 */
import type {Nicho, PainelInformacoesCurso} from '@/api/gateway/captacaoTypes';
import type {GatewayApiClient} from '@/api/gateway/GatewayApi';
import type {Imagem} from '@/Assets/Graphics/Imagem';
import {areasDeEstudo} from '@/Assets/Graphics/Images/recrutamento/AreasDeEstudo';
import {recordsOf} from '@/core/basics/recordsOf';
import type {LoadAnswer} from '@/core/basics/settle';

export interface AreaDeEstudo extends Nicho {
  Figura: Imagem;
}

interface Vitrine {
  top10CursosGraduacaoEad: PainelInformacoesCurso[];
  top10CursosProfissionalizantes: PainelInformacoesCurso[];
  areasGraduacaoEad: AreaDeEstudo[];
  areasProfissionalizantes: AreaDeEstudo[];
}

/**
 * `Math.random()` stays below 1, so the index stays inside `areasDeEstudo`. The drawing is picked
 * once per load, which keeps it the same across renders, and two areas may get the same one.
 */
const comFigura = (area: Nicho): AreaDeEstudo => ({
  ...area,
  Figura: areasDeEstudo[Math.floor(Math.random() * areasDeEstudo.length)],
});

/**
 * For 'EGRAD' this gives `cdCurso=contains(EGRAD_)&size=10` with the parentheses percent-encoded.
 */
const dezCursos = (grupo: string) => `cdCurso=contains%28${grupo}_%29&size=10`;

export async function carregarVitrine(api: GatewayApiClient): Promise<LoadAnswer<Vitrine>> {
  const graduacao = await api.getPainelInformacoesCursoPage(dezCursos('EGRAD'));
  const profissionalizantes = await api.getPainelInformacoesCursoPage(dezCursos('EPRO'));
  const areasProfissionalizantes = await api.getNichosConformeUnidadeEnsino('EAD-PRO');
  const areasGraduacao = await api.getNichosConformeUnidadeEnsino('EAD-GRAD');
  // One failed answer, or one without data, fails the whole load; an empty array passes, as it is
  // truthy.
  if (
    !(graduacao.ok && graduacao.data?.content) ||
    !(profissionalizantes.ok && profissionalizantes.data?.content) ||
    !(areasProfissionalizantes.ok && areasProfissionalizantes.data) ||
    !(areasGraduacao.ok && areasGraduacao.data)
  )
    return {ok: false};
  return {
    ok: true,
    data: {
      top10CursosGraduacaoEad: recordsOf(graduacao.data.content),
      top10CursosProfissionalizantes: recordsOf(profissionalizantes.data.content),
      areasGraduacaoEad: areasGraduacao.data.map(comFigura),
      areasProfissionalizantes: areasProfissionalizantes.data.map(comFigura),
    },
  };
}
