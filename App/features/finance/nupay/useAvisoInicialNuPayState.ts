/*
 * Leads the student from the first press of the button to the payment conditions. A press makes
 * sure that the student's `sede` is loaded and asks whether NuPay is authorised already; if so,
 * the conditions are fetched, otherwise an authorisation is requested and the bank's app opened.
 * The status check then waits for the outcome and continues with the same conditions step.
 * `situacao` holds the phase that drives the button and the check. Each run takes an `isCurrent`
 * and asks it after its waits, so that an outdated run stops without changing anything.
 */
import {useRef, useState} from 'react';

import type {Codigo} from '@/api/types';
import {useLatest} from '@/core/hooks/useLatest';
import {useLoad} from '@/core/hooks/useLoad';
import {dataOf} from '@/core/http/dataOf';
import {screenEvents} from '@/core/log/screenEvents';
import {dialog} from '@/core/platform/dialog';
import {links} from '@/core/platform/phone/links';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useHistoricoAcademicoService} from '@/features/records/public/useHistoricoAcademicoService';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {useSheetOnTop} from '@/shared/sheets/useSheetOnTop';
import {pagamentoNoAparelho} from '../public/pagamentoNoAparelho';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {useQuerPagar} from '../public/useQuerPagar';
import {useVerificacaoDeStatus} from '../status/useVerificacaoDeStatus';
import {
  type CobrancaNuPay,
  consultaCondicoes,
  dadosDoEvento,
  situacaoDaAutorizacao,
  textoDaMensagem,
} from './nupay';

const BUSCANDO_ALUNO = 'Buscando dados do aluno';
const CONTINUAR = 'Continuar';
const FALHA_NA_SOLICITACAO = 'Falha ao solicitar autorização';
const FALHA_NO_APLICATIVO = 'Falha ao requisitar a autorização no aplicativo, por favor, tente novamente';
/** The bank's app sends the student back to it. */
const ENDERECO_DO_APP = 'norvelapp://';

const {logEvent, useLogOpening} = screenEvents('AvisoInicialNupayComponent');

/**
 * "aguardando" is the one phase in which the status check runs. It keeps the button busy just as
 * "ocupado" does, while "autorizado" and "falhou" let the student press again.
 */
interface Situacao {
  fase: 'ocupado' | 'aguardando' | 'autorizado' | 'falhou';
  texto: string;
}

