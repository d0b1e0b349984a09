import type {Codigo} from '@/api/types';
import {screenEvents} from '@/core/log/screenEvents';

const {logEvent, useLogOpening} = screenEvents('FrequenciaScreen');

export {useLogOpening as useAcessoTela};

/** Records in the usage log that the student has opened the details of a subject. */
export const registrarDetalhe = (conteudo: Codigo | null | undefined) =>
  void logEvent('CLICOU', {tipoConteudo: 'frequencia', itemTela: 'ACESSOU DETALHE FREQUENCIA', conteudo});
