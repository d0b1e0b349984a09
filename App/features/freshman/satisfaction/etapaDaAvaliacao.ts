import type {SatisfacaoEspacoCalouro} from '../../../api/main/ensino/espacoCalouro';
import {isRegistro} from '../../../core/http/registros';

export type EtapaAvaliacao = 'NOTA' | 'COMENTARIO' | 'LOADING' | 'SUCESSO';

/** The student's rating, as the server has kept it; it may leave out any field. */
export type RegistroDaAvaliacao = Partial<SatisfacaoEspacoCalouro> | null | undefined;

export interface EstadoDaAvaliacao {
  etapa: EtapaAvaliacao;
  /** The chosen rating. */
  nota?: number;
  comentario: string;
  /** A text that the server gives along. */
  mensagem?: string;
  /** Why a save has failed. */
  erro?: string;
  registro: RegistroDaAvaliacao;
}

const temDados = (registro: object) => isRegistro(registro) && Object.keys(registro).length > 0;

/** From where a student goes on whose rating the server tells about. */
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

/** The same after a rating that was just given: whoever may add nothing to it is thanked. */
export function etapaAposNota(registro: RegistroDaAvaliacao): EstadoDaAvaliacao {
  const estado = etapaDaAvaliacao(registro);
  return registro?.podeComentar === false ? {...estado, etapa: 'SUCESSO'} : estado;
}
