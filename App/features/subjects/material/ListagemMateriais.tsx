/*
 * Draws a loaded list of material as rows with an icon, a title and a detail, leaving the choice
 * between the loading, empty, failed and filled states to `LoadedContent`. The caller owns the
 * data: `textos` turns an item into its two lines, and `ocupados` tells which rows are busy. A
 * press hands the item itself back through `onItemPress`, so the caller can mark it busy and pass
 * the new set in.
 */
import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Texto} from '@/api/types';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import type {LoadState} from '@/shared/screens/LoadState';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {Metrics} from '@/theme/Metrics';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import {IconeArquivo} from './IconeArquivo';

interface TextosDoMaterial {
  titulo: Texto | undefined;
  detalhe: Texto | undefined;
  /**
   * Draws the title in the default font instead of the medium weight.
   */
  flTituloNormal?: boolean;
}

interface Props<T> {
  carga: LoadState<T[]>;
  /**
   * Stands above the rows, and above the empty notice if `flCabecalhoSempre` is set.
   */
  cabecalho: ReactElement;
  dsVazio: string;
  textoFalha?: string;
  /**
   * Needed where the header is also the way back: without it, an empty list would leave the user
   * with no back button from this component.
   */
  flCabecalhoSempre?: boolean;
  textos: (item: T) => TextosDoMaterial;
  /**
   * Looked up with `has(item)`, which compares by identity. It must hold the same objects as the
   * loaded list, because an equal copy would not mark its row.
   */
  ocupados: ReadonlySet<T>;
  onItemPress: (item: T) => void;
}

/**
 * Rows are keyed by position, since the generic item type promises no id. A row should therefore
 * keep no state of its own: after a reload in another order, that state would stay at the position
 * instead of following the item.
 */
export function ListagemMateriais<T extends {tipo?: Texto}>({
  carga,
  cabecalho,
  dsVazio,
  textoFalha = 'Ocorreu um erro ao carregar os materiais, por favor, tente novamente.',
  flCabecalhoSempre = false,
  textos,
  ocupados,
  onItemPress,
}: Props<T>) {
  return (
    <View style={styles.container}>
      <LoadedContent
        load={carga}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        empty={
          <>
            {flCabecalhoSempre && cabecalho}
            <SemConteudoComponentRefresh texto={dsVazio} onRefresh={() => void carga.fetch()} />
          </>
        }
        defaultFailureText={textoFalha}>
        {itens => (
          <>
            {cabecalho}
            {itens.map((item, posicao) => (
              <LinhaMaterial
                key={posicao}
                tipo={item.tipo}
                {...textos(item)}
                flOcupado={ocupados.has(item)}
                onPress={() => onItemPress(item)}
              />
            ))}
          </>
        )}
      </LoadedContent>
    </View>
  );
}

interface LinhaProps extends TextosDoMaterial {
  tipo: Texto | undefined;
  flOcupado: boolean;
  onPress: () => void;
}

/**
 * While the item is busy, a spinner takes the place of the icon. Both sit in the same box of fixed
 * width, so the texts do not shift when the state changes.
 */
function LinhaMaterial({tipo, titulo, detalhe, flTituloNormal, flOcupado, onPress}: LinhaProps) {
  const {colors} = useTemaService();
  return (
    <SharedContainerListagemComponent
      onPress={onPress}
      isFetching={flOcupado}
      containerStyle={styles.linha}
      mainContainerStyle={{backgroundColor: colors.surface}}>
      <View style={styles.icone}>
        {flOcupado ? <SharedActivityIndicatorComponent /> : <IconeArquivo tipo={tipo} />}
      </View>
      <View style={styles.textos}>
        <SharedTextoSpanComponent
          numberOfLines={2}
          fontFamily={flTituloNormal ? undefined : Fonts.type.robotoMedium}
          style={{color: colors.onSurface}}>
          {titulo}
        </SharedTextoSpanComponent>
        <SharedTextoCaptionComponent style={styles.detalhe}>{detalhe}</SharedTextoCaptionComponent>
      </View>
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({
  container: {marginHorizontal: Metrics.doubleBaseMargin, paddingBottom: 20},
  linha: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: 10},
  icone: {width: 24, alignItems: 'center'},
  textos: {flex: 1, paddingLeft: 10, borderLeftWidth: 1, borderLeftColor: Colors.frost},
  detalhe: {fontSize: moderateScale(Fonts.size.small)},
});
