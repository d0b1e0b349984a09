import type {Codigo} from '../../../api/types';
import {eventosDaTela} from '../../../core/log/eventosDaTela';

const {registrar, useAcessoTela} = eventosDaTela('FrequenciaScreen');

export {useAcessoTela};

/** Records in the usage log that the student has opened the details of a subject. */
export const registrarDetalhe = (conteudo: Codigo | null | undefined) =>
  void registrar('CLICOU', {tipoConteudo: 'frequencia', itemTela: 'ACESSOU DETALHE FREQUENCIA', conteudo});
