import type {Codigo} from '../../../api/types';
import {eventosDaTela} from '../../../core/log/eventosDaTela';

const {registrar, useAcessoTela} = eventosDaTela('FrequenciaScreen');

export {useAcessoTela};

/** The details of this subject were asked for. */
export const registrarDetalhe = (conteudo: Codigo | null | undefined) =>
  void registrar('CLICOU', {tipoConteudo: 'frequencia', itemTela: 'ACESSOU DETALHE FREQUENCIA', conteudo});
