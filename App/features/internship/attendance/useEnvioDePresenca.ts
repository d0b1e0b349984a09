import {useRef} from 'react';

import type {FrequenciaEstagio, RespostaFrequencia} from '../../../api/gateway/frequenciaTypes';
import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {registrosEmCurso} from '../../../core/hooks/registrosEmCurso';
import {useSend} from '../../../core/hooks/useSend';
import type {ApiResponse, FailedResponse} from '../../../core/http/types';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {useFolhaNoTopo} from '../../../shared/sheets/useFolhaNoTopo';
import {useEstagioContext} from '../EstagioProvider';
import {useFrequenciaDeHoje} from './useFrequenciaDeHoje';

const FALHA = 'Ocorreu um erro ao enviar as informações! ';

export interface Envio {
  enviar: () => Promise<ApiResponse<RespostaFrequencia>>;
  /** Whether the service's record of the day shows that it has arrived. */
  chegou: (frequencia?: FrequenciaEstagio) => boolean;
  dsSucesso: string;
}

interface Props {
  estagio: EstagioAluno;
  buscarDados: () => void;
  fecharBottomSheetPai: () => void;
}

export const chaveDoDia = ({nrContrato}: EstagioAluno) => `estagio|${nrContrato}`;

/** The service has refused it, or was never asked. Any other failure says nothing about the day. */
const isRecusa = ({status = 0, problem}: FailedResponse) =>
  problem === 'NOT_SIGNED_IN' || (status >= 400 && status < 500);

const motivoDe = ({data}: FailedResponse) => {
  const {message} = (data ?? {}) as {message?: unknown};
  return typeof message === 'string' ? message : '';
};

/** Sends the start or the end of a day. Once tapped it goes on, whatever the student opens meanwhile. */
export function useEnvioDePresenca({estagio, buscarDados, fecharBottomSheetPai}: Props) {
  const buscarHoje = useFrequenciaDeHoje(estagio);
  const {setMensagem} = useSharedMensagemModalProvider();
  const {isTelaNoTopo} = useEstagioContext();
  const isVistaAberta = useFolhaNoTopo();
  const flIncerto = useRef(false);

  const avisar = (dsTitulo: string, dsMensagem: string) =>
    setMensagem({
      flExibir: true,
      flBottomSheet: true,
      dsTitulo,
      dsMensagem,
      dsBotaoPrimario: 'Ok',
      flExibirBotaoSecundario: false,
    });

  /** Gives the error to show, or nothing once the service has the record. */
  const registrar = async ({enviar, chegou}: Envio): Promise<string | undefined> => {
    const jaChegou = async () => {
      const hoje = await buscarHoje();
      flIncerto.current = !hoje.ok;
      return hoje.ok && chegou(hoje.data?.frequencia);
    };
    // The last answer got lost, and nobody knows yet what became of that record.
    if (flIncerto.current) {
      if (await jaChegou()) return undefined;
      if (flIncerto.current) return FALHA;
    }
    const answer = await enviar();
    if (answer.ok) return undefined;
    if (isRecusa(answer)) return FALHA + motivoDe(answer);
    return (await jaChegou()) ? undefined : FALHA;
  };

  const {send, flEnviando} = useSend(async (envio: Envio) => {
    const falha = await registrosEmCurso.seguir(chaveDoDia(estagio), registrar(envio));
    if (!isTelaNoTopo()) return;
    if (falha !== undefined) return avisar('ERRO!', falha);
    if (isVistaAberta()) {
      buscarDados();
      fecharBottomSheetPai();
    }
    avisar('SUCESSO!', envio.dsSucesso);
  });

  return {
    flEnviando,
    enviar: (envio: Envio) => void send(envio),
    avisarTokenObrigatorio: () => avisar('TOKEN OBRIGATÓRIO', 'Por favor, informe o token.'),
  };
}
