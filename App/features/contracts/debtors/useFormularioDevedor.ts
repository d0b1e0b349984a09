/*
 * Keeps the debtor in the form and derives from it what the form shows. `guardado` is the starting
 * record, and useRegistro combines it with what was typed, kept as a draft per user and debtor.
 * The checks and lists follow the combined record, so they change as the student types.
 */
import {useMemo, useState} from 'react';

import type {DevedorSolidario} from '@/api/main/lyceum/documentosTypes';
import {draftOf} from '@/core/session/draftOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useCidades, useEstados} from '../forms/useLugares';
import type {Digitado} from '../forms/useMudancas';
import {useRegistro} from '../forms/useRegistro';
import {texto} from '../forms/valores';
import {conferirDevedor, DEPENDENTES, isGravado, moraNoBrasil, NOVO, temConjuge} from './devedor';

const rascunhoDoDevedor = (cdUsuario: string | undefined, {idAlunoDevSolidario}: DevedorSolidario) =>
  draftOf<Digitado<DevedorSolidario>>('devedorDigitado', cdUsuario, idAlunoDevSolidario ?? 'novo');

export function useFormularioDevedor(devedores: DevedorSolidario[] | undefined) {
  const {cdUsuario} = useGlobalContextService();
  const [guardado, setGuardado] = useState(NOVO);

  // There is no draft until the list has loaded, because only the list can tell whether a typed
  // debtor was stored after all.
  const rascunho = useMemo(
    () =>
      devedores && {
        ...rascunhoDoDevedor(cdUsuario, guardado),
        isGravado: (devedor: DevedorSolidario) => isGravado(devedor, devedores),
      },
    [cdUsuario, devedores, guardado],
  );
  const {registro, campo, descartar} = useRegistro(guardado, DEPENDENTES, rascunho);
  const {flValido, dsFalta, errados} = conferirDevedor(registro);
  const flBrasil = moraNoBrasil(registro);

  const abrir = (devedor: DevedorSolidario) => {
    descartar();
    setGuardado(devedor);
  };
  const esquecer = (devedor: DevedorSolidario) => rascunhoDoDevedor(cdUsuario, devedor).forget();
  return {
    devedor: registro,
    // Adds the mark for a wrong value; fields that are merely missing are told by `dsFalta`.
    campo: (nome: keyof DevedorSolidario) => ({...campo(nome), flFalta: errados.includes(nome)}),
    abrir,
    esquecer,
    // Forgets the draft of the debtor being left, under that one's own key, before the form starts
    // anew.
    limpar: () => {
      esquecer(guardado);
      abrir(NOVO);
    },
    flEdicao: texto(registro.idAlunoDevSolidario) !== '',
    flBrasil,
    flConjuge: temConjuge(registro),
    flSemPais: !texto(registro.nmPais),
    flSemEstado: !texto(registro.dsEstado),
    flValido,
    dsFalta,
    estados: useEstados(),
    cidades: useCidades(flBrasil ? texto(registro.dsEstado) : '', 'nome'),
  };
}
