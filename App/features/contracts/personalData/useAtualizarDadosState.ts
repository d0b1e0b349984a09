/*
 * Holds the state and the actions of the form in which students update their data. The loaded
 * record becomes the initial form, and the current answers then determine the lists, the required
 * fields and the locks on each render. Confirming either shows what is wrong or sends a record
 * assembled from the form and the received data.
 */
import {type RefObject, useCallback, useMemo} from 'react';
import type {ScrollViewInstance} from 'react-native';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {dialog} from '@/core/platform/dialog';
import type {DaRegra} from '../DaRegra';
import {useFaltas} from '../forms/useFaltas';
import {useRegistro} from '../forms/useRegistro';
import {isVazio, texto} from '../forms/valores';
import {cadastroDoAluno} from '../registrosDoAluno';
import {
  camposPedidos,
  DA_SECRETARIA,
  type Formulario,
  isMailboxEditavel,
  lerSms,
  montarCadastro,
  mudarExpedicao,
  type NomeDoCampo,
  prepararCadastro,
} from './cadastro';
import {camposObrigatorios, camposQueFaltam, conferirCadastro} from './obrigatorios';
import {useListasDoCadastro} from './useListasDoCadastro';
import {useSalvarCadastro} from './useSalvarCadastro';

/**
 * Answers that lose their meaning when the key changes: a city belongs to a state and a state to a
 * country, so a country names both levels.
 */
const DEPENDENTES = {
  paisNascimento: ['ufNascimento', 'cidadeNascimento'],
  ufNascimento: ['cidadeNascimento'],
  pais: ['uf', 'municipio'],
  uf: ['municipio'],
  ensinoMedio: ['anoEnsinoMedio'],
};

export function useAtualizarDadosState(
  origem: DaRegra | undefined,
  tela: RefObject<ScrollViewInstance | null>,
) {
  const api = mainApi();
  const carga = useLoad(() => cadastroDoAluno.ler(api));
  // Without the memo, each render before the load ends would create a new {} and with it a new
  // initial form.
  const recebido = useMemo(() => carga.data ?? {}, [carga.data]);
  const inicial = useMemo(() => prepararCadastro(recebido), [recebido]);
  const {registro, mudar, campo} = useRegistro<Formulario>(inicial, DEPENDENTES);
  const listas = useListasDoCadastro(registro);
  const {flContrato, salvar, flSalvando} = useSalvarCadastro(origem);

  // The requests come from the received record and not from the form's values, so a requested
  // field stays required after the student has filled it in.
  const exigencias = {inicial, pedidos: camposPedidos(recebido), flContrato};
  const obrigatorios = camposObrigatorios(registro, exigencias);
  const faltas = useFaltas(tela);
  const flConcluido = registro.sit_aluno === 'Concluido';

  /** Except for the CPF, no empty required field is locked, because the form could otherwise not be saved. */
  const isTravado = (nome: NomeDoCampo) =>
    nome === 'cpf' ||
    nome === 'nome_compl' ||
    (nome === 'mailbox' && !isMailboxEditavel(recebido)) ||
    (flConcluido && DA_SECRETARIA.has(nome) && !(obrigatorios.has(nome) && isVazio(inicial[nome])));

  function confirmar() {
    const aviso = conferirCadastro(registro, exigencias);
    // The received record goes along so that the save can tell which fields have changed.
    if (!aviso) return void salvar(montarCadastro(registro, recebido), recebido);
    const [titulo, mensagem] = aviso;
    // For a wrong e-mail or date this list is empty, because conferirCadastro gets that far only
    // when nothing is missing. The fields are marked when the student closes the alert.
    const faltam = camposQueFaltam(registro, exigencias);
    dialog.alert(titulo, mensagem, [{text: 'OK', onPress: () => faltas.mostrar(faltam)}]);
    // Without a list that failed to load, the student couldn't fill in its field.
    const {tiposDeEscola, necessidades, coresRacas} = listas;
    for (const lista of [tiposDeEscola, necessidades, coresRacas]) if (lista.hasFailed) void lista.fetch();
  }

  return {
    recebido,
    registro,
    listas,
    flConcluido,
    flSalvando,
    flPronto: Boolean(carga.data && listas.estados.data && listas.paises.data),
    /** Without the lists of cities: if one fails to load, the student can still choose another state. */
    cargas: [carga, listas.estados, listas.paises],
    // A label that already ends in an asterisk doesn't get a second one. A missing required field
    // is marked only once faltas.flMarcar is set, so the student doesn't start with a form full of
    // errors.
    campo: (nome: NomeDoCampo, rotulo: string) => ({
      ...campo(nome),
      rotulo: obrigatorios.has(nome) && !rotulo.endsWith('*') ? `${rotulo} *` : rotulo,
      disabled: isTravado(nome),
      // While the channel is empty, the save button is disabled, so a press on it couldn't mark the field.
      flFalta:
        isVazio(registro[nome]) &&
        (nome === 'canalComunicacao' || (faltas.flMarcar && obrigatorios.has(nome))),
      situar: faltas.situar,
    }),
    isObrigatorio: (nome: NomeDoCampo) => obrigatorios.has(nome),
    onMudarExpedicao: useCallback(
      (novos: Formulario) => mudar(mudarExpedicao(texto(novos.rg_dtexp))),
      [mudar],
    ),
    flSms: lerSms(registro) === 'S',
    // An unknown choice (null) counts as not accepted, so the first press gives 'S'.
    onSmsPress: () => mudar({sms: lerSms(registro) === 'S' ? 'N' : 'S'}),
    onConfirmarPress: confirmar,
  };
}

export type CadastroState = ReturnType<typeof useAtualizarDadosState>;
