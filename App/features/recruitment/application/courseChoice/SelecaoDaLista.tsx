/*
 * Shows one loaded list as a select menu, or a placeholder while it loads, or a retry message
 * after a failure. The menu works with names only, and the chosen position leads back to the whole
 * item.
 */
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import type {LoadState} from '@/shared/screens/LoadState';
import {Colors} from '@/theme/Colors';
import {FundoDoCampo} from '../FundoDoCampo';

interface Props<Item> {
  rotulo: string;
  carga: LoadState<readonly Item[]>;
  /**
   * Gives both the visible label and the menu's value, so it must return the same text that the
   * caller passes as `escolhido`.
   */
  nome: (item: Item) => string;
  /** The name and not the code, so that the choice shows even if the loaded list doesn't contain it. */
  escolhido: string | undefined;
  onEscolher: (item: Item) => void;
  multiline?: boolean;
}

export function SelecaoDaLista<Item>({rotulo, carga, nome, escolhido, onEscolher, multiline}: Props<Item>) {
  // Comes before the failure check, so a load under way shows as loading even if a failure is
  // still recorded.
  if (carga.flFetching) return <SharedListagemPlaceHolderComponent height={48} />;
  if (carga.hasFailed)
    return (
      <SemConteudoComponentRefresh
        texto="Não foi possível carregar os dados"
        textColor={Colors.white}
        onRefresh={() => void carga.fetch()}
      />
    );
  // The menu reports a position, which must be looked up in this same array. Missing data gives an
  // empty menu.
  const opcoes = [...(carga.data ?? [])];
  return (
    <FundoDoCampo>
      <CustomSelectMenu<Item, string>
        placeholder={rotulo}
        data={opcoes}
        value={escolhido ?? ''}
        valueExtractor={nome}
        labelExtractor={nome}
        multiline={multiline}
        onChangeText={(_, posicao) => onEscolher(opcoes[posicao])}
      />
    </FundoDoCampo>
  );
}
