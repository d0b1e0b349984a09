import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import type {Codigo} from '../../../api/types';
import {useLoad} from '../../../core/hooks/useLoad';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {callQueue} from '../../../core/platform/services/callQueue';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {financeiroLog} from '../financeiroLog';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {type CobrancaComStatus, prepararCobrancas, prepararExtratos} from './cobranca';

export type Filtro = 'aVencer' | 'vencido' | 'pago';

export interface ParametrosDasCobrancas {
  /** The slip number of a charge to open at once. */
  cobrancaParaAbrir?: Codigo | null;
  /** A payment has just been made. */
  flAtualizar?: boolean;
  /** The student has opened a charge. */
  onAberta?: () => void;
}

/** The student's charges, of which one may be open over the list. */
export function useFinanceiroPagamentoComponentState({
  cobrancaParaAbrir,
  flAtualizar,
  onAberta,
}: ParametrosDasCobrancas) {
  const {getCobrancasEmAberto, getExtratos, realizarArrasto} = useFinanceiroService();
  const {setMensagem} = useSharedMensagemModalProvider();
  const navigation = useNavigation();
  const isOnTop = useOnTop();
  const [naFila] = useState(callQueue);
  // A new list begins with nothing: a charge that has just been paid can't be opened from the one before.
  const [lista, setLista] = useState(0);
  const abertas = useLoad(() => naFila(getCobrancasEmAberto), {key: lista});
  const extratos = useLoad(() => naFila(getExtratos), {key: lista});
  const [filtro, setFiltro] = useState<Filtro | null>('aVencer');
  const [selecionada, setSelecionada] = useState<CobrancaComStatus>();

  const cobrancas = prepararCobrancas(abertas.data);
  const doFiltro = {
    aVencer: cobrancas.filter(({status}) => status === 'ABERTO'),
    vencido: cobrancas.filter(({status}) => status === 'EXPIRADO'),
    pago: prepararExtratos(extratos.data),
  };

  const abrir = (cobranca: CobrancaComStatus) => {
    financeiroLog.entrouNoDetalhe(cobranca.boleto);
    setSelecionada(cobranca);
    onAberta?.();
  };

  /** The slip gets a new number; the old one is dead from then on. */
  const reemitir = useSend(async ({boleto}: CobrancaComStatus) => {
    const answer = await realizarArrasto({boleto: boleto ?? ''});
    const novoBoleto = answer.ok ? answer.data?.boleto : undefined;
    const novas = novoBoleto ? await abertas.fetch() : undefined;
    const nova = prepararCobrancas(novas).find(cobranca => mesmoCodigo(cobranca.boleto, novoBoleto));
    if (!isOnTop()) return;
    if (nova) abrir(nova);
    else
      setMensagem({
        flExibir: true,
        dsTitulo: 'ATENÇÃO!',
        dsMensagem: 'Ocorreu um problema ao gerar o seu boleto, por favor, tente mais tarde.',
        dsBotaoPrimario: 'Ok',
        flExibirBotaoSecundario: false,
      });
  });
  const [reemitindo, setReemitindo] = useState<CobrancaComStatus['boleto']>();

  const handleItemClick = (cobranca: CobrancaComStatus) => {
    if (reemitir.flEnviando) return;
    if (cobranca.permiteArrasto !== 'S' || cobranca.status === 'PAGO') return abrir(cobranca);
    setReemitindo(cobranca.boleto);
    void reemitir.send(cobranca);
  };

  const fetchPagamentos = () => {
    setFiltro('aVencer');
    setSelecionada(undefined);
    setLista(anterior => anterior + 1);
  };

  const aoChegar = useEffectEvent(() => {
    const cobranca = cobrancas.find(({boleto}) => mesmoCodigo(boleto, cobrancaParaAbrir));
    if (!cobranca) return;
    navigation.setParams({cobrancaParaAbrir: undefined} as never);
    handleItemClick(cobranca);
  });
  useEffect(() => queueMicrotask(() => aoChegar()), [abertas.data, cobrancaParaAbrir]);

  const aoPagar = useEffectEvent(() => {
    if (!flAtualizar) return;
    navigation.setParams({flAtualizar: undefined} as never);
    fetchPagamentos();
  });
  useEffect(() => queueMicrotask(() => aoPagar()), [flAtualizar]);

  return {
    carga: filtro === 'pago' ? extratos : abertas,
    cobrancas: filtro ? doFiltro[filtro] : [],
    filtro,
    /** The active filter goes off at a second tap. */
    toggleFiltro: (tocado: Filtro) => setFiltro(atual => (atual === tocado ? null : tocado)),
    fetchPagamentos,
    handleItemClick,
    isReemitindo: ({boleto}: CobrancaComStatus) => reemitir.flEnviando && boleto === reemitindo,
    selecionada,
    onModalClose: () => {
      financeiroLog.saiuDoDetalhe(selecionada?.boleto);
      setSelecionada(undefined);
    },
  };
}
