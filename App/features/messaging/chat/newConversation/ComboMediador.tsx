/*
 * Offers the mediators of the chosen subject, or a short text in place of the list when the
 * subject has none.
 */
import type {Disciplina, UsuarioDisciplina} from '@/api/main/ambiente/disciplinasTypes';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {requestComboMediador} from '@/store/requests';
import {Combo, type ComboProps} from './Combo';
import {useCombo, useUltimaEscolha} from './useCombo';

interface Props extends ComboProps<UsuarioDisciplina> {
  disciplina?: Disciplina;
}

export function ComboMediador({disciplina, ...props}: Props) {
  // The key outlives a cleared subject, so choosing the same one again doesn't change it and the
  // loaded list is kept without a new request.
  const carga = useCombo(
    useUltimaEscolha(disciplina?.cdShortname),
    () => requestComboMediador({cdShortname: disciplina!.cdShortname, nmRegra: 'PARAM_PERFIL_FALE_MEDIADOR'}),
    ({listaMediador}) => listaMediador,
  );
  if (!disciplina) return null;
  // Only a finished and successful load counts as empty. While `data` is undefined the comparison
  // with 0 is false, so the combo stays.
  const flNinguem = !carga.flFetching && !carga.hasFailed && carga.data?.length === 0;
  if (flNinguem) return <SemConteudoComponent texto="Nenhum mediador disponível" />;
  return <Combo {...props} carga={carga} placeholder="Mediador" labelDe={({nmUsuario}) => nmUsuario} />;
}
