/*
 * Keeps the address that goes with the card: the registered one, derived from responsavel, or one
 * that the student types. A complete CEP starts a look-up, which matches the state and town found
 * against the loaded lists and then fills the typed address. Each look-up and each switch between
 * the two addresses takes a new turn from useLatest, so that a late answer can be recognised and
 * dropped.
 */
import {useState} from 'react';

import type {ResponsavelFinanceiro} from '@/api/lyceum/financeiroTypes';
import {useLatest} from '@/core/hooks/useLatest';
import {useLoad} from '@/core/hooks/useLoad';
import {dataOf} from '@/core/http/dataOf';
import {isSameId} from '@/core/texts/isSameId';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {digitosDoCep, type Endereco, enderecoDoResponsavel, flConsultaCep, isCepCompleto} from './endereco';

export function useEnderecoDoCartao(responsavel?: ResponsavelFinanceiro) {
  const {buscarPaisesLyceum, buscarUfs, buscarCidades, buscarDadosComCep} = useFinanceiroService();
  const paises = useLoad(buscarPaisesLyceum);
  const estados = useLoad(buscarUfs);
  // Manual because the list depends on the state, which comes from mudarEstado or from a look-up.
  const cidades = useLoad((uf: string) => buscarCidades({uf}), {manual: true});

  const [flDadosDoAluno, setFlDadosDoAluno] = useState(true);
  const [digitado, setDigitado] = useState<Endereco>({});
  const [flConsultandoCep, setFlConsultandoCep] = useState(false);
  const take = useLatest();
  const preencher = (novos: Endereco) => setDigitado(antes => ({...antes, ...novos}));

  // Keeps the state only if the list has it, and turns the town's id srbCidade into its name.
  // Whatever isn't found becomes '', which clears the earlier entry on merging, while undefined
  // leaves the typed fields alone.
  const consultar = async (cep: string): Promise<Endereco | undefined> => {
    const encontrado = dataOf(await buscarDadosComCep(cep));
    if (!encontrado?.ufSigla) return undefined;
    // The CEP can be complete before the states have arrived, so an empty list is fetched here
    // first.
    const ufs = estados.data?.length ? estados.data : await estados.fetch();
    const uf = ufs?.find(estado => estado.uf === encontrado.ufSigla)?.uf ?? '';
    const municipios = uf ? await cidades.fetch(uf) : undefined;
    const cidade = municipios?.find(({municipio}) => isSameId(municipio, encontrado.srbCidade));
    return {
      endereco: encontrado.txbLogradouro ?? '',
      bairro: encontrado.txbBairro ?? '',
      uf,
      cidade: cidade?.nome ?? '',
    };
  };

  /** The answer of an earlier look-up would overwrite what the student has entered since. */
  const iniciarConsulta = (flConsultando: boolean) => {
    setFlConsultandoCep(flConsultando);
    return take();
  };
  // Taking a new turn stops a pending look-up from filling the address that has just been cleared.
  const escolher = (flDoAluno: boolean) => {
    iniciarConsulta(false);
    setFlDadosDoAluno(flDoAluno);
    if (!flDoAluno) setDigitado({});
  };

  const flCep = flConsultaCep(digitado);
  return {
    flDadosDoAluno,
    usarDadosDoAluno: () => escolher(true),
    informarNovosDados: () => escolher(false),
    endereco: flDadosDoAluno ? enderecoDoResponsavel(responsavel) : digitado,
    enderecoDoAluno: enderecoDoResponsavel(responsavel),
    preencher,
    paises,
    estados,
    cidades: cidades.hasFailed ? [] : cidades.data,
    flConsultandoCidades: cidades.flFetching,
    flConsultandoCep,
    /** A complete CEP isn't looked up, because the country isn't Brazil. */
    flCepSemBrasil: !flDadosDoAluno && !flCep && isCepCompleto(digitado.cep),
    // Even an incomplete CEP takes a new turn and so cancels the look-up before it. '01310-10' has
    // only seven digits, so it sends no request.
    mudarCep: async (cep: string) => {
      preencher({cep});
      const flConsultar = flCep && isCepCompleto(cep);
      const isAtual = iniciarConsulta(flConsultar);
      if (!flConsultar) return;
      const encontrado = await consultar(digitosDoCep(cep));
      // A newer call owns flConsultandoCep by now, so an outdated one must leave it as it is.
      if (!isAtual()) return;
      setFlConsultandoCep(false);
      if (encontrado) preencher(encontrado);
    },
    // Town and district belonged to the previous state, so they are emptied before the new towns
    // load.
    mudarEstado: (uf: string) => {
      preencher({uf, cidade: '', bairro: ''});
      void cidades.fetch(uf);
    },
  };
}
