import {lazyScreen} from '../../../navigation/lazyScreen';
import {emConstrucao} from './emConstrucao';

// What the tiles open. Each content loads when its tile is first tapped:
export const AgendamentoAulasPraticas = emConstrucao('ListagemAgendamentoAulasPraticasComponent');
export const Arquivos = emConstrucao('ArquivosDisciplinaComponent');
export const AtividadesAvaliativas = lazyScreen(() => import('../activities/AtividadesAvaliativasComponent'));
export const AulasConceituais = emConstrucao('AulasConceituaisComponent');
export const AulasExtras = emConstrucao('AulasExtrasComponent');
export const AulasPalestras = emConstrucao('AulasPalestrasComponent');
export const AulasEstudoCaso = emConstrucao('AulasEstudoCasoComponent');
export const AvaliacaoFormativa = emConstrucao('AvaliacaoFormativaComponent');
export const Forum = emConstrucao('ForumComponent');
export const MaterialEstudos = emConstrucao('MaterialEstudosComponent');
export const MaterialDigital = emConstrucao('MaterialDigitalComponent');
export const SimuladoEnade = emConstrucao('SimuladoEnadeComponent');
