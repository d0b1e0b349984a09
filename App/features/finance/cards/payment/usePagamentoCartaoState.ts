import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {aguardarRotasLormi} from '../../../../api/kestraboni/rotasLormi';
import {useHoldScreen} from '../../../../core/hooks/useHoldScreen';
import {useLoad} from '../../../../core/hooks/useLoad';
import {useOnReturn} from '../../../../core/hooks/useOnReturn';
import {expectNews} from '../../../../core/hooks/useReloadAfterSave';
import {useSend} from '../../../../core/hooks/useSend';
import {useWhenOnTop} from '../../../../core/hooks/useWhenOnTop';
import {navigate, reset} from '../../../../core/navigation/navigate';
import {dialog} from '../../../../core/platform/dialog';
import {useGlobalContextService} from '../../../../core/session/GlobalContextProvider';
import {pagamentoNoAparelho} from '../../public/pagamentoNoAparelho';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {useQuerPagar} from '../../public/useQuerPagar';
import {
  CANCELADO,
  comConselho,
  ERRO_DE_SESSAO,
  isAprovado,
  isIncerto,
  PAGAMENTO_INCERTO,
} from '../checkout/controle';
import {type OpcoesDoPagamento, pedidoDeSessao, sessaoAberta, type TituloDoCartao} from '../checkout/sessao';
import {useBuscaDoPagamento} from './useBuscaDoPagamento';

export interface ParametrosDoPagamento extends OpcoesDoPagamento {
  /** The charge to pay. If its slip number (`boleto`) changes, a new payment begins. */
  obj?: TituloDoCartao;
  /**
   * Stays on this screen after a payment instead of opening "Financeiro". The caller decides what follows, and after
   * a failure the student can try again here.
   */
  flNaoRedirecionarAposPagar?: boolean;
  /** Called just before the card form opens. */
  onAberto?: () => void;
  onSuccess?: () => void;
  onErrorParam?: (erro: string) => void;
  /** Shown for every certain failure instead of the usual texts. */
  dsMensagemErro?: string;
  /** Called if no session can be opened with the payment provider, so that the student can't pay by card now. */
  onSemSessao?: () => void;
}

/**
 * If the session with the payment provider is older than this when the student returns to the app, a new one is
 * requested. The provider ends a session after an hour, and a card entered after that would be refused.
 */
const VALIDADE_MS = 50 * 60 * 1000;

const FALHA = 'Erro ao realizar o pagamento! Tente novamente ou entre com contato com o suporte!';
const FALHA_DA_SESSAO =
  'Erro na configuração do pagamento. Tente novamente ou entre em contato com o suporte.';

/** Pays one charge by card: opens a session with the payment provider and handles every outcome. */
export function usePagamentoCartaoState({obj, numberOfParcels, ...props}: ParametrosDoPagamento) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {getSessaoAdyenKestraboni} = useFinanceiroService();
  const {lembrar, isPago} = useBuscaDoPagamento();
  const boleto = String(obj?.boleto);
  const abertaEm = useRef(0);
  const {
    data: sessao,
    flFetching,
    flFalhou,
    fetch,
    refresh,
  } = useLoad(
    async () => {
      if (!obj || !numberOfParcels) return {ok: true};
      // Without a number the payment couldn't be assigned: the card would be charged, but the charge would stay open.
      if (!obj.boleto && !props.titles?.length) return {ok: false};
      // The sister institution handles the card payments of all students. `aguardarRotasLormi` also fetches its
      // token, which the next request needs.
      await aguardarRotasLormi();
      const nova = sessaoAberta(
        await getSessaoAdyenKestraboni(pedidoDeSessao(obj, {...props, numberOfParcels}, cdUsuario)),
      );
      if (nova.ok) abertaEm.current = Date.now();
      return nova;
    },
    {key: `${boleto} ${Boolean(numberOfParcels)}`},
  );

  const [boletoPago, setBoletoPago] = useState<string>();
  const [boletoEmDuvida, setBoletoEmDuvida] = useState<string>();
  const [sessaoRecusada, setSessaoRecusada] = useState<string>();
  const flSemSessao = flFalhou || (sessao !== undefined && sessao.sessionId === sessaoRecusada);
  const contarFalta = useEffectEvent(() => props.onSemSessao?.());
  useEffect(() => {
    if (flSemSessao) contarFalta();
  }, [flSemSessao]);

  const flFormulario = useRef(false);
  const {send: renovar, flEnviando: flRenovando} = useSend(refresh);
  useOnReturn(() => {
    const flEmUso = flFormulario.current || boletoPago === boleto || boletoEmDuvida === boleto;
    if (sessao && !flEmUso && Date.now() > abertaEm.current + VALIDADE_MS) void renovar();
  });

  const querPagar = useQuerPagar();
  const esquecer = useRef<() => unknown>(undefined);
  const permitir = async () => {
    if (!obj || !(await querPagar(obj))) return false;
    esquecer.current = await (await pagamentoNoAparelho(obj)).iniciar();
    lembrar(obj);
    flFormulario.current = true;
    props.onAberto?.();
    return true;
  };

  const falhar = (mensagem: string, erro: string, flIncerto = false) => {
    // The caller's text says that the payment failed. If the outcome is unknown, that may be wrong, so the usual text
    // is shown.
    dialog.alert('Atenção!', (!flIncerto && props.dsMensagemErro) || mensagem);
    if (flIncerto) expectNews();
    else esquecer.current?.();
    // If the outcome is unknown, no new session is opened, because the student might pay twice. The list of charges
    // opens instead and shows whether the charge is paid.
    if (props.flNaoRedirecionarAposPagar && !flIncerto) void fetch();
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
  // Blocks the screen until the outcome is known. Otherwise the student could leave or pay in another way meanwhile.
  useHoldScreen(flEmDuvida);
  const contar = useWhenOnTop((flPago: boolean, codigo: string) => {
    setBoletoEmDuvida(undefined);
    if (flPago) aprovar();
    else falhar(comConselho(PAGAMENTO_INCERTO, codigo), codigo || PAGAMENTO_INCERTO, true);
  });
  /**
   * Searches the university's list of payments for this charge, because the payment provider hasn't reported the
   * outcome.
   */
  const duvidar = async (codigo = '') => {
    setBoletoEmDuvida(boleto);
    contar(Boolean(obj && (await isPago(obj))), codigo);
  };

  return {
    sessao,
    flSemSessao,
    flPago: boletoPago === boleto,
    flEmDuvida,
    flPodeClicar: !flFetching && !flRenovando,
    /**
     * Decides whether the card form may open. If the student may already have paid this charge, it asks them first.
     */
    permitir,
    onSemSessao: () => setSessaoRecusada(sessao?.sessionId),
    onResultado: (resultCode?: string) => {
      flFormulario.current = false;
      if (isIncerto(resultCode)) void duvidar(resultCode);
      else if (isAprovado(resultCode)) aprovar();
      else falhar(FALHA, FALHA);
    },
    onErro: (errorCode = '') => {
      flFormulario.current = false;
      if (errorCode === CANCELADO) {
        esquecer.current?.();
        void fetch();
      } else if (isIncerto(errorCode)) void duvidar(errorCode);
      else falhar(errorCode === ERRO_DE_SESSAO ? FALHA_DA_SESSAO : FALHA, errorCode);
    },
  };
}
