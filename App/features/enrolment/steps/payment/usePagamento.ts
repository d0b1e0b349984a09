/*
 * Carries out the payment of the first fee by boleto or card. Both paths ask `querPagar` first,
 * then log the choice, note it on the server and fetch the payment page. The boleto path reads a
 * code from that page and downloads a PDF with it; the card path hands the page to the screen.
 * Each path is its own operation of the enrolment, and its running state drives the spinner of its
 * button.
 */
import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';

import type {FormaDePagamento} from '@/api/candidato/candidatoCentralTypes';
import {atMost} from '@/core/basics/atMost';
import {useFirebaseService} from '@/core/firebase/useFirebaseService';
import {path, raw} from '@/core/http/path';
import {withinSession} from '@/core/session/withinSession';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useDownloadState} from '@/shared/files/useDownloadState';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {primeiraMensalidade} from '../../primeiraMensalidade';
import {useCaptacaoService} from '../../public/useCaptacaoService';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState} from '../../timeline/useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState';
import {useOperacaoDaInscricao} from '../../useOperacaoDaInscricao';
import {buscarPaginaDePagamento} from './buscarPaginaDePagamento';
import {lerCodigoDoInscrito} from './lerCodigoDoInscrito';
import {useTokenDeRastreio} from './useTokenDeRastreio';

const {getErrorConfig, getInfoConfig} = ToastUtil;

/**
 * Ten seconds at most for noting the chosen way to pay, so a slow answer can't hold up the payment
 * itself.
 */
const ESPERA_MS = 10_000;

export function usePagamento(
  {inscricao, toastRef, onAbrirPagamentoCartao}: PropsDaEtapa,
  forma: FormaDePagamento | undefined,
) {
  const {putGerarBoleto} = useCaptacaoService();
  const {logEvent} = useFirebaseService();
  const {clicouMensalidade} = useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState();
  const {baixarAbrirArquivo} = useDownloadState();
  const buscarToken = useTokenDeRastreio();
  const navigation = useContext(NavigationContext);
  // Asks the screen, because a reload may have unmounted this step meanwhile.
  const isOnTop = () => Boolean(navigation?.isFocused());
  const querPagar = () => primeiraMensalidade(inscricao).querPagar(isOnTop);
  // Separate names keep the two buttons apart: fetching a boleto doesn't show the card as loading.
  const boleto = useOperacaoDaInscricao('boleto', inscricao);
  const cartao = useOperacaoDaInscricao('cartao', inscricao);

  // Without a token there is nothing to attach the choice to, so the step is skipped silently.
  const anotarForma = async ({idFormaPgto}: FormaDePagamento) => {
    const cdToken = await buscarToken();
    if (cdToken) await putGerarBoleto(cdToken, idFormaPgto ?? '');
  };

  // The part common to both ways. The order matters: the choice is noted, or given up after
  // `ESPERA_MS`, before the page is requested.
  const abrirPagamento = async (escolhida: FormaDePagamento, formaPagamento: 'BOLETO' | 'CARTAO') => {
    void logEvent('add_payment_info', {
      currency: 'BRL',
      payment_type: formaPagamento === 'BOLETO' ? 'Boleto' : 'Cartão',
    });
    clicouMensalidade(formaPagamento);
    // The payment goes on even if this fails.
    await atMost(ESPERA_MS, anotarForma(escolhida));
    return withinSession(buscarPaginaDePagamento(inscricao, escolhida, formaPagamento));
  };

  const baixarBoleto = async (escolhida: FormaDePagamento) => {
    const avisar = (config: typeof getInfoConfig, dsTitulo: string, dsSubtitulo: string) =>
      ToastUtil.mostrar({dsTitulo, dsSubtitulo, config, ref: toastRef});
    avisar(getInfoConfig, 'Baixando boleto', 'Seu boleto está sendo baixado');
    // A page that couldn't be fetched and a page without the code end in the same error toast.
    const codInscrito = lerCodigoDoInscrito((await abrirPagamento(escolhida, 'BOLETO')) ?? '');
    if (!codInscrito)
      return avisar(getErrorConfig, 'Problema ao baixar o boleto', 'Ocorreu um erro ao transferir o boleto');
    const {baseSistemasEadURL} = EnvironmentConfig;
    // Turns the `onEnd` callback into a promise, so that the boleto operation lasts until the
    // download is over and not just until it starts.
    await new Promise<void>(onEnd => {
      void baixarAbrirArquivo({
        dsUrl: String(
          path`${raw(baseSistemasEadURL)}/pseletivo/boleto/gera_boleto.php?codInscrito=${codInscrito}&ultimoBoleto=0`,
        ),
        fileName: `pgto-${inscricao.cdCandidato}.pdf`,
        toastRef,
        onEnd,
      });
    });
  };

  const abrirCartao = async (escolhida: FormaDePagamento) => {
    const pagina = await abrirPagamento(escolhida, 'CARTAO');
    // The page may arrive after the applicant has left the screen; then it is dropped instead of
    // opening over another one.
    if (pagina && isOnTop()) await onAbrirPagamentoCartao(pagina);
  };

  return {
    flFetchingBoleto: boleto.isRunning,
    flFetchingCartao: cartao.isRunning,
    // Does nothing until a way to pay is loaded. `once` wraps the question as well as the payment,
    // and a negative answer to `querPagar` ends the operation before anything is logged or
    // fetched.
    onBoletoClick: () => forma && void boleto.once(async () => (await querPagar()) && baixarBoleto(forma)),
    onCartaoClick: () => forma && void cartao.once(async () => (await querPagar()) && abrirCartao(forma)),
  };
}
