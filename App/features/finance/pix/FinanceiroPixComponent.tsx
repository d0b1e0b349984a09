/*
 * Shows the Pix code of a charge as a QR code, with buttons to copy and share it. The outer
 * component loads the code through `buscarPix` and leaves waiting and failure to `LoadedContent`.
 * `CodigoPix` is rendered from the loaded data, so it needs no checks for a missing code. The
 * caller's `toastRef` is handed down to it for the message after copying.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {clipboard} from '@/core/platform/phone/clipboard';
import {share} from '@/core/platform/phone/share';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import type {ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {Colors} from '@/theme/Colors';
import {financeiroLog} from '../financeiroLog';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {buscarPix, type DadosPix} from './buscarPix';
import {FinanceiroPixPlaceholderComponent} from './FinanceiroPixPlaceholderComponent';

/**
 * Serves both as the white padding around the QR code and, twice, in the height calculation below,
 * so the two stay in step.
 */
const MARGEM = 16;
/** A sheet covers at most 90 % of the screen. Its handle and the QR code's margin need a part of that. */
const alturaLivre = (height: number) => height * 0.9 - 40 - 2 * MARGEM;

interface Props {
  item: Cobranca;
  toastRef?: ToastRef;
}

export function FinanceiroPixComponent({item, toastRef}: Props) {
  const {cdUsuario = ''} = useGlobalContextService();
  const service = useFinanceiroService();
  // The key combines slip and charge, such as "7-3", so a different charge doesn't count as the
  // same load.
  const carga = useLoad(() => buscarPix(service, item, cdUsuario), {
    key: `${item.boleto}-${item.cobranca}`,
  });
  return (
    <LoadedContent
      load={carga}
      placeholder={<FinanceiroPixPlaceholderComponent />}
      defaultFailureText="Não foi possível gerar o QRCode">
      {pix => <CodigoPix {...pix} toastRef={toastRef} />}
    </LoadedContent>
  );
}

/**
 * `valorTotal` is compared with undefined and not tested for truth, so an amount of 0 would still
 * be shown; only a missing one drops the line.
 */
function CodigoPix({qrCode, valorTotal, toastRef}: DadosPix & Pick<Props, 'toastRef'>) {
  // The QR code takes 60 % of the width, limited by the free height and by 320, but is at least
  // 200. On 400 × 800 that is 240, as 648 are free in height. On 800 × 400 the width would allow
  // 480, but the height leaves 360 - 40 - 32 = 288. On a height of 300 only 198 are free, and the
  // minimum of 200 wins.
  const {width, height} = useWindowDimensions();
  const copiar = async () => {
    // Logged before the attempt, so a press counts even if copying fails.
    financeiroLog.clicouCopiarCodigoPix(qrCode);
    // The success message must not appear when nothing has reached the clipboard.
    if (!(await clipboard.write(qrCode))) return;
    ToastUtil.mostrar({
      dsTitulo: 'Sucesso!',
      dsSubtitulo: 'Código copiado!',
      config: ToastUtil.getSuccessConfig,
      ref: toastRef,
    });
  };
  // Shares the code as plain text, which the recipient can paste into a bank's app. The result
  // isn't awaited, and no toast follows.
  const compartilhar = () => {
    financeiroLog.clicouCompartilharCodigoPix(qrCode);
    share.text(qrCode, 'Código PIX para pagamento');
  };
  return (
    <View style={styles.conteudo}>
      <SharedTextoH6Component role="heading">Pagar com QRCode</SharedTextoH6Component>
      <View>
        <SharedTextoBody1Component>
          1. Abra o App do seu banco ou instituição financeira e entre no ambiente Pix;
        </SharedTextoBody1Component>
        <SharedTextoBody1Component>2. Escaneie o QR Code;</SharedTextoBody1Component>
        <SharedTextoBody1Component>
          3. Confira as informações e finalize o pagamento.
        </SharedTextoBody1Component>
      </View>
      {/* Dark on white in the dark appearance, too: many cameras couldn't read it otherwise. */}
      <View accessible accessibilityRole="image" accessibilityLabel="QR Code" style={styles.codigo}>
        <QRCode value={qrCode} size={Math.max(200, Math.min(width * 0.6, alturaLivre(height), 320))} />
      </View>
      {valorTotal !== undefined && (
        <SharedTextoBody1Component textAlign="center">
          {`Valor: ${formatCurrency(valorTotal)}`}
        </SharedTextoBody1Component>
      )}
      <SharedButtonComponent buttonColor={Colors.cello} onPress={() => void copiar()}>
        Copiar código
      </SharedButtonComponent>
      <SharedButtonComponent mode="outlined" onPress={compartilhar}>
        Compartilhar
      </SharedButtonComponent>
    </View>
  );
}

/**
 * `alignSelf` keeps the white box as narrow as the QR code; by default it would stretch across the
 * column. The padding gives the code the light border that scanners need to find its edges.
 */
const styles = StyleSheet.create({
  conteudo: {padding: 20, gap: 16},
  codigo: {alignSelf: 'center', padding: MARGEM, backgroundColor: Colors.white},
});
