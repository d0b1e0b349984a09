/*
 * Runs one card payment from the permission to its outcome. `permitir` comes first: it asks, notes
 * the payment on the phone and lets the form open. The checkout then reports a result or an error,
 * which leads to `aprovar`, `falhar` or, if the outcome is unknown, `duvidar`; that one searches
 * the list of payments and settles on one of the other two. The `esquecer` ref links both halves,
 * as it drops the note after a certain failure or a cancellation.
 */
import {useRef, useState} from 'react';

import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {expectNews} from '@/core/hooks/useReloadAfterSave';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {navigate, reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {pagamentoNoAparelho} from '../../public/pagamentoNoAparelho';
import {useQuerPagar} from '../../public/useQuerPagar';
import {
  CANCELADO,
  comConselho,
  ERRO_DE_SESSAO,
  isAprovado,
  isIncerto,
  PAGAMENTO_INCERTO,
} from '../checkout/controle';
import {useBuscaDoPagamento} from './useBuscaDoPagamento';
import {type ParametrosDaSessao, useSessaoDoCartao} from './useSessaoDoCartao';

export interface ParametrosDoPagamento extends ParametrosDaSessao {
  flNaoRedirecionarAposPagar?: boolean;
  /** Called just before the card form opens. */
  onAberto?: () => void;
  onSuccess?: () => void;
  onErrorParam?: (erro: string) => void;
  /** Shown if the payment has certainly failed. */
  dsMensagemErro?: string;
}

const FALHA = 'Erro ao realizar o pagamento! Tente novamente ou entre com contato com o suporte!';
const FALHA_DA_SESSAO =
  'Erro na configuração do pagamento. Tente novamente ou entre em contato com o suporte.';

export function usePagamentoCartaoState(props: ParametrosDoPagamento) {
  const {obj} = props;
  const {lembrar, isPago} = useBuscaDoPagamento();
  const boleto = String(obj?.boleto);
  // Kept as a slip number, not as a flag: when the caller moves from charge 1 to charge 2, the
  // comparison with `boleto` turns false without a reset.
  const [boletoPago, setBoletoPago] = useState<string>();
  const [boletoEmDuvida, setBoletoEmDuvida] = useState<string>();
  const flFormulario = useRef(false);
  // The second argument holds back the renewal of an old session while the form is open, the
  // charge is paid or its outcome is unknown.
  const {sessao, flSemSessao, flPronta, abrirOutra, recusar} = useSessaoDoCartao(
    props,
    () => flFormulario.current || boletoPago === boleto || boletoEmDuvida === boleto,
  );

  const querPagar = useQuerPagar();
  const esquecer = useRef<() => unknown>(undefined);
  const permitir = async () => {
    if (!obj || !(await querPagar(obj))) return false;
    // The note is made before the form opens, so that it exists even if no outcome is ever
    // reported.
    esquecer.current = await (await pagamentoNoAparelho(obj)).iniciar();
    lembrar(obj);
    flFormulario.current = true;
    props.onAberto?.();
    return true;
  };

  const falhar = (mensagem: string, erro: string, flIncerto = false) => {
    // The caller's text says that the payment has failed, which isn't certain after an unknown outcome.
    dialog.alert('Atenção!', (!flIncerto && props.dsMensagemErro) || mensagem);
    if (flIncerto) expectNews();
    else esquecer.current?.();
    // After an unknown outcome a new session could let the student pay twice.
    if (props.flNaoRedirecionarAposPagar && !flIncerto) void abrirOutra();
    else reset('FinanceiroScreen');
    props.onErrorParam?.(erro);
  };
  const aprovar = () => {
    setBoletoPago(boleto);
    expectNews();
    if (!props.flNaoRedirecionarAposPagar) {
      dialog.alert('Sucesso!', 'Sucesso ao realizar o pagamento!');
      navigate('FinanceiroScreen', {flAtualizar: true});
    }
    props.onSuccess?.();
  };

  const flEmDuvida = boletoEmDuvida === boleto;
  // The student could otherwise leave or pay in another way before the outcome is known.
  useHoldScreen(flEmDuvida);
  const contar = useWhenOnTop((flPago: boolean, codigo: string) => {
    setBoletoEmDuvida(undefined);
    if (flPago) aprovar();
    else falhar(comConselho(PAGAMENTO_INCERTO, codigo), codigo || PAGAMENTO_INCERTO, true);
  });
  /** The payment provider hasn't reported the outcome, but the list of payments may show it. */
  const duvidar = async (codigo = '') => {
    setBoletoEmDuvida(boleto);
    // An unreadable list gives undefined, which counts as not confirmed and ends in the message
    // for an uncertain payment.
    contar(Boolean(obj && (await isPago(obj))), codigo);
  };

  return {
    sessao,
    flSemSessao,
    flPago: boletoPago === boleto,
    flEmDuvida,
    flPodeClicar: flPronta,
    permitir,
    onSemSessao: recusar,
    // For example 'Authorised' ends in `aprovar`, 'Refused' in `falhar` and 'Pending' in
    // `duvidar`.
    onResultado: (resultCode?: string) => {
      flFormulario.current = false;
      if (isIncerto(resultCode)) void duvidar(resultCode);
      else if (isAprovado(resultCode)) aprovar();
      else falhar(FALHA, FALHA);
    },
    onErro: (errorCode = '') => {
      flFormulario.current = false;
      // Cancelling shows no message: the note goes and a new session is loaded for the next try.
      if (errorCode === CANCELADO) {
        esquecer.current?.();
        void abrirOutra();
      } else if (isIncerto(errorCode)) void duvidar(errorCode);
      else falhar(errorCode === ERRO_DE_SESSAO ? FALHA_DA_SESSAO : FALHA, errorCode);
    },
  };
}
