/*
 * Holds the list of allies and the form, and shows each change before the server has answered.
 * Saving lists the form's ally and empties the form at once; the answer then confirms the entry or
 * takes it back. A removal likewise hides the ally first and restores it on failure. The entry
 * being saved is found again by object identity, because a new ally has no identifier yet.
 */
import {useState} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import type {AliadoPlanoDeEstudo} from '@/api/ava/projetoDeVida';
import type {Codigo} from '@/api/types';
import {useLoad} from '@/core/hooks/useLoad';
import {useTellIfAway} from '@/core/hooks/useTellIfAway';
import {isSameId} from '@/core/texts/isSameId';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {showErrorToast} from '@/shared/toasts/showToast';
import type {ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {removerAliado, salvarAliado} from './aliadosNoServidor';
import {type CampoDoAliado, isPreenchido, NOVO} from './formularioDoAliado';

const FALHA = ['Ocorreu um erro!', 'Não foi possível salvar o aliado. Por favor, tente novamente.'] as const;

const temId =
  (id: Codigo | null | undefined) =>
  ({ID_PLANO_DE_ESTUDO_ALIADOS}: AliadoPlanoDeEstudo) =>
    isSameId(ID_PLANO_DE_ESTUDO_ALIADOS, id);

export function useAliadosComponentState(toastRef: ToastRef) {
  const api = avaApi();
  const tellIfAway = useTellIfAway();
  const {setMensagem} = useSharedMensagemModalProvider();
  const [aliados, setAliados] = useState<readonly AliadoPlanoDeEstudo[]>([]);
  const [aliado, setAliado] = useState(NOVO);

  const carga = useLoad(async () => {
    const answer = await api.getListAliadosProjetoDeVida();
    // A failed load leaves the list as it was.
    if (answer.ok) setAliados(answer.data ?? []);
    return answer;
  });

  const onSalvarPress = async () => {
    const {ID_PLANO_DE_ESTUDO_ALIADOS: id, NM_EMAIL} = aliado;
    // Only a new ally is checked, since a changed one would meet its own address in the list.
    if (!id && aliados.some(outro => outro.NM_EMAIL === NM_EMAIL)) {
      ToastUtil.mostrar({
        dsTitulo: 'Atenção!',
        dsSubtitulo: 'Aliado já adicionado.',
        config: ToastUtil.getWarningConfig,
        ref: toastRef,
      });
      return;
    }
    const anterior = aliados.find(temId(id));
    setAliados(atuais => [...atuais.filter(outro => outro !== anterior), aliado]);
    setAliado(NOVO);

    const salvo = await salvarAliado(api, aliado);
    // A failed change puts `anterior` back in the same place. A failed new ally has none, and
    // `flatMap` drops the entry for the empty array.
    setAliados(atuais => atuais.flatMap(outro => (outro === aliado ? (salvo ?? anterior ?? []) : outro)));
    if (salvo) return;
    // The typed values return only to an untouched form, so they don't overwrite what the student
    // has begun since. `onChangeValor` makes a new object, which is no longer `NOVO`.
    setAliado(emUso => (emUso === NOVO ? aliado : emUso));
    if (!tellIfAway(...FALHA)) showErrorToast(...FALHA, toastRef);
  };

  const remover = async (removido: AliadoPlanoDeEstudo, id: Codigo) => {
    setAliados(atuais => atuais.filter(outro => !temId(id)(outro)));
    // Otherwise the student could still save the removed ally from the form.
    setAliado(emUso => (temId(id)(emUso) ? NOVO : emUso));
    // The ally returns at the end of the list, not at its former place.
    if (!(await removerAliado(api, id))) setAliados(atuais => [...atuais, removido]);
  };

  const onRemoverPress = (escolhido: AliadoPlanoDeEstudo) => {
    const id = escolhido.ID_PLANO_DE_ESTUDO_ALIADOS;
    setMensagem({
      flExibir: true,
      flBottomSheet: true,
      dsTitulo: 'ATENÇÃO!',
      dsMensagem: 'Deseja remover o aliado?.',
      dsBotaoPrimario: 'Cancelar',
      flExibirBotaoSecundario: true,
      dsBotaoSecundario: 'Excluir',
      // Without an identifier there is nothing to remove on the server, so the tap does nothing.
      onBotaoSecundarioPress: () => void (id && remover(escolhido, id)),
    });
  };

  return {
    carga: {...carga, data: aliados},
    aliado,
    flCamposPreenchidos: isPreenchido(aliado),
    onChangeValor: (valor: string, campo: CampoDoAliado) => setAliado(atual => ({...atual, [campo]: valor})),
    onSalvarPress,
    onEditarPress: setAliado,
    onRemoverPress,
  };
}
