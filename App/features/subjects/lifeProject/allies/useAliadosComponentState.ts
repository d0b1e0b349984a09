import {NavigationContext} from '@react-navigation/native';
import {useContext, useRef, useState} from 'react';

import {useAvaApi} from '../../../../api/ava/AvaApi';
import {useLoad} from '../../../../core/hooks/useLoad';
import {naSessao} from '../../../../core/session/naSessao';
import {useSharedMensagemModalProvider} from '../../../../shared/messages/useSharedMensagemModalProvider';
import {hostNoTopo} from '../../../../shared/toasts/hostNoTopo';
import type {ToastRef} from '../../../../shared/toasts/toast';
import {ToastUtil} from '../../../../shared/toasts/ToastUtil';
import {buscarSalvo, isRemovido} from './conferirNoServidor';
import {type CampoDoAliado, type Formulario, isPreenchido, isVazio, NOVO} from './formularioDoAliado';
import * as regras from './listaDeAliados';

interface Estado {
  lista: readonly regras.AliadoListado[];
  formulario: Formulario;
}

const INICIO: Estado = {lista: [], formulario: NOVO};

/** The student's allies: the list changes at once, and each answer puts it right. */
export function useAliadosComponentState(toastRef: ToastRef) {
  const api = useAvaApi();
  const {setMensagem} = useSharedMensagemModalProvider();
  const navigation = useContext(NavigationContext);
  const ultimo = useRef(0);
  const proximo = () => ++ultimo.current;

  // Answers and second taps come between two drawings: they need what holds now.
  const atual = useRef(INICIO);
  const [{lista, formulario}, setEstado] = useState(INICIO);
  const mudar = (mudanca: Partial<Estado>) => {
    atual.current = {...atual.current, ...mudanca};
    setEstado(atual.current);
  };

  const carga = useLoad(async () => {
    const answer = await api.getListAliadosProjetoDeVida();
    if (answer.ok) {
      const salvos = (answer.data ?? []).map(salvo => ({marca: proximo(), salvo}));
      // One that was saved meanwhile may have come with the list.
      const ids = salvos.map(({salvo}) => salvo.ID_PLANO_DE_ESTUDO_ALIADOS);
      const daqui = atual.current.lista.filter(({salvo}) => !ids.includes(salvo?.ID_PLANO_DE_ESTUDO_ALIADOS));
      mudar({lista: [...salvos, ...daqui]});
    }
    return answer;
  });

  const onChangeValor = (valor: string, campo: CampoDoAliado) => {
    const {marca, aliado} = atual.current.formulario;
    mudar({formulario: {marca, aliado: {...aliado, [campo]: valor}}});
  };

  const onSalvarPress = async () => {
    const enviado = atual.current.formulario;
    if (!isPreenchido(enviado)) return;
    const {aliado} = enviado;
    const flNovo = enviado.marca === undefined;
    const repetido = regras
      .visiveis(atual.current.lista)
      .some(listado => regras.dadosDe(listado)?.NM_EMAIL === aliado.NM_EMAIL);
    if (flNovo && repetido) {
      ToastUtil.mostrar({
        dsTitulo: 'Atenção!',
        dsSubtitulo: 'Aliado já adicionado.',
        config: ToastUtil.getWarningConfig,
        ref: toastRef,
      });
      return;
    }
    const envio = proximo();
    const marca = enviado.marca ?? envio;
    mudar({lista: regras.enviar(atual.current.lista, marca, aliado, envio), formulario: NOVO});

    const isCurrent = naSessao();
    const {ok, data} = await api.postAliadosProjetoDeVida(aliado);
    const salvo = ok
      ? (flNovo && data?.result) || aliado
      : await buscarSalvo(api, aliado, atual.current.lista);
    if (!isCurrent()) return;
    if (salvo) mudar({lista: regras.aceitar(atual.current.lista, marca, envio, salvo)});
    else aoRecusar({marca: flNovo ? undefined : marca, aliado}, marca, envio);
  };

  const aoRecusar = (digitado: Formulario, marca: number, envio: number) => {
    const {lista: antes, formulario: emUso} = atual.current;
    const listado = regras.visiveis(antes).find(outro => outro.marca === marca);
    mudar({lista: regras.recusar(antes, marca, envio)});
    // Removed meanwhile, or changed once more: nothing of it is lost.
    if (listado?.enviado?.envio !== envio) return;
    if (emUso.marca === undefined && isVazio(emUso)) mudar({formulario: digitado});
    if (navigation?.isFocused() === false) return;
    ToastUtil.mostrar({
      dsTitulo: 'Ocorreu um erro!',
      dsSubtitulo: 'Não foi possível salvar o aliado. Por favor, tente novamente.',
      config: ToastUtil.getErrorConfig,
      // The student may have closed the sheet, sure that the ally was saved.
      ref: hostNoTopo(),
    });
  };

  const onEditarPress = (listado: regras.AliadoListado) => {
    const aliado = regras.dadosDe(listado);
    if (aliado) mudar({formulario: {marca: listado.marca, aliado}});
  };

  const remover = async ({marca, salvo}: regras.AliadoListado) => {
    const id = salvo?.ID_PLANO_DE_ESTUDO_ALIADOS;
    if (!id) return;
    const {formulario: emUso} = atual.current;
    mudar({
      lista: regras.remover(atual.current.lista, marca),
      // Saved from there, it would be posted again.
      formulario: emUso.marca === marca ? NOVO : emUso,
    });
    const isCurrent = naSessao();
    const {ok} = await api.deleteAliadosProjetoDeVida(id);
    const flRemovido = ok || (await isRemovido(api, id));
    if (!isCurrent()) return;
    const concluir = flRemovido ? regras.confirmarRemocao : regras.desfazerRemocao;
    mudar({lista: concluir(atual.current.lista, marca)});
  };

  const onRemoverPress = (listado: regras.AliadoListado) =>
    setMensagem({
      flExibir: true,
      flBottomSheet: true,
      dsTitulo: 'ATENÇÃO!',
      dsMensagem: 'Deseja remover o aliado?.',
      dsBotaoPrimario: 'Cancelar',
      flExibirBotaoSecundario: true,
      dsBotaoSecundario: 'Excluir',
      onBotaoSecundarioPress: () => void remover(listado),
    });

  return {
    carga,
    aliados: regras.visiveis(lista),
    aliado: formulario.aliado,
    flCamposPreenchidos: isPreenchido(formulario),
    onChangeValor,
    onSalvarPress,
    onEditarPress,
    onRemoverPress,
  };
}
