/*
 * Keeps the address in `cadastro` and loads the states and cities to choose from. A full Brazilian
 * CEP starts a lookup that fills in street, district, state and city together, and the new state
 * in turn makes the city list load. The form stores just the city's id, and `cidade` is found
 * again in whichever list is loaded.
 */
import {useState} from 'react';

import type {EstadoCaptacao} from '@/api/gateway/captacaoTypes';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import type {Codigo} from '@/api/types';
import {settle} from '@/core/basics/settle';
import {useLatest} from '@/core/hooks/useLatest';
import {useLoad} from '@/core/hooks/useLoad';
import {isSameId} from '@/core/texts/isSameId';
import {useCaptacaoInscricaoContextService} from '../../flow/CaptacaoInscricaoContext';
import {lerLista} from '../../flow/lerLista';
import {useCadastro, type ValorDoCadastro} from './Cadastro';

const BRASIL = 90;
const DIGITOS_DO_CEP = 8;

/**
 * An empty or zero code finds nothing, without a search. The ids are compared by `isSameId`, not
 * by `===`.
 */
const achar = <Item>(
  lista: Item[] | undefined,
  codigo: Codigo | null | undefined,
  de: (item: Item) => Codigo,
) => (codigo ? lista?.find(item => isSameId(de(item), codigo)) : undefined);

export function useEndereco(cadastro: ValorDoCadastro) {
  const api = gatewayApi();
  const {paisSelecionado, cursoSelecionado} = useCaptacaoInscricaoContextService();
  const isBrasil = Number(paisSelecionado?.idPais) === BRASIL;
  const estado = useCadastro(cadastro, ({estado: escolhido}) => escolhido);
  const idCidade = useCadastro(cadastro, ({idCidade: escolhida}) => escolhida);
  const [consulta, setConsulta] = useState<'em curso' | 'falhou'>();
  const take = useLatest();

  const estados = useLoad(() =>
    api.getEstadosPorPaisCurso(null, paisSelecionado?.idPais ?? '', cursoSelecionado?.idCurso).then(lerLista),
  );
  // The key reloads the list when the state changes. Without a state it resolves to an empty list
  // and makes no request.
  const cidades = useLoad(
    async () => (estado ? api.getCidades(null, estado.idEstado) : {ok: true, data: []}),
    {key: estado?.idEstado},
  );
  // Undefined while the list is absent or belongs to a state without this city, even if `idCidade`
  // is set.
  const cidade = achar(cidades.data, idCidade, item => item.idCidade);

  async function consultarCep(cdCep: string) {
    // Taken before the length check, so deleting a digit also makes a running lookup outdated and
    // its late answer can't overwrite the form.
    const isLatest = take();
    const digitos = cdCep.replace(/\D/g, '');
    // "87050-39" has seven digits and clears any earlier error, while "87050-390" has eight and
    // goes on.
    if (!isBrasil || digitos.length < DIGITOS_DO_CEP) return setConsulta(undefined);
    setConsulta('em curso');
    const {ok, data} = await settle(() => api.getCEP(null, digitos));
    if (!isLatest()) return;
    if (!ok || !data) return setConsulta('falhou');
    // The state has to be matched against a loaded list, and the wait for it calls for a second
    // check that no newer CEP was typed.
    const lista = await estados.fetch();
    if (!isLatest()) return;
    const achado = achar(lista, data.idEstado, item => item.idEstado);
    // Written in one change, so the state and its city never disagree. Parts that the answer lacks
    // are emptied, as they belonged to the former CEP.
    cadastro.change({
      dsLogradouroCompleto: data.dsLogradouroCompleto ?? '',
      dsComplemento: data.dsComplemento ?? '',
      nmBairro: data.nmBairro ?? '',
      // The applicant may live in a state where the course isn't offered, which `estados` doesn't contain.
      estado: achado ?? (data.idEstado ? {idEstado: data.idEstado, nmEstado: ''} : undefined),
      idCidade: (data.idEstado && data.idCidade) || undefined,
    });
    setConsulta(undefined);
  }

  return {
    isBrasil,
    estado,
    nmEstado: achar(estados.data, estado?.idEstado, item => item.idEstado)?.nmEstado ?? estado?.nmEstado,
    estados,
    cidade,
    cidades,
    flConsultandoCep: consulta === 'em curso',
    flConsultando: consulta === 'em curso' || cidades.flFetching,
    flConsultandoCepErro: consulta === 'falhou',
    onCep(cdCep: string) {
      cadastro.change({cdCep});
      void consultarCep(cdCep);
    },
    repetirCep: () => void consultarCep(cadastro.get().cdCep),
    // The stored city belongs to the former state, so it is cleared with it.
    onEstado: (escolhido: EstadoCaptacao) => cadastro.change({estado: escolhido, idCidade: undefined}),
    onCidade: (escolhida: Codigo) => cadastro.change({idCidade: escolhida}),
  };
}

export type Endereco = ReturnType<typeof useEndereco>;
