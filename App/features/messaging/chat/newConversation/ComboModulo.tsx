/*
 * Offers the modules of the chosen year. Before there is a year the combo already shows, but
 * requests nothing.
 */
import type {Codigo} from '@/api/types';
import type {Parametros} from '@/core/auth/AuthApi';
import {requestComboModulo} from '@/store/requests';
import {Combo, type ComboProps} from './Combo';
import {useCombo} from './useCombo';

interface Props extends ComboProps<Codigo> {
  ano?: Codigo;
  parametros?: Parametros | null;
}

export function ComboModulo({ano, parametros, ...props}: Props) {
  const carga = useCombo(
    ano,
    () => requestComboModulo({ano: ano!}),
    ({listaModulo}) => listaModulo,
  );
  // Module 99 takes its name from the parameters, whether it comes as a number or a string. While
  // they are missing, or the name is empty, it shows as 99.
  const labelDe = (modulo: Codigo) =>
    String((String(modulo) === '99' && parametros?.PARAM_NOME_MODULO_99) || modulo);
  return <Combo {...props} carga={carga} placeholder="Módulo" labelDe={labelDe} flSemIndicador />;
}