export function useAvisoInicialNuPayState(item: CobrancaNuPay) {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const {getDadosGeraisECadastrais} = useHistoricoAcademicoService();
  const financeiro = useFinanceiroService();
  const querPagar = useQuerPagar();
  const isNoTopo = useSheetOnTop();
  const take = useLatest();
  const condicoesRef = useRef<BottomSheetRef>(null);
  const [condicoes, setCondicoes] = useState<unknown>();
  // Undefined until the student presses the button.
  const [situacao, setSituacao] = useState<Situacao>();

  const registrarTexto = (texto: string) => void logEvent('ACESSO DETALHE', dadosDoEvento(item, texto));
  // Logs the text as well as showing it. Where just the phase changes, `setSituacao` is called
  // directly, so the same text isn't logged twice.
  const mostrar = (fase: Situacao['fase'], texto: string) => {
    registrarTexto(texto);
    setSituacao({fase, texto});
  };

  // A failed answer is passed on as it is. A successful one without any record leaves `sede`
  // undefined, and a press then ends in the failure text.
  const aluno = useLoad(async () => {
    registrarTexto(BUSCANDO_ALUNO);
    const answer = await getDadosGeraisECadastrais();
    if (!answer.ok) return answer;
    registrarTexto(CONTINUAR);
    return {ok: true, data: {sede: answer.data?.[0]?.faculdade}};
  });
  useLogOpening(dadosDoEvento(item));

  // Reached from a press by an authorised student and from the status check. Entering "autorizado"
  // first also switches that check off, since it runs only while waiting.
  const abrirCondicoes = async (sede: Codigo, isCurrent: () => boolean) => {
    mostrar('autorizado', 'Autorizado!');
    const {data} = await financeiro.gerarCondicoesPagamentoKestraboni(consultaCondicoes(student, item, sede));
    // The request takes time: by now another run may have started, or the sheet may no longer be
    // on top, and then nothing should open or pop up.
    if (!isCurrent() || !isNoTopo()) return;
    // The button stays enabled, and pressing it again repeats the request.
    if (data === undefined) return dialog.alert('Ocorreu um erro', 'Por favor, tente novamente.');
    setCondicoes(data);
    condicoesRef.current?.open();
  };

  const abrirAplicativo = async (endereco: string | null | undefined, isCurrent: () => boolean) => {
    mostrar('ocupado', 'Solicitação enviada, por favor, autorize no app do banco...');
    // A missing address counts as an app that couldn't be opened, and `links.open` isn't called
    // for it.
    const flAbriu = Boolean(endereco) && (await links.open(endereco ?? ''));
    if (!isCurrent()) return;
    // Keeps the text and changes the phase, which starts the status check. A situation that was
    // reset in the meantime stays undefined.
    if (flAbriu) setSituacao(antes => antes && {...antes, fase: 'aguardando'});
    else mostrar('falhou', FALHA_NO_APLICATIVO);
  };

  const solicitarAutorizacao = async () => {
    const isCurrent = take();
    void logEvent('CLICOU', dadosDoEvento(item));
    // Clears an earlier failure, so the text falls back to the one for loading or continuing.
    setSituacao(undefined);
    // Uses the value loaded on opening, and loads again if that gave none.
    const sede = aluno.data?.sede ?? (await aluno.fetch())?.sede;
    if (!isCurrent()) return;
    // The query for conditions needs both, so without them no request is sent at all.
    if (!sede || !item.boleto) {
      mostrar('falhou', FALHA_NA_SOLICITACAO);
      return;
    }
    mostrar('ocupado', 'Solicitando condições de pagamento...');
    const status = dataOf(await financeiro.verificarStatusAutorizacaoNuPay({student, service: '1'}));
    if (!isCurrent()) return;
    // A student who has authorised NuPay before skips the bank's app.
    if (situacaoDaAutorizacao(status) === 'autorizada') {
      await abrirCondicoes(sede, isCurrent);
      return;
    }
    const pedido = dataOf(
      await financeiro.solicitarAutorizacaoNupayKestraboni({
        type: 'app',
        student,
        service: 1,
        redirect_uri: ENDERECO_DO_APP,
      }),
    );
    // Checked before leaving the app: the bank's app shouldn't come up for a sheet that the
    // student has already left.
    if (!isCurrent() || !isNoTopo()) return;
    if (pedido?.requested_authorization && pedido.success)
      await abrirAplicativo(pedido.redirect_uri, isCurrent);
    else mostrar('falhou', FALHA_NA_SOLICITACAO);
  };

  /** Nothing is asked during a NuPay payment: the next step shows its status instead of paying again. */
  const permitir = async () => (await pagamentoNoAparelho(item)).emCurso() !== undefined || querPagar(item);
  // `permitir` may wait for an answer from the student, so the sheet is checked after it and not
  // before.
  const onSolicitarAutorizacao = async () => {
    if ((await permitir()) && isNoTopo()) await solicitarAutorizacao();
  };

  useVerificacaoDeStatus({
    flVerificando: situacao?.fase === 'aguardando',
    perguntar: async () => {
      const texto = 'Aguardando autorização...';
      registrarTexto(texto);
      // The phase is checked inside the update, so a check that starts late can't write its
      // waiting text over a failure or an authorisation.
      setSituacao(antes => (antes?.fase === 'aguardando' ? {...antes, texto} : antes));
      return dataOf(await financeiro.verificarStatusAutorizacaoNuPay({student, service: '1'}));
    },
    aoResponder: status => {
      const resultado = situacaoDaAutorizacao(status);
      // A fresh `take()` makes this the current run and outdates any earlier one.
      if (resultado === 'autorizada' && aluno.data?.sede) void abrirCondicoes(aluno.data.sede, take());
      if (resultado === 'recusada') {
        const texto = textoDaMensagem(status?.message) ?? FALHA_NO_APLICATIVO;
        setSituacao({fase: 'falhou', texto});
        // The failure is kept in the state in any case; the alert appears only while the sheet is
        // on top.
        if (isNoTopo()) dialog.alert('Erro ao autorizar', texto);
      }
      return resultado !== 'aguardando';
    },
  });

  // The default text applies until a press sets a situation: first the loading text, then
  // "Continuar" once the data is there.
  const {fase, texto = aluno.data && !aluno.flFetching ? CONTINUAR : BUSCANDO_ALUNO} = situacao ?? {};
  return {
    texto,
    flOcupado: aluno.flFetching || fase === 'ocupado' || fase === 'aguardando',
    flAutorizado: fase === 'autorizado',
    hasFailed: fase === 'falhou',
    faculdade: aluno.data?.sede,
    condicoes,
    condicoesRef,
    onSolicitarAutorizacao,
  };
}
