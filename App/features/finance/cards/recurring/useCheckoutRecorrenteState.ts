/*
 * Takes a recurring card through the payment checkout and registers it with the server.
 * `abrirCheckout` raises `flAtivo` and fetches a session; the checkout then reports back through
 * `onResultado`, `onErro` or `onSemSessao`. An approved result starts `cadastrar`, whose outcome
 * is told in a dialog or, when unknown, just passed to the caller. Other failures of the checkout,
 * except a cancellation, end in an alert and a fresh screen.
 */
import {useState} from 'react';

import type {DadosCartaoRecorrente} from '@/api/kestraboni/financeiroTypes';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {expectNews} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {ifLoaded} from '@/core/http/ifLoaded';
import {isDecided} from '@/core/http/isDecided';
import {sendOnce} from '@/core/http/sendOnce';
import {replace} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {useKestraboniService} from '../../public/useKestraboniService';
import {CANCELADO, comConselho, ERRO_DE_SESSAO, isAprovado} from '../checkout/controle';
import {sessaoAberta} from '../checkout/sessao';
import {dadosDoCartao} from './cartaoRecorrente';

export interface ParametrosDoCadastro {
  /** The student's unit of the university, without which the server neither registers nor lists cards. */
  faculdadeAluno?: string;
  abrirModalEditarCartaoAposCadastro?: (cartao: DadosCartaoRecorrente) => void;
  /** Also called after a refusal or an unknown outcome. */
  onCadastrado?: () => void;
}

const RECUSADO = 'Erro ao cadastrar o cartão Tente novamente ou entre com contato com o suporte!';

export function useCheckoutRecorrenteState({
  faculdadeAluno,
  abrirModalEditarCartaoAposCadastro,
  onCadastrado,
}: ParametrosDoCadastro) {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const {criarSessaoCartaoRecorrente, cadastrarDadosBancariosCartaoRecorrente} = useFinanceiroService();
  const {buscarCartoesRecorrentes} = useKestraboniService();
  const isOnTop = useOnTop();
  const [flAtivo, setFlAtivo] = useState(false);
  const {
    data: sessao,
    flFetching,
    fetch,
  } = useLoad(
    async () =>
      sessaoAberta(
        await criarSessaoCartaoRecorrente({student, headquarter: faculdadeAluno, origin: 'NORVELAPP'}),
      ),
    {manual: true},
  );

  // No argument means a refusal. After a success, 'Não' calls `onCadastrado`, while 'Prosseguir'
  // passes the card on for its types to be chosen and leaves `onCadastrado` uncalled here.
  const contarCadastro = useWhenOnTop((cartao?: DadosCartaoRecorrente) => {
    if (!cartao) {
      dialog.alert('Atenção!', RECUSADO);
      return onCadastrado?.();
    }
    dialog.alert(
      'Sucesso ao cadastrar o cartão!',
      'Para ativar a recorrência, você precisa informar quais títulos serão pagos.',
      [
        {text: 'Não', style: 'cancel', onPress: onCadastrado},
        {text: 'Prosseguir', onPress: () => abrirModalEditarCartaoAposCadastro?.(cartao)},
      ],
    );
  });
  const {send: cadastrar, flEnviando: flCadastrando} = useSend(async () => {
    const headers = {headquarter: faculdadeAluno ?? ''};
    // The key is built from the session id, so a later checkout session gets a key of its own.
    const cadastro = await sendOnce({
      key: `cartão recorrente da sessão ${sessao?.sessionId}`,
      send: () => cadastrarDadosBancariosCartaoRecorrente({student}, headers),
      findRecords: () =>
        ifLoaded(buscarCartoesRecorrentes(student, headers), (cartoes = []) => cartoes.map(dadosDoCartao)),
      idOf: cartao => cartao.carc_sequ,
      // An answer can be ok and still carry `error` in its data; that isn't an acceptance.
      isAccepted: ({ok, data}) => ok && !data?.error,
      isRefused: isDecided,
    });
    // Comes before the outcome is looked at, because even an unknown one may have changed the card
    // list.
    expectNews();
    // An unknown outcome gets no dialog, since neither success nor refusal can be claimed. After a
    // success the found record is preferred, then the answer's data, then `{}`, because undefined
    // would read as a refusal in `contarCadastro`.
    if (cadastro.end === 'incerto') onCadastrado?.();
    else
      contarCadastro(
        cadastro.end === 'enviado' ? (cadastro.record ?? cadastro.answer?.data ?? {}) : undefined,
      );
  });
  useHoldScreen(flCadastrando);

  const {send: abrirCheckout} = useSend(async () => {
    // No new session is opened while a registration is under way.
    if (flCadastrando) return undefined;
    // Raised before the request, so that the checkout counts as active while its session loads,
    // and lowered again if `fetch` brings nothing.
    setFlAtivo(true);
    if (await fetch()) return true;
    setFlAtivo(false);
    // The student may have gone to another screen during the request, and then gets no alert.
    if (isOnTop()) dialog.alert('Erro de comunicação com o serviço de pagamento, tente novamente.');
    return undefined;
  });

  /** A new screen of the same kind loads everything again. */
  const falhar = (mensagem: string) => {
    dialog.alert('Atenção!', mensagem);
    if (isOnTop()) replace('FinanceiroGerenciamentoCartaoRecorrenteScreen');
  };
  // A cancellation keeps the screen and quietly fetches a new session for the next try. The other
  // codes go through `falhar`, which alerts and replaces the screen.
  const onErro = (errorCode?: string) => {
    setFlAtivo(false);
    if (errorCode === CANCELADO) void fetch();
    else if (errorCode === ERRO_DE_SESSAO)
      falhar('Erro na configuração do pagamento. Tente novamente ou entre em contato com o suporte.');
    else
      falhar(
        comConselho(
          'Erro ao realizar o pagamento! Tente novamente ou entre com contato com o suporte!',
          errorCode,
        ),
      );
  };

  // `sessao` is withheld during a fetch, so that the session of an earlier attempt isn't used for
  // the new one.
  return {
    abrirCheckout,
    flAtivo,
    flCadastrando,
    sessao: flFetching ? undefined : sessao,
    onErro,
    onSemSessao: () => onErro(ERRO_DE_SESSAO),
    // A result that isn't approved never reaches the server's registration; it shows the same text
    // as a refusal there.
    onResultado: (resultCode?: string) => {
      setFlAtivo(false);
      if (isAprovado(resultCode)) void cadastrar();
      else falhar(RECUSADO);
    },
  };
}
