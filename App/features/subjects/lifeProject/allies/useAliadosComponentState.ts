import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useSyncExternalStore} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import {useLoad} from '@/core/hooks/useLoad';
import {dataOf} from '@/core/http/dataOf';
import {captureSession} from '@/core/session/captureSession';
import type {ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {topHost} from '@/shared/toasts/topHost';
import {aliadosDoAluno, comOsFeitos, foiSalvo} from './aliadosDoAluno';
import {salvarAliado} from './conferirNoServidor';
import {type CampoDoAliado, type Formulario, isPreenchido, isVazio, NOVO} from './formularioDoAliado';
import * as regras from './listaDeAliados';
import {useRemocaoDeAliado} from './useRemocaoDeAliado';

let ultimo = 0;
/** Allies and save requests share one sequence of numbers. */
const proximo = () => ++ultimo;

const {get: agora, change} = aliadosDoAluno;

export function useAliadosComponentState(toastRef: ToastRef) {
  const api = avaApi();
  const navigation = useContext(NavigationContext);
  const {lista, formulario} = useSyncExternalStore(aliadosDoAluno.listen, aliadosDoAluno.get);
  // `devolver` fills the form again if the server refuses the ally later.
  useEffect(() => () => change({formulario: NOVO}), []);

  const carga = useLoad(async () => {
    const answer = await api.getListAliadosProjetoDeVida();
    if (answer.ok) {
      const salvos = comOsFeitos(answer.data ?? []);
      change({lista: regras.juntar(agora().lista, salvos, proximo)});
    }
    return answer;
  });

  const onChangeValor = (valor: string, campo: CampoDoAliado) => {
    const {marca, aliado} = agora().formulario;
    change({formulario: {marca, aliado: {...aliado, [campo]: valor}}});
  };

  const onSalvarPress = async () => {
    const enviado = agora().formulario;
    if (!isPreenchido(enviado)) return;
    const {aliado} = enviado;
    const flNovo = enviado.marca === undefined;
    const repetido = regras
      .visiveis(agora().lista)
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
    const salvos = carga.data && agora().lista.flatMap(({salvo}) => salvo ?? []);
    change({lista: regras.enviar(agora().lista, marca, aliado, envio), formulario: NOVO});

    const isCurrent = captureSession();
    const desfecho = await salvarAliado(api, aliado, salvos);
    if (!isCurrent()) return;
    if (desfecho.end === 'enviado') {
      const {answer, record} = desfecho;
      const salvo = record ?? ((flNovo && answer && dataOf(answer)?.result) || aliado);
      foiSalvo(salvo);
      change({lista: regras.aceitar(agora().lista, marca, envio, salvo)});
      return;
    }
    const flAvisar = desfecho.end === 'falhou';
    devolver({marca: flNovo ? undefined : marca, aliado}, marca, envio, flAvisar);
  };

  const devolver = (digitado: Formulario, marca: number, envio: number, flAvisar: boolean) => {
    const {lista: antes, formulario: emUso} = agora();
    const listado = regras.visiveis(antes).find(outro => outro.marca === marca);
    change({lista: regras.recusar(antes, marca, envio)});
    // The student has removed the ally meanwhile, or changed it once more.
    if (listado?.enviado?.envio !== envio) return;
    if (emUso.marca === undefined && isVazio(emUso)) change({formulario: digitado});
    if (!flAvisar || navigation?.isFocused() === false) return;
    ToastUtil.mostrar({
      dsTitulo: 'Ocorreu um erro!',
      dsSubtitulo: 'Não foi possível salvar o aliado. Por favor, tente novamente.',
      config: ToastUtil.getErrorConfig,
      // The student may have closed the sheet of the allies.
      ref: topHost(),
    });
  };

  const onEditarPress = (listado: regras.AliadoListado) => {
    const aliado = regras.dadosDe(listado);
    if (aliado) change({formulario: {marca: listado.marca, aliado}});
  };

  return {
    carga,
    aliados: regras.visiveis(lista),
    aliado: formulario.aliado,
    flCamposPreenchidos: isPreenchido(formulario),
    onChangeValor,
    onSalvarPress,
    onEditarPress,
    onRemoverPress: useRemocaoDeAliado(),
  };
}
