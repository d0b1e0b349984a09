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
 * For each field, the fields that are emptied when the student chooses another value: another state has other cities.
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
  const recebido = useMemo(() => carga.data ?? {}, [carga.data]);
  const inicial = useMemo(() => prepararCadastro(recebido), [recebido]);
  const {registro, mudar, campo} = useRegistro<Formulario>(inicial, DEPENDENTES);
  const listas = useListasDoCadastro(registro);
  const {flContrato, salvar, flSalvando} = useSalvarCadastro(origem);

  const exigencias = {inicial, pedidos: camposPedidos(recebido), flContrato};
  const obrigatorios = camposObrigatorios(registro, exigencias);
  const faltas = useFaltas(tela);
  const flConcluido = registro.sit_aluno === 'Concluido';

  /**
   * Whether the student can't change this field. After the course is concluded, some fields can be changed only by
   * the university's office. A required field that is empty stays editable even then, because otherwise the form
   * could never be saved.
   */
  const isTravado = (nome: NomeDoCampo) =>
    nome === 'cpf' ||
    nome === 'nome_compl' ||
    (nome === 'mailbox' && !isMailboxEditavel(recebido)) ||
    (flConcluido && DA_SECRETARIA.has(nome) && !(obrigatorios.has(nome) && isVazio(inicial[nome])));

  function confirmar() {
    const aviso = conferirCadastro(registro, exigencias);
    if (!aviso) return void salvar(montarCadastro(registro, recebido), recebido);
    const [titulo, mensagem] = aviso;
    const faltam = camposQueFaltam(registro, exigencias);
    dialog.alert(titulo, mensagem, [{text: 'OK', onPress: () => faltas.mostrar(faltam)}]);
    // Loads those lists of options again that failed to load before. Without them the student couldn't fill in the
    // missing fields.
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
    /**
     * The data without which the form can't be shown. The lists of cities aren't part of it: if one fails to load,
     * the student can still choose another state.
     */
    cargas: [carga, listas.estados, listas.paises],
    campo: (nome: NomeDoCampo, rotulo: string) => ({
      ...campo(nome),
      rotulo: obrigatorios.has(nome) && !rotulo.endsWith('*') ? `${rotulo} *` : rotulo,
      disabled: isTravado(nome),
      // Empty required fields are marked once the student has tried to save. Only the field for the preferred channel
      // (WhatsApp, e-mail, …) is marked from the start: while it is empty, the save button is disabled, so the
      // student can't try to save.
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
    onSmsPress: () => mudar({sms: lerSms(registro) === 'S' ? 'N' : 'S'}),
    onConfirmarPress: confirmar,
  };
}

export type CadastroState = ReturnType<typeof useAtualizarDadosState>;
