/*
 * Content of the bottom sheet for one coupon: it loads the months of the coupon and draws a card
 * for each, with the lines that `linhasDoMes` makes. `LoadedContent` is given what to show while
 * loading, on failure and when there is nothing, and the empty state can fetch again.
 */
import {StyleSheet, View} from 'react-native';

import type {CupomPalvinco} from '@/api/main/lyceum/programasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTituloDescricaoColunaPlaceHolderComponent} from '@/shared/lists/SharedTituloDescricaoColunaPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedBottomSheetTitleComponent} from '@/shared/sheets/SharedBottomSheetTitleComponent';
import {linhasDoMes} from './linhasDaIndicacao';
import {RotulosComValores} from './RotulosComValores';

/**
 * Only `id` takes part in the request; `CD_CUPOM` serves the title alone.
 */
export function DetalheIndicacaoComponent({cupom: {id, CD_CUPOM}}: {cupom: CupomPalvinco}) {
  const {buscarDetalheIndicacao} = mainApi();
  // A coupon without an id would be asked for with an empty text. `onCupomPress` in the screen's
  // state doesn't open the sheet for such a coupon.
  const meses = useLoad(() => buscarDetalheIndicacao(id ?? ''));
  // The cards have their position as key, which is enough while they are drawn in the order of the
  // answer and keep no state here.
  return (
    <View style={styles.folha}>
      <LoadedContent
        load={meses}
        placeholder={<SharedTituloDescricaoColunaPlaceHolderComponent qtItens={3} />}
        defaultFailureText="Ocorreu um erro ao consultar os dados, por favor, tente novamente."
        empty={
          <SemConteudoComponentRefresh
            texto="Não há detalhes para este cupom"
            onRefresh={() => void meses.fetch()}
          />
        }>
        {linhas => (
          <>
            <SharedBottomSheetTitleComponent>{`Cupom ${CD_CUPOM ?? ''}`}</SharedBottomSheetTitleComponent>
            {linhas.map((mes, posicao) => (
              <SharedContainerListagemComponent key={posicao}>
                <RotulosComValores linhas={linhasDoMes(mes)} />
              </SharedContainerListagemComponent>
            ))}
          </>
        )}
      </LoadedContent>
    </View>
  );
}

const styles = StyleSheet.create({folha: {padding: 20}});
