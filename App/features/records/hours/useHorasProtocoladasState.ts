import {useState} from 'react';

import {useAvaApi} from '../../../api/ava/AvaApi';
import {useMainApi} from '../../../api/main/MainApi';
import {useLoad} from '../../../core/hooks/useLoad';
import {callQueue} from '../../../core/platform/services/callQueue';
import type {Carga} from '../../../shared/screens/Carga';
import {juntarCertificados} from './juntarCertificados';

export type Certificados = ReturnType<typeof juntarCertificados>;

/** The protocolled hours and the certificates of both systems, asked for one after the other. */
export function useHorasProtocoladasState() {
  const {getListaAtividadeComplementar, getCertificadosPiscometrico} = useMainApi();
  const {getCertificadosAtvCompl} = useAvaApi();
  const [naFila] = useState(callQueue);

  const horas = useLoad(() => naFila(getListaAtividadeComplementar));
  const atividades = useLoad(() => naFila(getCertificadosAtvCompl));
  const psicometricos = useLoad(() => naFila(getCertificadosPiscometrico));

  const flTemCertificado = Boolean(atividades.data?.length || psicometricos.data?.length);
  const certificados: Carga<Certificados> = {
    data:
      atividades.data && flTemCertificado
        ? juntarCertificados(atividades.data, psicometricos.data)
        : undefined,
    flFetching: atividades.flFetching || psicometricos.flFetching,
    // The second list only adds to the first: its failure shows where there is nothing else to see.
    flFalhou: atividades.flFalhou || (psicometricos.flFalhou && !flTemCertificado),
    fetch: () => Promise.all([atividades.fetch(), psicometricos.fetch()]),
  };
  return {horas, certificados};
}
