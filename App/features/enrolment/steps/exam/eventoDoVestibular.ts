/*
 * Builds the analytics payload for opening the exam out of the enrolment; missing fields stay
 * undefined instead of failing.
 */
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';

/**
 * The keys keep the underscore because the lookup matches up to and including the first one:
 * "EPOS_MBA_X" is looked up as "EPOS_", while "EGRAD" alone finds no level.
 */
const NIVEIS: Record<string, string | undefined> = {
  EGRAD_: 'GRADUAÇÃO',
  EPRO_: 'PROFISSIONALIZANTE',
  EPOS_: 'PÓS-GRADUAÇÃO',
  ETEC_: 'TÉCNICO',
};

export const eventoDoVestibular = ({
  cdCandidato,
  tpIngresso,
  cdCurso,
  nmCurso,
  nomePolo,
}: InscricaoCaptacao) => ({
  currency: 'BRL',
  number: cdCandidato,
  admission_type: tpIngresso,
  items: [
    {
      item_id: cdCurso,
      item_name: nmCurso,
      item_brand: tpIngresso,
      item_variant: cdCurso?.split('_')[0],
      item_category: NIVEIS[/^[^_]*_/.exec(cdCurso ?? '')?.[0] ?? ''],
      item_category3: nomePolo,
      item_category4: nomePolo,
      // Such as "PR" in "MARINGÁ - PR".
      item_category5: nomePolo?.split('-')[1]?.trim(),
    },
  ],
});
