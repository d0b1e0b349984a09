import type {SatisfacaoEspacoCalouro} from '@/api/main/ensino/espacoCalouro';
import {isRecord} from '@/core/basics/recordsOf';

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
 * Gives the step with which the sheet opens: "NOTA" if the student may choose a rating, "COMENTARIO" if the student
 * has chosen one and may still comment on it, and otherwise "SUCESSO", which thanks the student.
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
