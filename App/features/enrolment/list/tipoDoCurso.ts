/*
 * Derives the label of a course and its colour from a prefix in the course code.
 */
import type {Texto} from '@/api/types';

interface TipoDoCurso {
  dsTipo: string;
  flAmarelo: boolean;
}

const tipos: [prefixo: string, tipo: TipoDoCurso][] = [
  ['ETEC_', {dsTipo: 'Técnico', flAmarelo: true}],
  ['EPRO_', {dsTipo: 'Profissionalizante', flAmarelo: true}],
  ['EPOS_', {dsTipo: 'Pós Graduação', flAmarelo: true}],
  ['EGRAD_', {dsTipo: 'Graduação', flAmarelo: false}],
];
const desconhecido: TipoDoCurso = {dsTipo: '', flAmarelo: false};

/**
 * `includes` finds the prefix anywhere in the code, and the first match in the table wins. A
 * missing code becomes an empty text, which matches none.
 */
export const tipoDoCurso = (cdCurso: Texto | undefined): TipoDoCurso =>
  tipos.find(([prefixo]) => String(cdCurso ?? '').includes(prefixo))?.[1] ?? desconhecido;
