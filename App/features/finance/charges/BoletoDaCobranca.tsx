/*
 * Shows the bank slip part of a charge. `BoletoDaCobranca` chooses between a maintenance notice, a
 * notice for a charge that is closed, paid or expired, and `LinhaDigitavel`. The latter loads the
 * line of digits and offers to copy it or to download the slip as a PDF. Both actions first wait
 * for `querPagar`, and a negative answer ends them with no message from here.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import type {Codigo} from '@/api/types';
import {useLoad} from '@/core/hooks/useLoad';
import {clipboard} from '@/core/platform/phone/clipboard';
import {ControleServicoFlags} from '@/shared/access/ControleServicoFlags';
import {useServicos} from '@/shared/access/useServicos';
import {busyState} from '@/shared/buttons/busyState';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import type {ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {financeiroLog} from '../financeiroLog';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {useQuerPagar} from '../public/useQuerPagar';
import {buscarLinhaDigitavel} from './buscarLinhaDigitavel';
import {type CobrancaComStatus, podeReemitir} from './cobranca';
import {ImagemBoleto} from './ImagemBoleto';
import {temBoleto} from './regrasDePagamento';
import {usePdfDoBoleto} from './usePdfDoBoleto';

interface Props {
  item: CobrancaComStatus;
  toastRef: ToastRef;
}

export function BoletoDaCobranca({item, toastRef}: Props) {
  const {isActive} = useServicos();
  // Decides both the maintenance notice and the last branch, so a charge without a slip gets
  // neither that notice nor the line of digits.
  const flBoleto = temBoleto(item);
  // Comes before the status checks: during maintenance even a paid charge with a slip shows this
  // notice, while one without a slip goes on to the checks below.
  if (flBoleto && isActive(ControleServicoFlags.boletoFinanceiroEmManutencao))
    return (
      <SemConteudoComponent
        texto={'No momento estamos em manutenção,\npor favor, tente novamente mais tarde'}
      />
    );
  // Wins over `status`, so a closed charge is called closed even if its status is 'PAGO' or
  // 'EXPIRADO'.
  if (item.flEncerrada) return <Aviso texto="Esta cobrança não está mais em aberto." />;
  if (item.status === 'PAGO') return <Aviso texto="Esta cobrança está paga!" />;
  // The charge has expired while the student was looking at it. Opened again, it gets a new slip.
  if (item.status === 'EXPIRADO' && podeReemitir(item))
    return (
      <Aviso texto="Esta cobrança está expirada. Para pagá-la, volte e abra-a novamente em “Vencido”." />
    );
  // Reached only when `podeReemitir` is false, so the text must not promise a new slip on
  // reopening. Swapping this with the check above would hide that other advice.
  if (item.status === 'EXPIRADO')
    return <Aviso texto="Esta cobrança está expirada, para pagá-la entre em contato com a secretaria." />;
  // `LinhaDigitavel` is mounted only here, so a charge stopped by one of the notices above doesn't
  // request its line.
  return flBoleto ? <LinhaDigitavel item={item} toastRef={toastRef} /> : null;
}

const Aviso = ({texto}: {texto: string}) => (
  <SharedTextoBody1Component textAlign="center">{texto}</SharedTextoBody1Component>
);

/**
 * A component of its own because hooks can't come after the early returns of `BoletoDaCobranca`.
 */
function LinhaDigitavel({item, toastRef}: Props) {
  const {colors} = useTemaService();
  const {isActive} = useServicos();
  const service = useFinanceiroService();
  const {baixar, flBaixando} = usePdfDoBoleto(toastRef);
  const querPagar = useQuerPagar();
  const {boleto} = item;
  const carga = useLoad(() =>
    buscarLinhaDigitavel(service, item, isActive(ControleServicoFlags.financeiroBuscarAntigoLyceum)),
  );

  const copiar = async (linha: string) => {
    // Drops all but the digits, so '12345.67890 1' is copied as '12345678901'. The screen keeps
    // showing the line as it was loaded.
    const digitos = linha.replace(/\D/g, '');
    // Asked before the clipboard is touched, so a student who declines keeps what was there.
    if (!(await querPagar(item))) return;
    // The toast and the log come after a successful write, so a failed copy is neither announced
    // nor logged as one.
    if (!(await clipboard.write(digitos))) return;
    ToastUtil.mostrar({
      dsTitulo: 'Sucesso!',
      dsSubtitulo: 'Linha digitável copiada!',
      config: ToastUtil.getSuccessConfig,
      ref: toastRef,
    });
    financeiroLog.copiouLinhaDigitavel(boleto, digitos);
  };

  // Takes the number as an argument because `item.boleto` may be missing; the button that calls
  // this is rendered only when there is one.
  const baixarSeQuiser = async (numero: Codigo) => {
    if (await querPagar(item)) await baixar(numero);
  };

  // The copy button needs a loaded line and the download button needs a `boleto`, so they appear
  // independently: if the line can't be loaded, the PDF can still be offered. During a download
  // its button is disabled and shows a spinner, which keeps a second tap from starting another.
  return (
    <View style={styles.bloco}>
      <View style={styles.ou}>
        <View style={styles.regua} />
        <SharedTextoCaptionComponent>ou</SharedTextoCaptionComponent>
        <View style={styles.regua} />
      </View>
      <View style={styles.cabecalho}>
        <SharedTextoBody1Component role="heading" style={styles.titulo}>
          Linha digitável para pagamento
        </SharedTextoBody1Component>
        {carga.data && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Copiar"
            style={styles.botao}
            onPress={() => void copiar(carga.data ?? '')}>
            <SharedIconComponent name="content-copy" size={20} />
            <SharedTextoCaptionComponent>Copiar</SharedTextoCaptionComponent>
          </TouchableOpacity>
        )}
        {boleto && (
          <TouchableOpacity
            accessibilityRole="button"
            {...busyState(flBaixando, 'Baixar boleto')}
            disabled={flBaixando}
            style={styles.botao}
            onPress={() => void baixarSeQuiser(boleto)}>
            {flBaixando ? (
              <SharedActivityIndicatorComponent />
            ) : (
              <ImagemBoleto width={50} height={40} color={colors.onSurface} />
            )}
          </TouchableOpacity>
        )}
      </View>
      <LoadedContent
        load={carga}
        placeholder={
          <LoadingArea>
            <LoadingBlock style={styles.carregando} />
          </LoadingArea>
        }
        defaultFailureText="Não foi possível carregar a linha digitável">
        {linha => (
          <View style={styles.linha}>
            <SharedTextoBody1Component selectable>{linha}</SharedTextoBody1Component>
          </View>
        )}
      </LoadedContent>
    </View>
  );
}

/**
 * `titulo` takes the width that is left, which keeps the buttons at the end of the row. The
 * minimum of 48 gives them a tap area larger than the icon of 20.
 */
const styles = StyleSheet.create({
  bloco: {gap: 12},
  ou: {flexDirection: 'row', alignItems: 'center', gap: 10},
  regua: {flex: 1, height: 1, backgroundColor: Colors.frost},
  cabecalho: {flexDirection: 'row', alignItems: 'center', gap: 10},
  titulo: {flex: 1},
  botao: {minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center'},
  linha: {padding: 12, borderWidth: 1, borderRadius: 5, borderColor: Colors.silverChalice2},
  carregando: {height: 50},
});
