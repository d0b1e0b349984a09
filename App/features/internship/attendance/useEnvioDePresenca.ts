import type {Dayjs} from 'dayjs';

import type {FrequenciaEstagio, RespostaFrequencia} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {ifLoaded} from '@/core/http/ifLoaded';
import {sendOnce} from '@/core/http/sendOnce';
import type {ApiResponse} from '@/core/http/types';
import {useSheetOnTop} from '@/shared/sheets/useSheetOnTop';
import {useAvisoDoEstagio} from '../useAvisoDoEstagio';
import type {PassoProps} from './lancarPresencaProps';
import {useFrequenciaDoDia} from './useFrequenciaDoDia';

interface Envio {
  enviar: () => Promise<ApiResponse<RespostaFrequencia>>;
  /** Tells by the server's record of the day whether the request has arrived. */
  chegou: (frequencia?: FrequenciaEstagio) => boolean;
  /** Today by default. A shift that ends after midnight belongs to the day before. */
  dia?: Dayjs;
  onEnviado?: () => void;
  dsSucesso: string;
}

export const chaveDoDia = ({nrContrato}: EstagioAluno) => `estagio|${nrContrato}`;

export function useEnvioDePresenca({
  estagio,
  buscarDados,
  fecharBottomSheetPai,
  relerDia,
}: Pick<PassoProps, 'estagio' | 'buscarDados' | 'fecharBottomSheetPai' | 'relerDia'>) {
  const buscarDia = useFrequenciaDoDia(estagio);
  const avisar = useAvisoDoEstagio();
  const isVistaAberta = useSheetOnTop();
  const chave = chaveDoDia(estagio);

  const {send, flEnviando} = useSendAndTell({
    operation: chave,
    async send({enviar, chegou, dia}: Envio) {
      const desfecho = await sendOnce({
        key: chave,
        send: enviar,
        findRecords: () => ifLoaded(buscarDia(dia), registro => chegou(registro?.frequencia)),
      });
      // The student may have clocked in or out on another phone, or just before the app was closed.
      if (desfecho.end !== 'enviado') relerDia();
      return desfecho;
    },
    ifSent(_, {onEnviado, dsSucesso}) {
      onEnviado?.();
      if (isVistaAberta()) {
        buscarDados();
        fecharBottomSheetPai();
      }
      avisar('SUCESSO!', dsSucesso);
      return {isShown: true};
    },
    ifFailed({answer}) {
      avisar('ERRO!', 'Ocorreu um erro ao enviar as informações! ', answer?.data);
    },
  });

  return {
    flEnviando,
    enviar: (envio: Envio) => void send(envio),
    avisarTokenObrigatorio: () => avisar('TOKEN OBRIGATÓRIO', 'Por favor, informe o token.'),
  };
}
