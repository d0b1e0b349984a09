import type {AndamentoCurso} from '@/api/main/lyceum/conclusaoTypes';
import type {DocumentoAcademico} from '@/api/main/lyceum/documentosTypes';
import type {Codigo} from '@/api/types';
import {Colors} from '@/theme/Colors';
import {figurasDoAndamento} from '../public/figurasDoAndamento';

/** A percentage, undefined as long as it isn't known. */
export type Valor = number | undefined;

const CONTRATO = 'TBR_ALUNO_CONTRATO';
const ENTREGUE: readonly unknown[] = [
  'EAD_EntregueValidado',
  'Assinado pelo Aluno/Validado',
  'EntregueValidado',
  'Entregue',
  "Entregue/Validado ''X''",
];

/** The contract doesn't count, because it is signed, not handed in. */
export function documentosEntregues(documentos: readonly DocumentoAcademico[] = []): Valor {
  const exigidos = documentos.filter(({doc}) => doc !== CONTRATO);
  const entregues = exigidos.filter(({status}) => ENTREGUE.includes(status));
  return exigidos.length ? Math.round((entregues.length / exigidos.length) * 100) : undefined;
}

export function percentual(valor: Codigo | null | undefined): Valor {
  const numero = Number(valor ?? NaN);
  return valor === '' || !Number.isFinite(numero) ? undefined : numero;
}

/** In distance-learning and hybrid courses, extension activities are compulsory since the curricula of 2023. */
export const exigeExtensao = (andamento: AndamentoCurso | undefined, flPerfilComExtensao: boolean) =>
  flPerfilComExtensao && Number(andamento?.atv_complementares?.nrAnoCurriculo ?? 0) >= 2023;

export function extensao(andamento: AndamentoCurso | undefined, flExige: boolean): Valor {
  // Without any figures from the server the percentage is unknown, not 0 or 100.
  if (!andamento?.disciplinas && !andamento?.atv_complementares) return undefined;
  return flExige ? figurasDoAndamento(andamento).extensao.percent : 100;
}

export function corDoValor(valor: Valor): string {
  if (valor === undefined) return Colors.amber;
  if (valor <= 20) return Colors.radicalRed;
  return valor >= 41 ? Colors.turquoise : Colors.amber;
}
