import type {AvaliacaoPsicometrica, MediaLatencia} from '@/api/main/avaliacaoTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {sentenceCase} from '@/core/texts/names';

/** 0 shows the learning competences, 1 the professional ones. */
export type Aba = 0 | 1;

/** Servers may also send a score as a text. */
export function lerNota(nota: unknown): number | null {
  const texto = String(nota ?? '').trim();
  return texto && Number.isFinite(Number(texto)) ? Number(texto) : null;
}

const NOMES: Record<string, {sigla: string; nome: string}> = {
  INTERPRETACAO: {sigla: 'INT', nome: 'Interpretação'},
  RACIOCINIO_LOGICO: {sigla: 'RL', nome: 'Raciocínio Lógico'},
};

export const siglaDa = ({nmCompetencia, dsCompetencia}: MediaLatencia, aba: Aba): string =>
  aba === 1
    ? String(nmCompetencia ?? '').slice(0, 3)
    : (NOMES[nmCompetencia]?.sigla ??
      String(dsCompetencia ?? '')
        .slice(0, 3)
        .toUpperCase());

export const nomeDoItem = (nmCompetencia: string): string =>
  String(nmCompetencia ?? '')
    .replace('LAT_', '')
    .replace(/_/g, ' ');

export const nomeDa = ({nmCompetencia}: MediaLatencia, aba: Aba): string =>
  aba === 1 ? sentenceCase(nomeDoItem(nmCompetencia)) : (NOMES[nmCompetencia]?.nome ?? '');

/** From 0 to 1. */
export const parteDa = ({nrMediaLatencia}: MediaLatencia): number =>
  Math.round(lerNota(nrMediaLatencia) ?? 0) / 100;

export interface Totais {
  interpretacao: string;
  raciocinio: string;
}

export function totaisDe({mediasLatencias}: AvaliacaoPsicometrica): Totais {
  const total = (codigo: string) => {
    const media = recordsOf(mediasLatencias).find(({nmCompetencia}) => nmCompetencia === codigo);
    const nota = lerNota(media?.nrMediaLatencia);
    return `${nota ? nota.toFixed(2) : 0}% - ${media?.dsCompetencia || '(- -)'}`;
  };
  return {interpretacao: total('INTERPRETACAO'), raciocinio: total('RACIOCINIO_LOGICO')};
}
