/*
 * Turns grade records into display text, without any state.
 */
import type {BoletimEad, BoletimPresencial, DetalheBoletimTeluma} from '@/api/main/lyceum/notasTypes';

/** "Teluma" subjects are the digital ones. */
export interface BoletimTeluma {
  disciplina: BoletimPresencial;
  data: DetalheBoletimTeluma[];
}

/** In these columns a 0 means that the column isn't used. */
const SEM_ZERO = 'Tut Teo Teo1 Teo2 Pra Pra1 Pra2 Pra3 Pra4 Pra5 Pra6 Pra7 Pra8 Int Int1 Int2'.split(' ');
/**
 * The order here, after the columns above, is the order of the result.
 */
const COM_ZERO = 'Bim1 Bim2 S1B1 S1B2 Bim3 Bim4 S2B3 S2B4 MF'.split(' ');

export const detalhesDaNota = (boletim: BoletimPresencial) =>
  [...SEM_ZERO, ...COM_ZERO].map(nome => {
    // The lower-cased column name must be a property of the record, as S2B4 is read from s2b4. The
    // cast hides a misspelling, which would just show "-".
    const nota = boletim[nome.toLowerCase() as keyof BoletimPresencial] ?? '';
    const flVazia = nota === '' || (Number(nota) === 0 && SEM_ZERO.includes(nome));
    return {nome, nota: flVazia ? '-' : String(nota)};
  });

export function notaLancada({nota_final}: BoletimEad): string | undefined {
  // Converting to text first keeps a numeric 0 as "0", which is truthy.
  const nota = String(nota_final ?? '');
  return nota && nota.toLowerCase() !== 'nota não lançada' ? nota : undefined;
}

export function mediaFinal({data}: BoletimTeluma): string {
  const media = data.find(({nome}) => String(nome).toLowerCase().includes('média final'));
  return `${media?.nome ?? ''}: ${media?.conceito ?? ''}`;
}
