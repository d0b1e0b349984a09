import type {SatisfacaoEspacoCalouro} from '../../../api/main/ensino/espacoCalouro';
import {isRecord} from '../../../core/http/recordsOf';

export type EtapaAvaliacao = 'NOTA' | 'COMENTARIO' | 'LOADING' | 'SUCESSO';

/** The student's rating as the server has saved it. Any field can be missing. */
export type RegistroDaAvaliacao = Partial<SatisfacaoEspacoCalouro> | null | undefined;

export interface EstadoDaAvaliacao {
  etapa: EtapaAvaliacao;
  nota?: number;
  comentario: string;
  /** A text from the server that is shown with the rating. */
  mensagem?: string;
  /** The reason why the rating couldn't be saved. */
  erro?: string;
  registro: RegistroDaAvaliacao;
}

const temDados = (registro: object) => isRecord(registro) && Object.keys(registro).length > 0;

/**
 * Gives the step with which the rating begins. A student who may rate chooses a rating. One who has rated but not yet
 * commented is asked for the comment, if the server allows it. All others are thanked.
 */
export function etapaDaAvaliacao(registro: RegistroDaAvaliacao): EstadoDaAvaliacao {
  if (!registro || !temDados(registro) || registro.podeAvaliarNovamente === true)
    return {etapa: 'NOTA', comentario: '', registro};
  const {valor, observacao, podeComentar, mensagemComentario} = registro;
  return {
    etapa: podeComentar === true && !observacao ? 'COMENTARIO' : 'SUCESSO',
    nota: valor ? Number(valor) : undefined,
    comentario: String(observacao ?? ''),
    mensagem: mensagemComentario || undefined,
    registro,
  };
}

/**
 * The state after the student has just given a rating. If the server allows no comment, the student is thanked at
 * once.
 */
export function etapaAposNota(registro: RegistroDaAvaliacao): EstadoDaAvaliacao {
  const estado = etapaDaAvaliacao(registro);
  return registro?.podeComentar === false ? {...estado, etapa: 'SUCESSO'} : estado;
}
