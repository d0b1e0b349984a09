/*
 * Lets the student choose how many instalments to pay early, see the ways to pay with their
 * discounts, and confirm one of them in a sheet. The state hook supplies the data and the
 * handlers, and this screen only connects them to the views. Three sheets stay part of the tree:
 * one for the confirmation, one for the Pix code and one for NuPay. The hook shares their refs
 * with the screen.
 */
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {FinanceiroAvisoInicialNuPayComponent} from '../nupay/FinanceiroAvisoInicialNuPayComponent';
import {FinanceiroPixComponent} from '../pix/FinanceiroPixComponent';
import {rotuloDaQuantidade} from './antecipacao';
import {ConfirmacaoDaForma} from './ConfirmacaoDaForma';
import {FinanceiroDescontoPorAntecipacaoFormaPagamentoCardComponent} from './FinanceiroDescontoPorAntecipacaoFormaPagamentoCardComponent';
import {useFinanceiroDescontoPorAntecipacaoScreenState} from './useFinanceiroDescontoPorAntecipacaoScreenState';

export default function FinanceiroDescontoPorAntecipacaoScreen({
  route,
}: ScreenProps<'FinanceiroDescontoPorAntecipacaoScreen'>) {
  // The hook starts from the check that the previous screen passed in the route parameters, so
  // this screen can't be opened without them.
  const estado = useFinanceiroDescontoPorAntecipacaoScreenState(route.params.dadosCheckAntecipacao);
  // `flEnviando` also locks the menu, so the number of instalments can't change while a request
  // for the old number is under way. `formas` is looked at only after `flFetching`, otherwise the
  // message about a failed load would flash while the options are still loading. `titulo` may be
  // undefined: the Pix sheet then gets no slip number, and the spread for NuPay adds nothing,
  // which leaves just `tipoCobranca`. That field comes after the spread so that it wins over a
  // value in `titulo`.
  const {quantidade, valorTotal, formas, flEnviando, titulo, confirmacaoRef, pixRef, nuPayRef} = estado;
  return (
    <ScreenFrame style={{gap: 12}}>
      <SharedTituloTelaComponent
        dsTitulo="Desconto por Antecipação"
        dsSubtitulo="A concessão de desconto está sujeita à análise da quantidade de parcelas e itens antecipados."
        flAdicionarPadding={false}
      />
      <SharedTextoBody1Component>
        {'Valor Total: '}
        <SharedTextoH5Component>{formatCurrency(valorTotal)}</SharedTextoH5Component>
      </SharedTextoBody1Component>
      <CustomSelectMenu
        placeholder="Parcelas a antecipar"
        data={estado.quantidades}
        value={rotuloDaQuantidade(quantidade)}
        labelExtractor={rotuloDaQuantidade}
        valueExtractor={opcao => opcao}
        onChangeText={estado.escolherQuantidade}
        disabled={flEnviando}
      />
      {estado.flFetching ? (
        <SharedListagemPlaceHolderComponent />
      ) : formas.length ? (
        formas.map((forma, posicao) => (
          <FinanceiroDescontoPorAntecipacaoFormaPagamentoCardComponent
            key={posicao}
            forma={forma}
            onPress={() => estado.escolherForma(forma)}
          />
        ))
      ) : (
        <SemConteudoComponentRefresh
          texto="Não foi possível carregar as opções de pagamento."
          onRefresh={estado.recarregar}
        />
      )}

      <SharedBottomSheetComponent
        ref={confirmacaoRef}
        component={ConfirmacaoDaForma}
        componentProps={{
          forma: estado.forma,
          valorTotal,
          flEnviando,
          confirmar: estado.confirmar,
          // The ref is read at the tap and not during rendering, when the sheet may not be mounted
          // yet. The close button in the sheet's header ends up here.
          onFechar: () => confirmacaoRef.current?.close(),
        }}
      />
      {/* Without a charge number, the Pix code comes from the server that manages early payments. */}
      <SharedBottomSheetComponent
        ref={pixRef}
        component={FinanceiroPixComponent}
        componentProps={{item: {boleto: titulo?.boleto}}}
        bottomSheetProps={{flBorderRadius: true, onClose: estado.aoFecharPix}}
      />
      <SharedBottomSheetComponent
        ref={nuPayRef}
        maxHeight={0.9}
        component={FinanceiroAvisoInicialNuPayComponent}
        componentProps={{
          item: {...titulo, tipoCobranca: 3},
          // NuPay's content closes its own sheet through this prop. The Pix sheet differs: its
          // `onClose` belongs to the sheet itself and reports the closing to the state hook.
          onClose: () => nuPayRef.current?.close(),
        }}
      />
    </ScreenFrame>
  );
}
