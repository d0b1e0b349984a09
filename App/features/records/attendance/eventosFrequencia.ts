/*
 * Ties log events to the attendance screen's name; registrarDetalhe discards logEvent's result, so
 * callers have nothing to await.
 */
import type {Codigo} from '@/api/types';
import {screenEvents} from '@/core/log/screenEvents';

const {logEvent, useLogOpening} = screenEvents('FrequenciaScreen');

export {useLogOpening as useAcessoTela};

export const registrarDetalhe = (conteudo: Codigo | null | undefined) =>
  void logEvent('CLICOU', {tipoConteudo: 'frequencia', itemTela: 'ACESSOU DETALHE FREQUENCIA', conteudo});
