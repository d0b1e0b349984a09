import type {EstagioAluno} from '../../api/main/ambiente/estagioTypes';

export const isEstagioObrigatorio = ({cdDisciplina}: EstagioAluno) => Boolean(cdDisciplina);

/** What tells the attendance service to which internship a day belongs. */
export const contratoDoEstagio = (estagio: EstagioAluno) => ({
  cdRa: estagio.cdRa ?? '',
  nrContrato: estagio.nrContrato,
  tipoEstagio: isEstagioObrigatorio(estagio) ? 'ESTAGIO_OBRIGATORIO' : 'ESTAGIO_REMUNERADO',
});
