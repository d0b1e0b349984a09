import {useRef, useState} from 'react';

import type {ChecagemAntecipacao} from '@/api/kestraboni/financeiroTypes';
import type {Codigo} from '@/api/types';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {useWait} from '@/core/hooks/useWait';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {navigate, reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import type {FormaPagamentoAntecipacao, ParcelaAntecipacao} from './antecipacao';
import {useGerarTitulo} from './useGerarTitulo';
import {useOfertasDeAntecipacao} from './useOfertasDeAntecipacao';
import {usePixEmDuvida} from './usePixEmDuvida';

/** The charge created after the student's confirmation, with the amount that the student confirmed. */
interface TituloGerado {
  boleto: Codigo;
  valor: number;
}

const COBRANCA_GERADA = 'Sua cobrança foi gerada. Para pagar, acesse Financeiro.';

/** How long the confirmation sheet takes to close, in milliseconds. The next sheet opens after that. */
const TROCA_DE_FOLHA = 350;

export function useFinanceiroDescontoPorAntecipacaoScreenState(checagem: ChecagemAntecipacao = {}) {
  const {cdUsuario: studentCode = ''} = useGlobalContextService();
  const gerarTitulo = useGerarTitulo();
  const disponiveis = Number(checagem.availableToAdvanceQty ?? 0);
  const ofertas = useOfertasDeAntecipacao(disponiveis);
  const pixEmDuvida = usePixEmDuvida(disponiveis);
  const wait = useWait();

  const [forma, setForma] = useState<FormaPagamentoAntecipacao>();
  const [titulo, setTitulo] = useState<TituloGerado>();
  const confirmacaoRef = useRef<BottomSheetRef>(null);
  const pixRef = useRef<BottomSheetRef>(null);
  const nuPayRef = useRef<BottomSheetRef>(null);

  const abrirPagamento = useWhenOnTop(
    (gerado: TituloGerado, {paymentType}: FormaPagamentoAntecipacao, {parcelNumber}: ParcelaAntecipacao) => {
      setTitulo(gerado);
      confirmacaoRef.current?.close();
      if (paymentType === 'P') {
        void pixEmDuvida.anotar(gerado.boleto);
        wait(TROCA_DE_FOLHA, () => pixRef.current?.open());
      } else if (paymentType === 'N') wait(TROCA_DE_FOLHA, () => nuPayRef.current?.open());
      else if (paymentType === 'C' || paymentType === 'D')
        navigate('FinanceiroDescontoPorAntecipacaoInformarCartaoScreen', {
          atendimento: gerado.boleto,
          valor: gerado.valor,
          formaPagamento: paymentType,
          qtParcelaConfig: parcelNumber,
        });
      else reset('FinanceiroScreen', {cobrancaParaAbrir: gerado.boleto});
    },
  );

  const {send, flEnviando} = useSend(async (...pedido: Parameters<typeof gerarTitulo>) =>
    (await pixEmDuvida.podeGerar()) ? gerarTitulo(...pedido) : undefined,
  );
  const tellIfAway = useHoldScreen(flEnviando);

  const confirmar = async (parcela: ParcelaAntecipacao) => {
    if (!forma) return;
    const pedido = {
      studentCode,
      parcelId: parcela.id,
      installmentsToAdvance: ofertas.quantidade,
      creditCardInstallments: forma.paymentType === 'C' ? parcela.parcelNumber : undefined,
    };
    const resultado = await send(pedido, parcela.finalAmount);
    if (!resultado) return;
    // Reloads the list of charges on the screen below. It may contain the new charge even if no answer has confirmed
    // it.
    announceSave();
    if (resultado.fim === 'falhou') {
      const {mensagem} = resultado;
      if (!tellIfAway('Erro', mensagem)) dialog.alert('Erro', mensagem);
    } else if (resultado.fim === 'enviado') {
      tellIfAway('Sucesso!', COBRANCA_GERADA);
      abrirPagamento({boleto: resultado.boleto, valor: parcela.finalAmount}, forma, parcela);
    }
  };

  return {
    ...ofertas,
    forma,
    escolherForma: (escolhida: FormaPagamentoAntecipacao) => {
      setForma(escolhida);
      confirmacaoRef.current?.open();
    },
    confirmar: (parcela: ParcelaAntecipacao) => void confirmar(parcela),
    flEnviando,
    titulo,
    confirmacaoRef,
    pixRef,
    aoFecharPix: () => void pixEmDuvida.conferir(),
    nuPayRef,
  };
}
