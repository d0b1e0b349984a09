import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import type {Codigo} from '../../../api/types';
import {useLoad} from '../../../core/hooks/useLoad';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {financeiroLog} from '../financeiroLog';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {type CobrancaComStatus, comStatus, prepararCobrancas, prepararExtratos} from './cobranca';
import {useReemissao} from './useReemissao';

export type Filtro = 'aVencer' | 'vencido' | 'pago';

export interface ParametrosDasCobrancas {
  /** The slip number of a charge to open at once. */
  cobrancaParaAbrir?: Codigo | null;
  /** A payment has just been made. */
  flAtualizar?: boolean;
  /** The student has touched the list. */
  onToque?: () => void;
}

/** The student's charges, of which one may be open over the list. */
export function useFinanceiroPagamentoComponentState({
  cobrancaParaAbrir,
  flAtualizar,
  onToque,
}: ParametrosDasCobrancas) {
  const {getCobrancasEmAberto, getExtratos} = useFinanceiroService();
  const {setMensagem} = useSharedMensagemModalProvider();
  const navigation = useNavigation();
  const isOnTop = useOnTop();
  // A new list begins with nothing: a charge that has just been paid can't be opened from the one before.
  const [lista, setLista] = useState(0);
  // The statements wait for the open charges, never these for a statement that doesn't come.
  const chegada = useRef<Promise<unknown>>(undefined);
  const abertas = useLoad(
    () => {
      const carga = getCobrancasEmAberto();
      chegada.current = carga;
      return carga;
    },
    {key: lista},
  );
  const extratos = useLoad(
    async () => {
      await chegada.current;
      return getExtratos();
    },
    {key: lista},
  );
  // A charge has been made or paid.
  useReloadAfterSave(abertas);
  useReloadAfterSave(extratos);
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
  };

  const {reemitir, reemitindo, isReemitindo} = useReemissao(abertas.fetch);
  const reemitirEAbrir = async (boleto: Codigo, vencida: CobrancaComStatus) => {
    const nova = await reemitir(boleto, vencida);
    if (!isOnTop()) return;
    if (nova) abrir(comStatus(nova));
    else
      setMensagem({
        flExibir: true,
        dsTitulo: 'ATENÇÃO!',
        dsMensagem: 'Ocorreu um problema ao gerar o seu boleto, por favor, tente mais tarde.',
        dsBotaoPrimario: 'Ok',
        flExibirBotaoSecundario: false,
      });
  };

  const handleItemClick = (cobranca: CobrancaComStatus) => {
    if (isReemitindo()) return;
    onToque?.();
    const {boleto, permiteArrasto, status} = cobranca;
    if (boleto && permiteArrasto === 'S' && status !== 'PAGO') void reemitirEAbrir(boleto, cobranca);
    else abrir(cobranca);
  };

  const fetchPagamentos = () => {
    setFiltro('aVencer');
    setSelecionada(undefined);
    setLista(anterior => anterior + 1);
  };

  const aoChegar = useEffectEvent(() => {
    const cobranca = cobrancas.find(({boleto}) => mesmoCodigo(boleto, cobrancaParaAbrir));
    if (!cobranca || isReemitindo()) return;
    navigation.setParams({cobrancaParaAbrir: undefined} as never);
    handleItemClick(cobranca);
  });
  useEffect(() => queueMicrotask(() => aoChegar()), [abertas.data, cobrancaParaAbrir, reemitindo]);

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
    toggleFiltro: (tocado: Filtro) => {
      onToque?.();
      setFiltro(atual => (atual === tocado ? null : tocado));
    },
    fetchPagamentos,
    handleItemClick,
    isReemitindo: ({boleto}: CobrancaComStatus) => mesmoCodigo(boleto, reemitindo),
    selecionada,
    onModalClose: () => {
      financeiroLog.saiuDoDetalhe(selecionada?.boleto);
      setSelecionada(undefined);
    },
  };
}
