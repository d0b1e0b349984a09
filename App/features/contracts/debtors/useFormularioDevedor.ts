import {useState} from 'react';

import type {DevedorSolidario} from '../../../api/main/lyceum/documentosTypes';
import {useCidades, useEstados} from '../forms/useLugares';
import {useRegistro} from '../forms/useRegistro';
import {texto} from '../forms/valores';
import {conferirDevedor, DEPENDENTES, moraNoBrasil, NOVO, temConjuge} from './devedor';

/** The form of one joint debtor: a new one, or a stored one that is being edited. */
export function useFormularioDevedor() {
  const [guardado, setGuardado] = useState(NOVO);
  const {registro, campo, descartar} = useRegistro(guardado, DEPENDENTES);
  const {flValido, errados} = conferirDevedor(registro);
  const flBrasil = moraNoBrasil(registro);

  const abrir = (devedor: DevedorSolidario) => {
    descartar();
    setGuardado(devedor);
  };
  return {
    devedor: registro,
    campo: (nome: keyof DevedorSolidario) => ({...campo(nome), flFalta: errados.includes(nome)}),
    abrir,
    limpar: () => abrir(NOVO),
    flEdicao: texto(registro.idAlunoDevSolidario) !== '',
    flBrasil,
    flConjuge: temConjuge(registro),
    flSemPais: !texto(registro.nmPais),
    flSemEstado: !texto(registro.dsEstado),
    flValido,
    estados: useEstados(),
    cidades: useCidades(flBrasil ? texto(registro.dsEstado) : '', 'nome'),
  };
}
