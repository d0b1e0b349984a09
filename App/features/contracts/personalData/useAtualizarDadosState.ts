import {type RefObject, useCallback, useMemo} from 'react';
import type {ScrollViewInstance} from 'react-native';

import {useMainApi} from '../../../api/main/MainApi';
import {useLoad} from '../../../core/hooks/useLoad';
import {dialog} from '../../../core/platform/dialog';
import type {DaRegra} from '../DaRegra';
import {cadastroDoAluno} from '../registrosDoAluno';
import {useFaltas} from '../forms/useFaltas';
import {useRegistro} from '../forms/useRegistro';
import {isVazio, texto} from '../forms/valores';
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

/** A choice empties what depends on it. */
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
  const api = useMainApi();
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

  /** Nobody else fills in what is missing. */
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
    // An answer that can't be chosen for want of its list would be missing for good.
    const {tiposDeEscola, necessidades, coresRacas} = listas;
    for (const lista of [tiposDeEscola, necessidades, coresRacas]) if (lista.flFalhou) void lista.fetch();
  }

  return {
    recebido,
    registro,
    listas,
    flConcluido,
    flSalvando,
    flPronto: Boolean(carga.data && listas.estados.data && listas.paises.data),
    /** Without these there is no form. A state whose cities fail can be changed for another one. */
    cargas: [carga, listas.estados, listas.paises],
    campo: (nome: NomeDoCampo, rotulo: string) => ({
      ...campo(nome),
      rotulo: obrigatorios.has(nome) && !rotulo.endsWith('*') ? `${rotulo} *` : rotulo,
      disabled: isTravado(nome),
      // Without a channel the button stays grey, and no press could tell why.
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
