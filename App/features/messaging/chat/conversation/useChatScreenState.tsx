/*
 * Builds the state and handlers of the chat screen by joining smaller hooks. `useConversa`
 * supplies the polled messages in `estado`, and `setEstado` goes on to other steps that change the
 * same state. Sending, continuing and closing each run through `useSendAndTell`. The numbers of
 * answered requests decide whether the loaded messages are recent enough to compare a new message
 * with.
 */
import type {Conversa, NovaMensagem} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Texto} from '@/api/types';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {withinSession} from '@/core/session/withinSession';
import {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {continuar, podeEscrever} from './conversa';
import {encerrarConversa} from './encerrarConversa';
import {enviarMensagem} from './enviarMensagem';
import {useAudios} from './useAudios';
import {useBarraDaConversa} from './useBarraDaConversa';
import {useConversa} from './useConversa';
import {useDownloadDeAnexo} from './useDownloadDeAnexo';
import {useMensagemDigitada} from './useMensagemDigitada';

type Navigation = ScreenProps<'ChatScreen'>['navigation'];

const FALHA_AO_ENCERRAR = 'Não foi possível encerrar o atendimento, tente novamente mais tarde.';

export function useChatScreenState(conversa: Conversa, cdUsuario: Texto | undefined, navigation: Navigation) {
  const {finalizaAtendimento} = mainApi();
  const {estado, setEstado, nrResposta, flDesatualizada, carga, ...leitura} = useConversa(conversa);
  useReloadAfterSave(carga);
  const audios = useAudios(estado.mensagens, nrResposta);
  const {appAlert, appConfirmation, adicionarItemClicado, onEndDownloadCallback, ...tela} =
    useBaseComponent();
  const avisar = useWhenOnTop(appAlert);
  // `useSendAndTell` gets its failure text as a title and a message. Just the message is handed to
  // `appAlert`, so "Atenção" isn't passed on.
  const mostrar = (_dsTitulo: string, dsMensagem?: string) => appAlert(dsMensagem);
  const flPodeEscrever = podeEscrever(conversa, estado);

  // `useMensagemDigitada` waits for the end of the operation with this name, so it has to get the
  // same string as the send below.
  const operacaoDoEnvio = `enviar mensagem ${conversa.id}`;
  const {rascunhos, nrEnviadas, onEnviada} = useMensagemDigitada(conversa.id, cdUsuario, operacaoDoEnvio);
  const envio = useSendAndTell({
    operation: operacaoDoEnvio,
    async send(nova: NovaMensagem) {
      // Messages loaded before the last send may lack it. `undefined` says that the earlier
      // messages are unknown, whereas an old list would make an earlier message with the same text
      // look like the new one.
      const mensagens = flDesatualizada ? undefined : estado.mensagens;
      const desfecho = await withinSession(enviarMensagem(nova, {id: conversa.id, cdUsuario, mensagens}));
      // Both drafts go, text and attachment, but only after a confirmed send. Any other end keeps
      // them and loads the conversation again.
      if (desfecho.end === 'enviado') Object.values(rascunhos).forEach(({forget}) => forget());
      else void carga.fetch();
      return desfecho;
    },
    // The first call raises `nrEnviadas`, which gives the text field a new key. The second marks
    // the messages as outdated: if request 4 was the last one started, answer 4 still counts as
    // old and answer 5 ends that state.
    ifSent() {
      onEnviada();
      leitura.onEnviada();
      return {messageIfAway: ['Mensagem enviada']};
    },
    ifFailed: {message: ['Atenção', 'Erro ao enviar mensagem'], show: mostrar},
  });

  const operation = `finalizar conversa ${conversa.id}`;
  const continuacao = useSendAndTell({
    operation,
    async send() {
      // `finaliza: false` keeps the conversation going; closing uses the same server call with
      // `true`.
      const resposta = await finalizaAtendimento({id: conversa.id, mediador: false, finaliza: false});
      setEstado(continuar);
      return resposta;
    },
    ifSent: {},
    ifFailed: {},
  });
  const encerramento = useSendAndTell({
    operation,
    send: encerrarConversa,
    ifSent: {messageIfAway: ['Atendimento encerrado'], next: () => navigation.goBack()},
    ifFailed: {message: ['Atenção', FALHA_AO_ENCERRAR], show: mostrar},
  });
  // Holds the screen also for a student who has left it meanwhile and comes back.
  useHoldScreen(envio.flEnviando || encerramento.flEnviando);

  useBarraDaConversa({navigation, conversa, flPodeEscrever, appConfirmation, setEstado});

  return {
    ...tela,
    carga,
    estado,
    audios,
    avisar,
    flPodeEscrever,
    flDesatualizada,
    /** Nothing has been loaded yet. */
    flVazia: nrResposta === 0,
    rascunhos,
    flEnviando: envio.flEnviando,
    flFinalizando: encerramento.flEnviando,
    nrEnviadas,
    onEnviarPress: envio.send,
    onContinuarAtendimentoPress: continuacao.send,
    onEncerrarAtendimentoPress: (nota?: number, nota2?: number) => {
      // Both ratings are required, and 0 counts as missing: 4 and 5 are sent, while 4 and 0 lead
      // to the alert.
      if (nota && nota2) void encerramento.send({id: conversa.id, nota, nota2});
      else appAlert('É necessário responder a pesquisa para encerrar o atendimento');
    },
    downloadArquivo: useDownloadDeAnexo({adicionarItemClicado, onEndDownloadCallback, avisar}),
  };
}
