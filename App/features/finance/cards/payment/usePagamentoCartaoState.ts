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
  /** The charge to pay, or as much of one. Another slip number is another payment. */
  obj?: TituloDoCartao;
  /** The caller goes on by itself after a payment, and the student may try again here after a failed one. */
  flNaoRedirecionarAposPagar?: boolean;
  /** The card form opens. */
  onAberto?: () => void;
  onSuccess?: () => void;
  onErrorParam?: (erro: string) => void;
  /** Said of every failure in place of the usual texts. */
  dsMensagemErro?: string;
  /** No session came: there is no way to pay by card now. */
  onSemSessao?: () => void;
}

/** The card provider ends a session after an hour: a card would be typed in vain. */
const VALIDADE_MS = 50 * 60 * 1000;

const FALHA = 'Erro ao realizar o pagamento! Tente novamente ou entre com contato com o suporte!';
const FALHA_DA_SESSAO =
  'Erro na configuração do pagamento. Tente novamente ou entre em contato com o suporte.';

/** One payment of one title: its session with the card provider, and what follows each outcome. */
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
      // The card would be charged, and no title be paid.
      if (!obj.boleto && !props.titles?.length) return {ok: false};
      // The sister institution serves cards for everybody, and its token comes with the routes.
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
    // The caller's text tells of a failure, and this may be none.
    dialog.alert('Atenção!', (!flIncerto && props.dsMensagemErro) || mensagem);
    if (flIncerto) expectNews();
    else esquecer.current?.();
    // A new session would invite to pay once more what may be paid already: the charges tell.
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
  // Nobody leaves, or pays in another way, before he has read how it ended.
  useHoldScreen(flEmDuvida);
  const contar = useWhenOnTop((flPago: boolean, codigo: string) => {
    setBoletoEmDuvida(undefined);
    if (flPago) aprovar();
    else falhar(comConselho(PAGAMENTO_INCERTO, codigo), codigo || PAGAMENTO_INCERTO, true);
  });
  /** Nobody has told how the payment ended: the university's list of payments may. */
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
    /** Whether the card form may open. */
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
