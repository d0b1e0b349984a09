/*
 * Shows how one NuPay payment is getting on and leads to one of three outcomes: paid, failed or
 * uncertain. The route's data gives the first situation; as long as it has no `fim`, the bank is
 * asked for the status and each known answer replaces the text on the screen. Once `fim` is set,
 * the asking is switched off and the payment's note on the phone is settled to match the outcome.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {dataOf} from '@/core/http/dataOf';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {pagamentoNoAparelho} from '../public/pagamentoNoAparelho';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {useVerificacaoDeStatus} from '../status/useVerificacaoDeStatus';
import {type SituacaoDoPagamento, situacaoDoPagamento, situacaoInicial} from './situacaoDoPagamento';

const {useLogOpening} = screenEvents('FinanceiroNuPayStatusPagamentoScreen');

export default function FinanceiroNuPayStatusPagamentoScreen({
  route,
}: ScreenProps<'FinanceiroNuPayStatusPagamentoScreen'>) {
  useLogOpening();
  const {cdUsuario: student = ''} = useGlobalContextService();
  const {verificarStatusAutorizacaoDoPagamentoNuPay: verificar} = useFinanceiroService();
  const {data, item} = route.params ?? {};
  // The initialiser runs on the first render only, so new route params can't throw back a
  // situation that an answer has already moved on.
  const [{texto, fim}, setSituacao] = useState(() => situacaoInicial(data));
  // As an effect event it reads the latest `data`, `item` and `fim` without being a dependency, so
  // the effect below runs when the outcome changes and not whenever the params are new objects.
  const concluir = useEffectEvent(async () => {
    if (fim === 'pago') announceSave();
    // Without a code from the bank, the payment's note was brought up to date before this screen opened.
    if (!item || !data?.code) return;
    const noAparelho = await pagamentoNoAparelho(item);
    // Only a failure clears the note. An uncertain payment is treated like a paid one here,
    // because it may have gone through.
    await (fim === 'falhou' ? noAparelho.esquecer(data) : noAparelho.anotar());
  });
  useEffect(() => {
    if (fim) void concluir();
  }, [fim]);

  useVerificacaoDeStatus({
    flVerificando: !fim,
    // The empty code is there for the type: without a code the initial situation already has a
    // `fim`, so `flVerificando` is false from the first render.
    perguntar: async () => dataOf(await verificar({student, service: '1', code: data?.code ?? ''})),
    aoResponder: resposta => {
      const situacao = situacaoDoPagamento(resposta);
      // An unknown status leaves the last text in place. The result is true only at an outcome:
      // "authorized", for example, changes the text but has no `fim`, so the check goes on.
      if (situacao) setSituacao(situacao);
      return Boolean(situacao?.fim);
    },
  });

  return (
    <ScreenFrame style={styles.pagina}>
      <Quadro fim={fim} />
      <SharedTextoH5Component textAlign="center" accessibilityLiveRegion="polite">
        {texto}
      </SharedTextoH5Component>
      <SharedButtonComponent onPress={() => navigate('FinanceiroScreen')}>
        Ir para Financeiro
      </SharedButtonComponent>
    </ScreenFrame>
  );
}

/**
 * The four conditions exclude each other, so the circle holds one symbol at a time: the spinner
 * without a `fim`, otherwise the icon of the outcome.
 */
function Quadro({fim}: Pick<SituacaoDoPagamento, 'fim'>) {
  const {colors} = useTemaService();
  return (
    <View style={[styles.circulo, {backgroundColor: colors.surfaceVariant}]}>
      {!fim && <SharedActivityIndicatorComponent size="large" />}
      {fim === 'pago' && <SharedIconComponent name="check" size={96} color={Colors.green} />}
      {fim === 'falhou' && <SharedIconComponent name="close" size={96} color={Colors.redRibbon} />}
      {fim === 'incerto' && <SharedIconComponent name="help" size={96} color={Colors.amber} />}
    </View>
  );
}

const styles = StyleSheet.create({
  pagina: {alignItems: 'center', justifyContent: 'center', gap: 24},
  circulo: {width: 180, height: 180, borderRadius: 90, alignItems: 'center', justifyContent: 'center'},
});
