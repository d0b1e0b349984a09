/*
 * Runs the debtor screen: it loads the list and the options, and connects the form with saving,
 * editing and deleting. The form's record lives in useFormularioDevedor; saving reads it from
 * there, and editing puts a freshly fetched debtor into it. The loaded list serves as the measure
 * for the limit, for repeated CPFs and for whether a draft is already stored. Each debtor is
 * stored on its own, so confirming at the end only moves on.
 */
import type {Nacionalidade} from '@/api/main/lyceum/cadastroTypes';
import type {DevedorSolidario} from '@/api/main/lyceum/documentosTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {dialog} from '@/core/platform/dialog';
import {showErrorToast, showSuccessToast} from '@/shared/toasts/showToast';
import {lerOpcoes} from '../forms/opcoes';
import {usePaises} from '../forms/useLugares';
import {isMesmo, isRepetido, MAX_DEVEDORES, motivoDaRecusa, paraEditar} from './devedor';
import {enviarDevedor} from './enviarDevedor';
import {lerDevedores} from './lerDevedores';
import {useFormularioDevedor} from './useFormularioDevedor';

const {logEvent, useLogOpening} = screenEvents('DADOS DO(S) DEVEDOR(ES) SOLIDARIO(S)');
const clicou = (itemTela: string) => logEvent('CLICOU', {itemTela, tipoConteudo: 'PERFIL'});

export function useDevedoresState({route: {params}, navigation}: ScreenProps<'DevedorSolidarioScreen'>) {
  const api = mainApi();
  // Asked when loading a debtor fails, so that no error appears over another screen.
  const isOnTop = useOnTop();
  useLogOpening();

  const carga = useLoad(() => lerDevedores(api));
  useReloadAfterSave(carga);
  const devedores = carga.data ?? [];
  const nacionalidades = useLoad(() =>
    api.getNacionalidades().then(lerOpcoes<Nacionalidade>('nacionalidade')),
  );
  const paises = usePaises('nome');
  const formulario = useFormularioDevedor(carga.data);
  const {devedor, flEdicao, abrir, limpar} = formulario;

  const {send: salvar, flEnviando: flSalvando} = useSendAndTell({
    send: () => enviarDevedor(api, devedor),
    ifSent() {
      void clicou(flEdicao ? 'EDITAR DEVEDOR' : 'ADICIONAR DEVEDOR');
      limpar();
      return {message: ['Sucesso!', 'Devedor solidário salvo com sucesso!'], show: showSuccessToast};
    },
    // The form is left as it is, so the student can correct what the server refused.
    ifFailed({answer}) {
      void logEvent('CLICOU', {
        itemTela: 'ADICIONAR DEVEDOR',
        tipoConteudo: 'ERRO AO ADICIONAR',
        status: 0,
      });
      return {message: ['Erro!', motivoDaRecusa(answer?.data)], show: showErrorToast};
    },
  });

  // The form gets the server's full record, not the list's entry. The id from the list is put in
  // last, because it decides whether a save changes this debtor or adds one.
  const {send: editar, flEnviando: flCarregandoDevedor} = useSend(
    async ({idAlunoDevSolidario}: DevedorSolidario) => {
      const {ok, data} = await api.getDevedorSolidario(idAlunoDevSolidario ?? '');
      if (ok && data) abrir({...paraEditar(data), idAlunoDevSolidario});
      else if (isOnTop()) showErrorToast('Erro!', 'Não foi possível carregar o devedor solidário.');
    },
  );

  const {send: excluir, flEnviando: flExcluindo} = useSendAndTell({
    // The comparison with false is deliberate: if the list can't be read, `some` gives undefined
    // and the deletion counts as failed. Only a list that was read and lacks the debtor proves it
    // gone.
    async send(escolhido: DevedorSolidario) {
      const {ok} = await api.deleteDevedorSolidario(escolhido.idAlunoDevSolidario ?? '');
      // After a lost answer the debtor may be deleted already, and a second attempt could only fail.
      return {ok: ok || (await carga.fetch())?.some(outro => isMesmo(outro, escolhido)) === false};
    },
    ifSent(_, escolhido) {
      void clicou('EXCLUIR DEVEDOR');
      // Needed even if the form shows someone else, because an earlier edit may have left a draft
      // under this id.
      formulario.esquecer(escolhido);
      // The form may contain another debtor, whose data the student is still typing.
      if (isMesmo(devedor, escolhido)) limpar();
    },
    ifFailed: {message: ['Erro!', 'Não foi possível excluir o devedor solidário.'], show: showErrorToast},
  });

  // With two debtors the form goes away, but editing one of them replaces an entry and adds none,
  // so it stays.
  const flLimite = devedores.length >= MAX_DEVEDORES && !flEdicao;
  return {
    carga,
    devedores,
    nacionalidades,
    paises,
    formulario,
    flLimite,
    flSalvando,
    flCarregandoDevedor,
    flOcupado: flSalvando || flCarregandoDevedor || flExcluindo,
    // This check must precede the sending, since enviarDevedor relies on it when it tells sendOnce
    // that no matching records existed before.
    onAdicionarPress: () => {
      if (isRepetido(devedor, devedores))
        showErrorToast('Erro!', 'Você já cadastrou um usuário com esse CPF.');
      else void salvar();
    },
    onEditarPress: (escolhido: DevedorSolidario) => void editar(escolhido),
    // Nothing is sent until SIM is pressed; NÃO has no action of its own.
    onExcluirPress: (escolhido: DevedorSolidario) =>
      dialog.alert(
        'Excluir devedor solidário',
        `Deseja mesmo excluir o devedor solidário "${escolhido.nmDevedor ?? ''}"?`,
        [{text: 'NÃO'}, {text: 'SIM', onPress: () => void excluir(escolhido)}],
      ),
    onVoltarPress: () => {
      void logEvent('VOLTAR PARA', {itemTela: 'VOLTAR', tipoConteudo: 'VOLTAR'});
      navigation.goBack();
    },
    // Hands on the route's parameters unchanged, so that the next screen still knows the access
    // rule.
    onConfirmarPress: () => {
      void logEvent('CONFIRMADO OS DADOS.', {itemTela: 'CONFIRMAR DADOS', tipoConteudo: 'PERFIL'});
      navigate('ListagemDocumentosScreen', params);
    },
  };
}
