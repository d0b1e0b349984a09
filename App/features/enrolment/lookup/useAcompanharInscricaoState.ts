/*
 * Joins the typed CPF, its check, the search and the way to a new enrolment into one state for the
 * form.
 */
import {useState} from 'react';

import {validarCpf} from '@/core/texts/documents';
import {useBuscaDeInscricoes} from './useBuscaDeInscricoes';
import {useNovaInscricao} from './useNovaInscricao';

/** With its dots and its dash. */
const CPF_INTEIRO = 14;
const CPF_INVALIDO = 'CPF inválido';

export function useAcompanharInscricaoState() {
  const [cdCpf, setCdCpf] = useState('');
  const [error, setError] = useState<string>();
  const {buscar, ...busca} = useBuscaDeInscricoes(cdCpf);
  const novaInscricao = useNovaInscricao();
  const flOcupado = busca.flBuscando || novaInscricao.flRedirecionandoParaInscricao;
  const flCpfValido = validarCpf(cdCpf);

  return {
    ...busca,
    ...novaInscricao,
    cdCpf,
    error,
    flOcupado,
    flCpfValido,
    onChangeCpf: (cpf: string) => {
      // Typing shows an error only for a complete number: "529.982" has 7 of 14 characters and
      // passes for now.
      setError(cpf.length < CPF_INTEIRO || validarCpf(cpf) ? undefined : CPF_INVALIDO);
      setCdCpf(cpf);
    },
    onBuscar: () => {
      // On submitting, a short number is an error as well.
      setError(flCpfValido ? undefined : CPF_INVALIDO);
      // A search must not start during the redirect, since both may end by changing the screen.
      if (flCpfValido && !flOcupado) void buscar();
    },
  };
}
