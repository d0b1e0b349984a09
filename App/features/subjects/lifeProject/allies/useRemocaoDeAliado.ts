/*
 * Returns a function that asks the student and, once confirmed, removes the ally from the shared
 * list and the server. The entry is first marked as being removed, and the server's answer decides
 * whether it goes for good or comes back.
 */
import {avaApi} from '@/api/ava/AvaApi';
import {captureSession} from '@/core/session/captureSession';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {aliadosDoAluno, foiRemovido} from './aliadosDoAluno';
import {isRemovido} from './conferirNoServidor';
import {NOVO} from './formularioDoAliado';
import * as regras from './listaDeAliados';

/**
 * The list is read anew through `agora` after each wait, as other changes may have come in
 * meanwhile.
 */
const {get: agora, change} = aliadosDoAluno;

export function useRemocaoDeAliado() {
  const api = avaApi();
  const {setMensagem} = useSharedMensagemModalProvider();

  const remover = async ({marca, salvo}: regras.AliadoListado) => {
    const id = salvo?.ID_PLANO_DE_ESTUDO_ALIADOS;
    if (!id) return;
    const {formulario: emUso} = agora();
    change({
      lista: regras.remover(agora().lista, marca),
      // Otherwise the student could still save the removed ally from the form.
      formulario: emUso.marca === marca ? NOVO : emUso,
    });
    const isCurrent = captureSession();
    const {ok} = await api.deleteAliadosProjetoDeVida(id);
    const flRemovido = ok || (await isRemovido(api, id));
    // After a change of session the shared list belongs to somebody else and must stay untouched.
    if (!isCurrent()) return;
    // Noted so that a list loaded earlier doesn't bring the ally back.
    if (flRemovido) foiRemovido(id);
    const concluir = flRemovido ? regras.confirmarRemocao : regras.desfazerRemocao;
    change({lista: concluir(agora().lista, marca)});
  };

  return (listado: regras.AliadoListado) =>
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
}
