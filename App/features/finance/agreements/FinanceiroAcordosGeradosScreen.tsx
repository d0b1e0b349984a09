/*
 * Lists the student's open agreements and lets each be paid by boleto or by card. The list passed
 * by the route is shown until a request brings a newer one. Both ways of paying first wait for
 * `querPagar` and then log the click; after that, the boleto opens an address, while the card
 * fills `formulario` and opens the bottom sheet with the payment page. Closing that sheet calls
 * `announceSave`, the counterpart of the `useReloadAfterSave` registered here.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {AcordoGerado} from '@/api/ava/servicosTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {useLoad} from '@/core/hooks/useLoad';
import {announceSave, useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {path, raw} from '@/core/http/path';
import {screenEvents} from '@/core/log/screenEvents';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {openAddress} from '@/shared/files/openAddress';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {SharedWebviewFormData} from '@/shared/web/SharedWebviewFormData';
import {useQuerPagar} from '../public/useQuerPagar';
import {createRenegociacaoService} from '../renegotiation/createRenegociacaoService';
import {type CamposDoPagamento, camposDoPagamento, codInscritoDe, numBoletoDe} from './camposDoPagamento';

const {logEvent, useLogOpening} = screenEvents('FinanceiroAcordosGerados');

/**
 * `void` marks the log as not awaited, so payment goes on without waiting for it.
 */
const registrarClique = (itemTela: string, {id}: AcordoGerado) =>
  void logEvent('CLICOU', {tipoConteudo: 'FINANCEIRO', itemTela, conteudo: id});

export default function FinanceiroAcordosGeradosScreen({
  route,
}: ScreenProps<'FinanceiroAcordosGeradosScreen'>) {
  useLogOpening();
  const {cdUsuario} = useGlobalContextService();
  const querPagar = useQuerPagar();
  const cartaoRef = useRef<BottomSheetRef>(null);
  const [formulario, setFormulario] = useState<CamposDoPagamento>();
  // The default applies only while `data` is undefined. An empty list counts as data and replaces
  // the one from the route. That is why a missing list must become `[]` below: left undefined, it
  // would bring back the agreements of the route, even those paid since.
  const {data: acordosPagar = route.params?.acordosPagar, fetch} = useLoad(
    async () => {
      const answer = await createRenegociacaoService().buscarDadosAtendimento();
      // If no agreement awaits payment, the server may answer successfully but without a list.
      return answer.ok ? {ok: true, data: answer.data ?? []} : answer;
    },
    {manual: true},
  );
  // Reloading and refreshing are the same request here.
  useReloadAfterSave({fetch, refresh: fetch});

  const pagarComBoleto = async (acordo: AcordoGerado) => {
    // Without a yes, nothing is logged or opened.
    if (!(await querPagar({boleto: numBoletoDe(acordo)}))) return;
    registrarClique('GERAR BOLETO', acordo);
    // The address needs the code from `codInscritoDe`; the boleto button is disabled for an
    // agreement that has none, so this isn't reached without it.
    const {text} = path`${raw(EnvironmentConfig.baseURLEad)}/gerar-boleto/${codInscritoDe(acordo)}`;
    void openAddress(text);
  };
  const pagarComCartao = async (acordo: AcordoGerado) => {
    if (!(await querPagar({boleto: numBoletoDe(acordo)}))) return;
    registrarClique('PAGAMENTO VIA CARTAO', acordo);
    // Kept as state because the sheet receives the fields through `componentProps`. They belong to
    // the agreement last chosen for payment by card, and `cdUsuario` fills in for a missing
    // `aluno`.
    setFormulario(camposDoPagamento(acordo, cdUsuario));
    // The ref is null while the sheet isn't mounted; the call is then skipped.
    cartaoRef.current?.open();
  };

  // The message for no open agreements needs a list of length 0. While no list is known at all,
  // `acordosPagar?.length` is undefined and the message stays hidden.
  return (
    <ScreenFrame>
      <SharedTituloTelaComponent
        dsTitulo="Negociação disponível para pagamento"
        dsSubtitulo="Consulte aqui todas as negociações realizadas em aberto"
      />
      {acordosPagar?.length === 0 && (
        <SemConteudoComponent icon="check" texto="Não há negociações em aberto" />
      )}
      {recordsOf(acordosPagar).map(acordo => (
        <SharedContainerListagemComponent key={acordo.id} containerStyle={styles.acordo}>
          <SharedTextoSpanComponent>Descrição: {acordo.descricao}</SharedTextoSpanComponent>
          <SharedTextoSpanComponent>Negociação: {acordo.id}</SharedTextoSpanComponent>
          <View style={styles.linha}>
            <SharedTextoSpanComponent>Valor: {acordo.valor}</SharedTextoSpanComponent>
            <SharedTextoSpanComponent>Vencimento: {acordo.vencimento}</SharedTextoSpanComponent>
          </View>
          <SharedButtonComponent
            disabled={!codInscritoDe(acordo)}
            onPress={() => void pagarComBoleto(acordo)}>
            Pagar com boleto
          </SharedButtonComponent>
          <SharedButtonComponent onPress={() => void pagarComCartao(acordo)}>
            Pagar com cartão
          </SharedButtonComponent>
        </SharedContainerListagemComponent>
      ))}
      <SharedBottomSheetComponent
        ref={cartaoRef}
        component={SharedWebviewFormData}
        canScroll={false}
        componentProps={{dsUrl: EnvironmentConfig.centralPagamentosURL, params: formulario}}
        // The payment page doesn't report whether the student has paid.
        bottomSheetProps={{flBorderRadius: true, onClose: announceSave}}
        maxHeight={0.9}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  acordo: {gap: 10},
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 10},
});
