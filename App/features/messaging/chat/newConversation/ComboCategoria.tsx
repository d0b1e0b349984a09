/*
 * Lets the student choose a category once a `mediador` is given, and shows nothing before that.
 */
import type {UsuarioDisciplina} from '@/api/main/ambiente/disciplinasTypes';
import type {CategoriaCombo} from '@/api/main/atendimentoTypes';
import {requestComboCategoria} from '@/store/requests';
import {Combo, type ComboProps} from './Combo';
import {useCombo, useUltimaEscolha} from './useCombo';

interface Props extends ComboProps<CategoriaCombo> {
  mediador?: UsuarioDisciplina;
}

export function ComboCategoria({mediador, ...props}: Props) {
  const carga = useCombo(
    useUltimaEscolha(mediador?.id),
    requestComboCategoria,
    ({listaCategoria}) => listaCategoria,
  );
  // Stands after the hooks, since React needs them called in the same order on every render, with
  // or without a `mediador`.
  if (!mediador) return null;
  return <Combo {...props} carga={carga} placeholder="Categoria" labelDe={({nmCategoria}) => nmCategoria} />;
}
