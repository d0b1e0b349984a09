/*
 * Offers the subjects of one year and module, and loads them again whenever either of the two
 * changes.
 */
import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import type {Codigo} from '@/api/types';
import {requestComboDisciplina} from '@/store/requests';
import {Combo, type ComboProps} from './Combo';
import {useCombo} from './useCombo';

interface Props extends ComboProps<Disciplina> {
  ano?: Codigo;
  modulo?: Codigo;
}

export function ComboDisciplina({ano, modulo, ...props}: Props) {
  // Both are needed because the key joins them: year 2026 and module 1 give `2026 1`. With one
  // missing the key is undefined and nothing is requested, which is what makes the `!` in the
  // request valid.
  const flVisivel = ano !== undefined && modulo !== undefined;
  const carga = useCombo(
    flVisivel ? `${ano} ${modulo}` : undefined,
    () => requestComboDisciplina({ano: ano!, semestre: modulo!, returnShortname: true}),
    ({listaDisciplina}) => listaDisciplina,
  );
  // Only after the hook, since hooks must run in the same order at each render.
  if (!flVisivel) return null;
  return (
    <Combo {...props} carga={carga} placeholder="Disciplina" labelDe={({nmDisciplina}) => nmDisciplina} />
  );
}
