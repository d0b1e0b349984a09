/*
 * Turns the static sections of each course module into what the menu shows: the sections
 * themselves plus one tile for each. The shared closing sections are appended first, so they get
 * tiles like the others. A tile carries a render function that opens its section in the detail
 * component. The menu finds a module's builder by the template path of the subject.
 */
import {once} from '@/api/once';
import {Colors} from '@/theme/Colors';
import type {ItemMenuAtividades} from '../menu/ItemMenuAtividades';
import type {SecaoVyra} from './contents/BlocoConteudoVyra';
import {identificacaoDeOportunidades} from './contents/identificacaoDeOportunidades';
import {oportunidadesEResultados} from './contents/oportunidadesEResultados';
import {secoesFinais} from './contents/partesComuns';
import {preparacaoParaOportunidades} from './contents/preparacaoParaOportunidades';
import {projetoDeVida} from './contents/projetoDeVida';
import {VyraDetalheComponent} from './VyraDetalheComponent';

export interface ConteudoVyra {
  data: readonly SecaoVyra[];
  titulos: readonly ItemMenuAtividades[];
}

/**
 * A section's own colour wins over `flDestacar`, which is why the closing sections keep theirs.
 */
const corDaSecao = ({cdBackgroundColor, flDestacar}: SecaoVyra) =>
  cdBackgroundColor ?? (flDestacar ? Colors.geraldine : Colors.jellyBean);

/**
 * `item` and `index` come after the spread, so the sheet's props can't override them. The index
 * counts from 0 over the joined list: in module 51 the files section gets 12.
 */
const tileDaSecao = (item: SecaoVyra, index: number): ItemMenuAtividades => ({
  nmItem: item.dsTitulo,
  flAtivo: true,
  cdBackgroundColor: corDaSecao(item),
  cdIcone: item.cdIcone,
  componente: daFolha => <VyraDetalheComponent {...daFolha} item={item} index={index} />,
  flRolagem: false,
});

const conteudo = (secoes: readonly SecaoVyra[]) =>
  once((): ConteudoVyra => {
    const data = [...secoes, ...secoesFinais];
    return {data, titulos: data.map(tileDaSecao)};
  });

/**
 * In spite of the `use` prefix these run outside components too, as in the test, and the menu
 * calls them conditionally, so no React hook may go into the builder.
 */
export const useProjetoDeVidaConteudoState = conteudo(projetoDeVida);
export const useIdentificacaoDeOportunidadesConteudoState = conteudo(identificacaoDeOportunidades);
export const usePreparacaoParaOportunidadesConteudoState = conteudo(preparacaoParaOportunidades);
export const useOportunidadesEresultadosConteudoState = conteudo(oportunidadesEResultados);

/** By the `dsCaminhoTemplate` of the subject. */
export const conteudosVyra: Readonly<Record<string, (() => ConteudoVyra) | undefined>> = {
  'template-vyra-projeto-de-vida-51': useProjetoDeVidaConteudoState,
  'template-vyra-projeto-de-vida-52': useIdentificacaoDeOportunidadesConteudoState,
  'template-vyra-projeto-de-vida-53': usePreparacaoParaOportunidadesConteudoState,
  'template-vyra-projeto-de-vida-54': useOportunidadesEresultadosConteudoState,
};
