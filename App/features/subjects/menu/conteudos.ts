/*
 * Ties each content of the subject menu to its screen module. lazyScreen gets a function with a
 * dynamic import, not the module itself, so the list of tiles can refer to every content without
 * importing the screens statically.
 */
import {lazyScreen} from '@/navigation/lazyScreen';

export const AgendamentoAulasPraticas = lazyScreen(
  () => import('@/features/scheduling/public/ListagemAgendamentoAulasPraticasComponent'),
);
export const Arquivos = lazyScreen(() => import('../material/ArquivosDisciplinaComponent'));
/**
 * Serves two tiles: "Praxa" uses it too, with isBuscarComoPraxa set.
 */
export const AtividadesAvaliativas = lazyScreen(() => import('../activities/AtividadesAvaliativasComponent'));
/**
 * Serves three tiles, told apart by flLibras and flVideosExtras.
 */
export const AulasConceituais = lazyScreen(() => import('../classes/AulasConceituaisComponent'));
export const AulasExtras = lazyScreen(() => import('../classes/AulasExtrasComponent'));
export const AulasPalestras = lazyScreen(() => import('../classes/AulasPalestrasComponent'));
export const AulasEstudoCaso = lazyScreen(() => import('../classes/AulasEstudoCasoComponent'));
export const AvaliacaoFormativa = lazyScreen(() => import('../activities/AvaliacaoFormativaComponent'));
/**
 * Also the content of "Sala do Café", which sets isBuscarComoSalaDoCafe.
 */
export const Forum = lazyScreen(() => import('@/features/messaging/public/ForumComponent'));
export const MaterialEstudos = lazyScreen(() => import('../material/MaterialEstudosComponent'));
export const MaterialDigital = lazyScreen(() => import('../material/MaterialDigitalComponent'));
export const PlanoEnsino = lazyScreen(() => import('../plan/PlanoEnsinoComponent'));
export const SimuladoEnade = lazyScreen(() => import('@/features/exams/public/SimuladoEnadeComponent'));
