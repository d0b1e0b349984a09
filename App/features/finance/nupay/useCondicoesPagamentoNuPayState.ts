/*
 * Holds the student's choice among the NuPay conditions, sends the payment and can remove the
 * authorisation. `onPagar` runs `pagar` through `once`, under a key made from the slip. `pagar`
 * first looks for a running payment on the phone, notes the new one before sending it, and settles
 * that note by the answer. The result goes to the status page or, if the sheet is no longer on
 * top, into an alert.
 */
import {useRef, useState} from 'react';

import type {PagamentoNuPay} from '@/api/kestraboni/financeiroTypes';
import {isRecord} from '@/core/basics/recordsOf';
import {useOperation} from '@/core/hooks/operations';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useSend} from '@/core/hooks/useSend';
import {isDecided} from '@/core/http/isDecided';
import {screenEvents} from '@/core/log/screenEvents';
import {replace} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {useSheetOnTop} from '@/shared/sheets/useSheetOnTop';
import {pagamentoNoAparelho, querPagar} from '../public/pagamentoNoAparelho';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {condicoesDe, type Escolha} from './condicoes';
import type {CondicoesNuPayProps} from './FinanceiroCondicoesPagamentoNuPayComponent';
import {corpoDoPagamento, dadosDoEvento, type RespostaDoPagamento, textoDaMensagem} from './nupay';
import {situacaoInicial} from './situacaoDoPagamento';
import {useEsquecerCancelado} from './useEsquecerCancelado';

const {logEvent, useLogOpening} = screenEvents('FinanceiroCondicoesPagamentoNuPayComponent');

export function useCondicoesPagamentoNuPayState({
  dadosPaymentConditions,
  item,
  faculdade,
  onClose,
}: CondicoesNuPayProps) {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const {realizarPagamento, excluirNuPay} = useFinanceiroService();
  const esquecerCancelado = useEsquecerCancelado();
  // Outlasts the sheets: the student could otherwise close and open them again, and pay twice.
  const {isRunning: flPagando, once} = useOperation(`pagamento NuPay ${item.boleto}`);
  const isNoTopo = useSheetOnTop();
  const detalheRef = useRef<BottomSheetRef>(null);
  const [escolha, setEscolha] = useState<Escolha>({planos: {}});
  const {tipo} = escolha;
  // The plan picked for the selected way to pay. Picks for other ways may remain in `escolha` but
  // don't count here.
  const plano = tipo === undefined ? undefined : escolha.planos[tipo];

  useLogOpening(dadosDoEvento(item));

  // Resolves with undefined when the student decides against paying. An empty object means that
  // the outcome isn't known, which `situacaoInicial` reads as "incerto".
  const pagar = async (corpo: PagamentoNuPay): Promise<RespostaDoPagamento | undefined> => {
    // Captured before the first wait, so it stands for the student who pressed the button.
    const isCurrent = captureSession();
    const noAparelho = await pagamentoNoAparelho(item);
    if (noAparelho.emCurso()) {
      // May clear the note if the bank reports a failure, which is why `emCurso` is read again
      // afterwards.
      await esquecerCancelado(item);
      // The student sees the status of the running payment instead of paying a second time.
      const emCurso = noAparelho.emCurso();
      if (emCurso) return emCurso;
      // The earlier NuPay payment has failed, but the student may also have paid in another way.
      if (!(await querPagar(item))) return undefined;
    }
    // Noted before the request goes out: if the app ends while it is on its way, a trace of the
    // payment remains. The returned function takes this note back.
    const esquecer = await noAparelho.iniciar();
    // The payment would be sent with the token of a student who has signed in meanwhile.
    if (!isCurrent()) return {};
    void logEvent('CLICOU', dadosDoEvento(item));
    const answer = await realizarPagamento(corpo);
    // After a server error the payment may have succeeded, whatever the answer says.
    const resposta: RespostaDoPagamento =
      isDecided(answer) && isRecord(answer.data) ? (answer.data as RespostaDoPagamento) : {};
    if (isCurrent()) void logEvent('RETORNO', dadosDoEvento(item, textoDaMensagem(resposta.message)));
    // With a code the payment can be asked about later, so the code is kept. Without one, a reason
    // from the bank proves a refusal and the note goes. With neither, the note stays, because the
    // money may have been taken.
    if (resposta.code) await noAparelho.anotar({code: resposta.code});
    else if (situacaoInicial(resposta).fim === 'falhou') await esquecer();
    return resposta;
  };

  const onPagar = async () => {
    detalheRef.current?.close();
    // All three are needed for the request, and the check also narrows their types for the call
    // below.
    if (!tipo || !plano || !faculdade) return;
    const isCurrent = captureSession();
    const data = await once(() => pagar(corpoDoPagamento(student, item, faculdade, tipo, plano)));
    // There is no data when another payment of this slip is already running or the student has
    // declined, and then nothing is shown.
    if (!data || !isCurrent()) return;
    // A student who has closed the sheets may be paying another charge by now.
    if (isNoTopo()) {
      onClose();
      replace('FinanceiroNuPayStatusPagamentoScreen', {data, item});
    } else {
      const {fim, texto} = situacaoInicial(data);
      // With a code there is no `fim` yet, so the alert points to Financeiro; otherwise it gives
      // the bank's reason or the advice to check first.
      dialog.alert('NuPay', fim ? texto : 'Pagamento solicitado. Acompanhe em Financeiro.');
    }
  };

  // A successful removal is logged even if the sheet is no longer on top; closing and the error
  // alert are left out in that case.
  const {send: excluir, flEnviando: flExcluindo} = useSend(async () => {
    const {ok} = await excluirNuPay({student, service: '1'});
    if (ok) void logEvent('CLICOU', dadosDoEvento(item, 'nupay excluido'));
    if (!isNoTopo()) return;
    if (ok) onClose();
    else dialog.alert('Ocorreu um erro', 'Por favor, tente novamente.');
  });

  useHoldScreen(flPagando || flExcluindo);

  return {
    condicoes: condicoesDe(dadosPaymentConditions),
    escolha,
    setEscolha,
    tipo,
    plano,
    detalheRef,
    flPagando,
    flExcluindo,
    onPagar,
    // The press is logged before the question and the removal after its success, under different
    // texts, so the log tells the two apart. `excluir` runs only from the first button.
    onExcluirNuPayPress: () => {
      void logEvent('CLICOU', dadosDoEvento(item, 'excluir nupay'));
      dialog.alert('Excluir o NuPay?', 'Deseja realmente excluir a autorização do NuPay?', [
        {text: 'Sim, desejo ', onPress: () => void excluir()},
        {text: 'Não'},
      ]);
    },
  };
}
