import type {Conversa, NovaMensagem} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Texto} from '@/api/types';
import {useOperation} from '@/core/hooks/operations';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {announceSave, useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {withinSession} from '@/core/session/withinSession';
import {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {continuar, podeEscrever} from './conversa';
import {useNrEnviadas} from './rascunhos';
import {useAudios} from './useAudios';
import {useBarraDaConversa} from './useBarraDaConversa';
import {useConversa} from './useConversa';
import {useDownloadDeAnexo} from './useDownloadDeAnexo';
import {useEncerramento} from './useEncerramento';
import {useEnvioDeMensagem} from './useEnvioDeMensagem';
import {useMensagemDigitada} from './useMensagemDigitada';

type Navigation = ScreenProps<'ChatScreen'>['navigation'];

export function useChatScreenState(conversa: Conversa, cdUsuario: Texto | undefined, navigation: Navigation) {
  const {finalizaAtendimento} = mainApi();
  const {estado, setEstado, nrResposta, flDesatualizada, carga, ...leitura} = useConversa(conversa);
  useReloadAfterSave(carga);
  const audios = useAudios(estado.mensagens, nrResposta);
  const {appAlert, appConfirmation, adicionarItemClicado, onEndDownloadCallback, ...tela} =
    useBaseComponent();
  const avisar = useWhenOnTop(appAlert);
  const voltarParaLista = useWhenOnTop(() => navigation.goBack());
  const flPodeEscrever = podeEscrever(conversa, estado);

  const enviar = useEnvioDeMensagem({
    id: conversa.id,
    cdUsuario,
    mensagens: flDesatualizada ? undefined : estado.mensagens,
  });
  // If the student leaves the conversation, the app goes on sending the message. When they return, the screen finds
  // the running operation by its name and shows that the message is being sent.
  const envio = useOperation(`enviar mensagem ${conversa.id}`);
  const {rascunho, ...digitada} = useMensagemDigitada({
    id: conversa.id,
    cdUsuario,
    mensagens: estado.mensagens,
    nrResposta,
    flEnviando: envio.isRunning,
  });
  const encerrar = useEncerramento();
  const finalizacao = useOperation(`finalizar conversa ${conversa.id}`);
  const tellIfAway = useHoldScreen(envio.isRunning || finalizacao.isRunning);
  const falhou = (msg: string) => tellIfAway('Atenção', msg) || avisar(msg);

  const onEnviarPress = (mensagem: NovaMensagem) =>
    envio.once(async () => {
      digitada.onSaida(mensagem.text);
      const {end} = await withinSession(enviar(mensagem));
      if (end === 'falhou') {
        digitada.onFalha(mensagem.text);
        falhou('Erro ao enviar mensagem');
      }
      if (end !== 'enviado') return void carga.fetch();
      digitada.onEnviada();
      leitura.onEnviada();
      announceSave();
      tellIfAway('Mensagem enviada');
    });

  const onContinuarAtendimentoPress = () =>
    finalizacao.once(async () => {
      const {ok} = await withinSession(
        finalizaAtendimento({id: conversa.id, mediador: false, finaliza: false}),
      );
      if (ok) announceSave();
      setEstado(continuar);
    });

  async function onEncerrarAtendimentoPress(nota?: number, nota2?: number) {
    if (!nota || !nota2) {
      appAlert('É necessário responder a pesquisa para encerrar o atendimento');
      return;
    }
    await finalizacao.once(async () => {
      const {end} = await withinSession(encerrar({id: conversa.id, nota, nota2}));
      if (end === 'falhou') falhou('Não foi possível encerrar o atendimento, tente novamente mais tarde.');
      if (end !== 'enviado') return;
      announceSave();
      tellIfAway('Atendimento encerrado');
      voltarParaLista();
    });
  }

  useBarraDaConversa({navigation, conversa, flPodeEscrever, appConfirmation, setEstado});

  return {
    ...tela,
    carga,
    estado,
    audios,
    avisar,
    flPodeEscrever,
    flDesatualizada,
    /** Whether no message has been loaded yet. */
    flVazia: nrResposta === 0,
    rascunho,
    flEnviando: envio.isRunning,
    flFinalizando: finalizacao.isRunning,
    nrEnviadas: useNrEnviadas(conversa.id),
    onEnviarPress,
    onContinuarAtendimentoPress,
    onEncerrarAtendimentoPress,
    downloadArquivo: useDownloadDeAnexo({adicionarItemClicado, onEndDownloadCallback, avisar}),
  };
}
