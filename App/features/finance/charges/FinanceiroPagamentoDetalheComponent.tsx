/*
 * Shows one charge in a full window with its details, the ways to pay it and its slip, and hosts
 * the sheets in which Pix, NuPay and web card payments take place. The option rows call the
 * functions in `abrir`, which ask for confirmation where needed and then open the matching sheet.
 * While a card form is open the charge is held in local state, so new data from the parent can't
 * alter it. When the web card form closes, the hold is released and the parent is asked to check
 * the payment.
 */
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {useSafeareaService} from '@/core/device/useSafeareaService';
import {useSend} from '@/core/hooks/useSend';
import {Appeared} from '@/core/touch/Appeared';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {readableWidth} from '@/shared/screens/readableWidth';
import {OverlayWindow} from '@/shared/sheets/OverlayWindow';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import type {ToastHostRef} from '@/shared/toasts/toast';
import {ToastHost} from '@/shared/toasts/ToastHost';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {SharedWebviewFormData} from '@/shared/web/SharedWebviewFormData';
import {useTemaService} from '@/theme/useTemaService';
import {financeiroLog} from '../financeiroLog';
import {FinanceiroAvisoInicialNuPayComponent} from '../nupay/FinanceiroAvisoInicialNuPayComponent';
import {FinanceiroPixComponent} from '../pix/FinanceiroPixComponent';
import {useQuerPagar} from '../public/useQuerPagar';
import {BoletoDaCobranca} from './BoletoDaCobranca';
import {type CobrancaComStatus, isEmAberto} from './cobranca';
import {DadosDaCobranca} from './DadosDaCobranca';
import {OpcoesDePagamento} from './OpcoesDePagamento';
import {type Condicoes, opcoesDePagamento} from './regrasDePagamento';
import {useCartaoWeb} from './useCartaoWeb';

interface Props {
  item: CobrancaComStatus;
  condicoes: Condicoes;
  /** Calls `esquecer` if the charge is still open. */
  conferirPagamento: (cobranca: Cobranca, esquecer: () => Promise<void>) => Promise<void>;
  onClose: () => void;
}

/**
 * onClose is taken out of the props because both the back action and the NuPay sheet need it. The
 * other two props are reached through `props`, which keeps the incoming `props.item` apart from
 * the `item` in use.
 */
export function FinanceiroPagamentoDetalheComponent({condicoes, onClose, ...props}: Props) {
  const {colors} = useTemaService();
  const {top, bottom} = useSafeareaService();
  const toastRef = useRef<ToastHostRef>(null);
  const pixRef = useRef<BottomSheetRef>(null);
  const nuPayRef = useRef<BottomSheetRef>(null);
  // The charge from when a payment form opened: reloaded data would change or close the form.
  const [emPagamento, setEmPagamento] = useState<CobrancaComStatus>();
  // The held charge wins over the parent's. Once the hold is cleared, the next render shows the
  // parent's current data again.
  const item = emPagamento ?? props.item;
  const querPagar = useQuerPagar();
  const {send: conferir, flEnviando: flConferindo} = useSend(props.conferirPagamento);
  // The callback still sees the `item` of its own render, so clearing the hold first doesn't
  // change which charge is checked. `esquecer` is handed on for the parent to call.
  const {sheetRef: cartaoWebRef, ...cartaoWeb} = useCartaoWeb(item, esquecer => {
    setEmPagamento(undefined);
    void conferir(item, esquecer);
  });

  // The keys must match the plain options of OpcoesDePagamento, which looks up the function by
  // option name.
  const abrir = {
    pix: async () => {
      // Anything but a yes stops here, before the sheet opens and before the click is logged.
      if (!(await querPagar(item))) return;
      pixRef.current?.open();
      financeiroLog.clicouNoPix();
    },
    // Opens the notice at once, without the question that the other two ask first.
    nupay: () => nuPayRef.current?.open(),
    cartaoWeb: async () => {
      if (!(await querPagar(item))) return;
      // The hold is set before the form is awaited, so a reload that arrives in between can't swap
      // the charge.
      setEmPagamento(item);
      await cartaoWeb.abrir();
    },
  };

  // While the payment is being checked, a spinner replaces the options and the slip, so no second
  // payment can be started from them. The Pix and NuPay sheets exist only while the charge is open
  // and vanish when it is paid, expired or closed. The web card sheet is mounted whatever the
  // status. Appeared gets a new key, and so remounts, when the check starts or ends or the charge
  // stops being open.
  return (
    <OverlayWindow animationType="fade" onBack={onClose}>
      <View style={[styles.janela, {backgroundColor: colors.background, paddingTop: top}]}>
        <ScrollView contentContainerStyle={[styles.rolagem, {paddingBottom: bottom + 20}]}>
          <View style={[readableWidth, styles.conteudo]}>
            <DadosDaCobranca item={item} />
            {flConferindo ? (
              <SharedActivityIndicatorComponent />
            ) : (
              <>
                <OpcoesDePagamento
                  item={item}
                  opcoes={opcoesDePagamento(item, condicoes)}
                  abrir={abrir}
                  onCartaoAberto={() => setEmPagamento(item)}
                  onCartaoFechado={() => setEmPagamento(undefined)}
                />
                <BoletoDaCobranca item={item} toastRef={toastRef} />
              </>
            )}
            <Appeared key={`${flConferindo} ${isEmAberto(item)}`} />
            <SharedButtonComponent mode="outlined" onPress={onClose}>
              Voltar
            </SharedButtonComponent>
          </View>
        </ScrollView>
        <ToastHost ref={toastRef} renderTypes={ToastUtil.renderTypes} />
      </View>
      {isEmAberto(item) && (
        <>
          <SharedBottomSheetComponent
            ref={pixRef}
            component={FinanceiroPixComponent}
            componentProps={{item}}
          />
          <SharedBottomSheetComponent
            ref={nuPayRef}
            component={FinanceiroAvisoInicialNuPayComponent}
            componentProps={{item, onClose}}
            maxHeight={0.9}
          />
        </>
      )}
      <SharedBottomSheetComponent
        ref={cartaoWebRef}
        component={SharedWebviewFormData}
        canScroll={false}
        componentProps={cartaoWeb.form}
        bottomSheetProps={{flBorderRadius: true, onClose: cartaoWeb.onClose}}
        maxHeight={0.9}
      />
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  janela: {flex: 1},
  rolagem: {padding: 20},
  conteudo: {gap: 20},
});
