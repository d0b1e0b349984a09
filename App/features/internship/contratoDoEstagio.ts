import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';

export const isEstagioObrigatorio = ({cdDisciplina}: EstagioAluno) => Boolean(cdDisciplina);

/** The attendance service recognises the internship by these fields. */
export const contratoDoEstagio = (estagio: EstagioAluno) => ({
  cdRa: estagio.cdRa ?? '',
  nrContrato: estagio.nrContrato,
  tipoEstagio: isEstagioObrigatorio(estagio) ? 'ESTAGIO_OBRIGATORIO' : 'ESTAGIO_REMUNERADO',
});
