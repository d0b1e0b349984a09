import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {useSafeareaService} from '../../../core/device/useSafeareaService';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';
import {useFormularioComToken} from '../../../shared/access/useFormularioComToken';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {larguraDaTela} from '../../../shared/screens/larguraDaTela';
import {OverlayWindow} from '../../../shared/sheets/OverlayWindow';
import {
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '../../../shared/sheets/SharedBottomSheetComponent';
import type {ToastHostRef} from '../../../shared/toasts/toast';
import {ToastHost} from '../../../shared/toasts/ToastHost';
import {ToastUtil} from '../../../shared/toasts/ToastUtil';
import {SharedWebviewFormData} from '../../../shared/web/SharedWebviewFormData';
import {useTemaService} from '../../../theme/useTemaService';
import {financeiroLog} from '../financeiroLog';
import {FinanceiroAvisoInicialNuPayComponent} from '../nupay/FinanceiroAvisoInicialNuPayComponent';
import {FinanceiroPixComponent} from '../pix/FinanceiroPixComponent';
import {BoletoDaCobranca} from './BoletoDaCobranca';
import {type CobrancaComStatus, nomeDoTipo, valorDoCartaoWeb} from './cobranca';
import {DadosDaCobranca} from './DadosDaCobranca';
import {type Condicoes, opcoesDePagamento} from './regrasDePagamento';
import {OpcoesDePagamento} from './OpcoesDePagamento';

interface Props {
  item: CobrancaComStatus;
  condicoes: Condicoes;
  onClose: () => void;
}

/** One charge with every way to pay it, in a window over the list. */
export function FinanceiroPagamentoDetalheComponent({item, condicoes, onClose}: Props) {
  const navigation = useNavigation();
  const {colors} = useTemaService();
  const {cdUsuario} = useGlobalContextService();
  const {top, bottom} = useSafeareaService();
  const toastRef = useRef<ToastHostRef>(null);
  const pixRef = useRef<BottomSheetRef>(null);
  const nuPayRef = useRef<BottomSheetRef>(null);
  const {folhaRef: cartaoRef, formulario, abrir: abrirFormulario} = useFormularioComToken();

  const abrir = {
    pix: () => {
      pixRef.current?.open();
      financeiroLog.clicouNoPix();
    },
    nupay: () => nuPayRef.current?.open(),
    cartaoWeb: () => {
      financeiroLog.clicouCartao(item.boleto, 'CARTÃO DE DÉBITO');
      void abrirFormulario(EnvironmentConfig.centralPagamentosURL, token => ({
        parcelas: '1',
        aluno: cdUsuario,
        tipoPagamento: `Pagamento de ${nomeDoTipo(item)} Lyceum`,
        token,
        valor: valorDoCartaoWeb(item),
        vencimento: item.dataVencimento ?? '',
        numBoleto: item.boleto ?? '',
        tipoBoleto: 'Lyceum',
      }));
    },
  };

  return (
    <OverlayWindow animationType="fade" onBack={onClose}>
      <View style={[styles.janela, {backgroundColor: colors.background, paddingTop: top}]}>
        <ScrollView contentContainerStyle={[styles.rolagem, {paddingBottom: bottom + 20}]}>
          <View style={[larguraDaTela, styles.conteudo]}>
            <DadosDaCobranca item={item} />
            <OpcoesDePagamento item={item} opcoes={opcoesDePagamento(item, condicoes)} abrir={abrir} />
            <BoletoDaCobranca item={item} toastRef={toastRef} />
            <SharedButtonComponent mode="outlined" onPress={onClose}>
              Voltar
            </SharedButtonComponent>
          </View>
        </ScrollView>
        <ToastHost ref={toastRef} renderTypes={ToastUtil.renderTypes} />
      </View>
      <SharedBottomSheetComponent ref={pixRef} component={FinanceiroPixComponent} componentProps={{item}} />
      <SharedBottomSheetComponent
        ref={nuPayRef}
        component={FinanceiroAvisoInicialNuPayComponent}
        componentProps={{item, navigation, onClose}}
        maxHeight={0.9}
      />
      <SharedBottomSheetComponent
        ref={cartaoRef}
        component={SharedWebviewFormData}
        flRolagem={false}
        componentProps={formulario}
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
