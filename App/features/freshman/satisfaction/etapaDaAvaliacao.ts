/*
 * Works out from a saved rating which step the sheet shows and what it is filled with. Both
 * functions just compute a new state; the second builds on the first for the moment right after a
 * rating was sent.
 */
import type {SatisfacaoEspacoCalouro} from '@/api/main/ensino/espacoCalouro';
import {isRecord} from '@/core/basics/recordsOf';

export type EtapaAvaliacao = 'NOTA' | 'COMENTARIO' | 'LOADING' | 'SUCESSO';

export type RegistroDaAvaliacao = Partial<SatisfacaoEspacoCalouro> | null | undefined;

export interface EstadoDaAvaliacao {
  etapa: EtapaAvaliacao;
  nota?: number;
  comentario: string;
  mensagem?: string;
  erro?: string;
  registro: RegistroDaAvaliacao;
}

const temDados = (registro: object) => isRecord(registro) && Object.keys(registro).length > 0;

export function etapaDaAvaliacao(registro: RegistroDaAvaliacao): EstadoDaAvaliacao {
  // An empty object counts as no rating, like null. A record that may be rated again starts blank,
  // without its old rating and comment.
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
 * With podeComentar false the sheet ends even if the record may be rated again, which would
 * otherwise lead straight back to 'NOTA'.
 */
export function etapaAposNota(registro: RegistroDaAvaliacao): EstadoDaAvaliacao {
  const estado = etapaDaAvaliacao(registro);
  return registro?.podeComentar === false ? {...estado, etapa: 'SUCESSO'} : estado;
}
