/*
 * Runs the screen on which a student pays fees early at a discount, joining the offers, the
 * creation of the charge and the steps for paying it. Choosing a way to pay opens the confirmation
 * sheet. Confirming first settles any earlier Pix charge still in doubt, then creates the new
 * charge and leads on by payment type. The created charge is kept in `titulo`, and the sheets are
 * opened and closed through refs.
 */
import {useRef, useState} from 'react';

import type {ChecagemAntecipacao} from '@/api/kestraboni/financeiroTypes';
import type {Codigo} from '@/api/types';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {useWait} from '@/core/hooks/useWait';
import {navigate, reset} from '@/core/navigation/navigate';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import type {FormaPagamentoAntecipacao, ParcelaAntecipacao} from './antecipacao';
import {useGerarTitulo} from './useGerarTitulo';
import {useOfertasDeAntecipacao} from './useOfertasDeAntecipacao';
import {usePixEmDuvida} from './usePixEmDuvida';

interface TituloGerado {
  boleto: Codigo;
  valor: number;
}

/** The confirmation sheet must have closed before the next sheet opens. */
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

  // 'P' and 'N' each open their own sheet on this screen, 'C' and 'D' go to the card form, and
  // other types reset to the finance screen with the new charge to open.
  const abrirPagamento = (
    gerado: TituloGerado,
    {paymentType}: FormaPagamentoAntecipacao,
    {parcelNumber}: ParcelaAntecipacao,
  ) => {
    // Stored first, so that the charge is in the state by the time the delayed sheet opens.
    setTitulo(gerado);
    confirmacaoRef.current?.close();
    if (paymentType === 'P') {
      // Noted for Pix alone, so that `podeGerar` can find this charge before another one is
      // created.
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
  };

  const {send: confirmar, flEnviando} = useSendAndTell({
    async send({paymentType}: FormaPagamentoAntecipacao, parcela: ParcelaAntecipacao) {
      // False stops here, before a request goes out: the earlier charge turned out to be paid, the
      // student declined to pay again, or this screen is no longer on top.
      if (!(await pixEmDuvida.podeGerar())) return undefined;
      // The amount travels beside the request, not in it; it serves to recognise the charge among
      // the open ones. A number of card instalments is sent for credit ('C') alone.
      const resultado = await gerarTitulo(
        {
          studentCode,
          parcelId: parcela.id,
          installmentsToAdvance: ofertas.quantidade,
          creditCardInstallments: paymentType === 'C' ? parcela.parcelNumber : undefined,
        },
        parcela.finalAmount,
      );
      // The charge may exist even if no answer has confirmed it.
      if (resultado.end !== 'enviado') announceSave();
      return resultado;
    },
    // The result carries just the charge's code, so the amount comes from the instalment option
    // that was confirmed.
    ifSent: ({boleto}, escolhida, parcela) => ({
      messageIfAway: ['Sucesso!', 'Sua cobrança foi gerada. Para pagar, acesse Financeiro.'],
      next: () => abrirPagamento({boleto, valor: parcela.finalAmount}, escolhida, parcela),
    }),
    ifFailed: ({mensagem}) => ({message: ['Erro', mensagem]}),
  });

  return {
    ...ofertas,
    forma,
    escolherForma: (escolhida: FormaPagamentoAntecipacao) => {
      setForma(escolhida);
      confirmacaoRef.current?.open();
    },
    confirmar: (parcela: ParcelaAntecipacao) => {
      // Without a chosen way to pay there is nothing to confirm, so the call does nothing.
      if (forma) void confirmar(forma, parcela);
    },
    flEnviando,
    titulo,
    confirmacaoRef,
    pixRef,
    // The student may have paid while the Pix sheet was open, so closing it looks up the noted
    // charge.
    aoFecharPix: () => void pixEmDuvida.conferir(),
    nuPayRef,
  };
}
