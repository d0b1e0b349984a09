import {useEffect, useState} from 'react';

import type {Conversa} from '../../../../api/main/atendimentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import type {Texto} from '../../../../api/types';
import {useWhenOnTop} from '../../../../core/hooks/useWhenOnTop';
import {useOnTop} from '../../../../core/hooks/useOnTop';
import {announceSave} from '../../../../core/hooks/useReloadAfterSave';
import {useHoldBack} from '../../../../core/hooks/useHoldBack';
import {useSend} from '../../../../core/hooks/useSend';
import type {ScreenProps} from '../../../../core/navigation/routeTypes';
import {FileManager} from '../../../../shared/files/FileManager';
import {horaArquivo} from '../../../../shared/files/horaArquivo';
import {useBaseComponent} from '../../../../shared/screens/useBaseComponent';
import {useAnexo} from '../useAnexo';
import {type AnexoDaMensagem, buscarEndereco} from './anexosDaConversa';
import {BotaoEncerrar} from './BotaoEncerrar';
import {continuar, podeEscrever} from './conversa';
import {lerRascunho, mudarRascunho} from './rascunhos';
import {useAudios} from './useAudios';
import {useConversa} from './useConversa';
import {useEnvioDeMensagem} from './useEnvioDeMensagem';

const CONFIRMACAO =
  'Ao ENCERRAR O ATENDIMENTO, sua mensagem será encaminhada para o Histórico de Conversas e NÃO SERÁ RESPONDIDA ' +
  'POR SEU PROFESSOR MEDIADOR. Se ainda deseja uma resposta para essa mensagem, mantenha a conversa Ativa!\n\n' +
  'Deseja continuar com o atendimento?';

type Navigation = ScreenProps<'ChatScreen'>['navigation'];

export function useChatScreenState(conversa: Conversa, cdUsuario: Texto | undefined, navigation: Navigation) {
  const {finalizaAtendimento} = useMainApi();
  const {estado, setEstado, nrRespostas, carga, recebidas, reler} = useConversa(conversa);
  const audios = useAudios(estado.mensagens, nrRespostas);
  const {appAlert, appConfirmation, adicionarItemClicado, onEndDownloadCallback, ...tela} =
    useBaseComponent();
  const naTela = useOnTop();
  const avisar = useWhenOnTop(appAlert);
  const voltarParaLista = useWhenOnTop(() => navigation.goBack());
  const {anexoDaMensagem, removerAnexo, ...anexo} = useAnexo(
    () => avisar('Ops! Tivemos um problema ao realizar o upload do arquivo.'),
    lerRascunho(conversa.id).arquivos,
    arquivos => mudarRascunho(conversa.id, {arquivos}),
  );
  const [nrEnviadas, setNrEnviadas] = useState(0);
  const [nrRespostasNoEnvio, setNrRespostasNoEnvio] = useState(0);
  const flPodeEscrever = podeEscrever(conversa, estado);

  const {send: enviar, flEnviando} = useEnvioDeMensagem({id: conversa.id, cdUsuario, recebidas, reler});
  const {send: finalizar, flEnviando: flFinalizando} = useSend(finalizaAtendimento);
  // Whoever leaves would never hear of a refusal.
  useHoldBack(() => flEnviando || flFinalizando);

  async function onEnviarPress() {
    const flEnviada = await enviar({text: lerRascunho(conversa.id).texto, ...anexoDaMensagem});
    if (flEnviada === undefined) return;
    if (!flEnviada) {
      avisar('Erro ao enviar mensagem');
      return;
    }
    mudarRascunho(conversa.id, {texto: '', incerta: undefined});
    setNrEnviadas(quantidade => quantidade + 1);
    setNrRespostasNoEnvio(nrRespostas);
    removerAnexo();
    void carga.fetch();
  }

  async function onContinuarAtendimentoPress() {
    const resposta = await finalizar({id: conversa.id, mediador: false, finaliza: false});
    if (!resposta) return;
    announceSave();
    setEstado(continuar);
  }

  async function onEncerrarAtendimentoPress(nota?: number, nota2?: number) {
    if (!nota || !nota2) {
      appAlert('É necessário responder a pesquisa para encerrar o atendimento');
      return;
    }
    const resposta = await finalizar({id: conversa.id, nota, nota2, mediador: false, finaliza: true});
    if (!resposta) return;
    announceSave();
    if (resposta.ok) voltarParaLista();
    else avisar('Não foi possível encerrar o atendimento, tente novamente mais tarde.');
  }

  async function downloadArquivo(arquivo: AnexoDaMensagem) {
    const {idCentralAnexo, nmOriginalArquivo} = arquivo;
    adicionarItemClicado(idCentralAnexo);
    const dsUrl = await buscarEndereco(arquivo);
    if (!dsUrl) {
      avisar('Não foi possível efetuar o download.');
      onEndDownloadCallback(undefined, idCentralAnexo);
      return;
    }
    const manager = new FileManager(`${horaArquivo()}_${nmOriginalArquivo}`, naTela);
    await manager.pdfFetchSaveOrPreview(dsUrl, avisar, onEndDownloadCallback, idCentralAnexo);
  }

  const {nmDestinatario} = conversa;
  useEffect(() => {
    const encerrar = () => setEstado(antes => ({...antes, solicitaFinalizar: true}));
    const confirmar = () =>
      appConfirmation({
        titulo: 'ATENÇÃO!',
        msg: CONFIRMACAO,
        btnCancelText: 'Voltar',
        btnConfirmText: 'Encerrar',
        onPressConfirm: encerrar,
      });
    navigation.setParams({
      appBar: {
        title: nmDestinatario ?? '',
        headerRight: flPodeEscrever ? <BotaoEncerrar onPress={confirmar} /> : undefined,
      },
    });
  }, [navigation, nmDestinatario, flPodeEscrever, appConfirmation, setEstado]);

  return {
    ...tela,
    carga,
    estado,
    audios,
    anexo: {...anexo, removerAnexo},
    flPodeEscrever,
    /** Nothing has come since the opening or the last sent message, which nobody should take for lost. */
    flDesatualizada: nrRespostas === nrRespostasNoEnvio,
    flEnviando,
    flFinalizando,
    nrEnviadas,
    lerMensagem: () => lerRascunho(conversa.id).texto,
    onMensagemChange: (texto: string) => {
      mudarRascunho(conversa.id, {texto});
    },
    onEnviarPress,
    onContinuarAtendimentoPress,
    onEncerrarAtendimentoPress,
    downloadArquivo,
  };
}
