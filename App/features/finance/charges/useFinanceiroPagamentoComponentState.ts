import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import type {Codigo} from '@/api/types';
import {useOnTop} from '@/core/hooks/useOnTop';
import {foreground} from '@/core/platform/phone/foreground';
import {isSameId} from '@/core/texts/isSameId';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {financeiroLog} from '../financeiroLog';
import {
  type CobrancaComStatus,
  comoEstaAgora,
  comStatus,
  podeReemitir,
  prepararCobrancas,
  prepararExtratos,
} from './cobranca';
import {useListasDeCobrancas} from './useListasDeCobrancas';
import {useReemissao} from './useReemissao';

export type Filtro = 'aVencer' | 'vencido' | 'pago';

export interface ParametrosDasCobrancas {
  /** The slip number of a charge that opens as soon as the list has loaded. */
  cobrancaParaAbrir?: Codigo | null;
  /** The student has just paid something. */
  flAtualizar?: boolean;
  /** Called when the student taps a charge or a filter. */
  onToque?: () => void;
}

export function useFinanceiroPagamentoComponentState({
  cobrancaParaAbrir,
  flAtualizar,
  onToque,
}: ParametrosDasCobrancas) {
  const {notify} = useSharedMensagemModalProvider();
  const navigation = useNavigation();
  const isOnTop = useOnTop();
  // A new number empties both lists, so that the student can't open a charge that has just been paid.
  const [lista, setLista] = useState(0);
  const {abertas, extratos, conferirPagamento} = useListasDeCobrancas(lista);
  const [filtro, setFiltro] = useState<Filtro | null>('aVencer');
  const [flEscolhido, setFlEscolhido] = useState(false);
  const [selecionada, setSelecionada] = useState<CobrancaComStatus>();

  const cobrancas = prepararCobrancas(abertas.data);
  const pagas = prepararExtratos(extratos.data);
  const doFiltro = {
    aVencer: cobrancas.filter(({status}) => status === 'ABERTO'),
    vencido: cobrancas.filter(({status}) => status === 'EXPIRADO'),
    pago: pagas,
  };
  // Otherwise the student might read that there is nothing to pay although a charge is overdue.
  const comCobrancas = (['aVencer', 'vencido'] as const).find(um => doFiltro[um].length);
  if (!flEscolhido && filtro && comCobrancas && !doFiltro[filtro].length) setFiltro(comCobrancas);

  const abrir = (cobranca: CobrancaComStatus) => {
    financeiroLog.entrouNoDetalhe(cobranca.boleto);
    setSelecionada(cobranca);
  };

  const {reemitir, reemitindo, isReemitindo} = useReemissao(abertas.fetch);
  const reemitirEAbrir = async (boleto: Codigo, vencida: CobrancaComStatus) => {
    const nova = await reemitir(boleto, vencida);
    // The reissued charge is no longer overdue, so the filter "vencido" may now be empty.
    setFlEscolhido(false);
    if (!isOnTop()) return;
    if (nova) abrir(comStatus(nova));
    else notify('ATENÇÃO!', 'Ocorreu um problema ao gerar o seu boleto, por favor, tente mais tarde.');
  };

  const handleItemClick = (cobranca: CobrancaComStatus) => {
    if (isReemitindo()) return;
    onToque?.();
    const {boleto} = cobranca;
    if (boleto && podeReemitir(cobranca)) void reemitirEAbrir(boleto, cobranca);
    else abrir(cobranca);
  };

  const fetchPagamentos = () => {
    setFiltro('aVencer');
    setFlEscolhido(false);
    setSelecionada(undefined);
    setLista(anterior => anterior + 1);
  };

  const aoChegar = useEffectEvent(() => {
    const cobranca = cobrancas.find(({boleto}) => isSameId(boleto, cobrancaParaAbrir));
    if (!cobranca || isReemitindo()) return;
    navigation.setParams({cobrancaParaAbrir: undefined});
    handleItemClick(cobranca);
  });
  useEffect(() => queueMicrotask(() => aoChegar()), [abertas.data, cobrancaParaAbrir, reemitindo]);
  // Otherwise the charge might open by itself on another day.
  const flAusente = Boolean(cobrancaParaAbrir && abertas.data);
  useEffect(() => {
    const esquecer = () => navigation.setParams({cobrancaParaAbrir: undefined});
    return flAusente ? foreground.onLeave(esquecer) : undefined;
  }, [flAusente, navigation]);

  const aoPagar = useEffectEvent(() => {
    if (!flAtualizar) return;
    navigation.setParams({flAtualizar: undefined});
    fetchPagamentos();
  });
  useEffect(() => queueMicrotask(() => aoPagar()), [flAtualizar]);

  return {
    carga: filtro === 'pago' ? extratos : abertas,
    cobrancas: filtro ? doFiltro[filtro] : [],
    filtro,
    qtVencidas: doFiltro.vencido.length,
    toggleFiltro: (tocado: Filtro) => {
      onToque?.();
      setFlEscolhido(true);
      setFiltro(atual => (atual === tocado ? null : tocado));
    },
    fetchPagamentos,
    handleItemClick,
    isReemitindo: ({boleto}: CobrancaComStatus) => isSameId(boleto, reemitindo),
    selecionada: selecionada && comoEstaAgora(selecionada, cobrancas, pagas),
    conferirPagamento,
    onModalClose: () => {
      financeiroLog.saiuDoDetalhe(selecionada?.boleto);
      setSelecionada(undefined);
    },
  };
}
