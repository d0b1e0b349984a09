/*
 * Runs the form for an automatic Pix account: it loads the banks and the student, lays the typed
 * values over the loaded ones and reports how a save or removal ended. The requests themselves
 * come from useEnvioPixAutomatico, which gets the merged campos. Both successful endings go
 * through concluir, which locks the form and leads back to the list.
 */
import {useState} from 'react';

import {aguardarRotasLormi} from '@/api/kestraboni/rotasLormi';
import {useLoad} from '@/core/hooks/useLoad';
import {type Ending, useSendAndTell} from '@/core/hooks/useSendAndTell';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useHistoricoAcademicoService} from '@/features/records/public/useHistoricoAcademicoService';
import {useKestraboniService} from '../public/useKestraboniService';
import {
  type Campos,
  camposIniciais,
  type ContaPixAutomatico,
  isCompleta,
  isContaCadastrada,
  textoDosErros,
} from './contaPixAutomatico';
import {useEnvioPixAutomatico} from './useEnvioPixAutomatico';

const {logEvent} = screenEvents('FinanceiroCadastroCofrePixAutomaticoScreen');

export function useCadastroPixAutomaticoState(item: ContaPixAutomatico = {}) {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const {getDadosGeraisECadastrais} = useHistoricoAcademicoService();
  const service = useKestraboniService();
  const flAtualizar = isContaCadastrada(item);

  const bancos = useLoad(
    async () => {
      // Until then the phone may lack the access token that the next request needs.
      await aguardarRotasLormi();
      return service.buscarBancosPixAutomatico();
    },
    {key: student},
  );
  const aluno = useLoad(
    async () => {
      // The data come as a list, of which the first entry is used; a failed answer passes through
      // unchanged.
      const answer = await getDadosGeraisECadastrais();
      return answer.ok ? {ok: true, data: answer.data?.[0]} : answer;
    },
    {key: student},
  );

  // Kept apart from the loaded values, so that data arriving later doesn't overwrite it.
  const [digitado, setDigitado] = useState<Campos>({});
  // The typed values come last and so win. Until a field is touched, it follows the loaded data.
  const campos: Campos = {...camposIniciais(item, aluno.data, bancos.data), ...digitado};
  const [flAceito, setFlAceito] = useState(false);
  // Never reset, so a finished form can't be sent a second time.
  const [flConcluido, setFlConcluido] = useState(false);

  // Sets the flag at once, without waiting for the navigation in `next`.
  const concluir = (dsFeito: string): Ending => {
    setFlConcluido(true);
    return {
      messageIfAway: [dsFeito],
      next: () => navigate('FinanceiroGerenciamentoPixAutomaticoScreen'),
      isShown: true,
    };
  };
  const conteudo = flAtualizar ? 'EDITAR COFRE' : 'CADASTRAR COFRE';
  const envio = useEnvioPixAutomatico({item, campos, aluno});

  const {send: salvar, flEnviando: flSalvando} = useSendAndTell({
    send: envio.salvar,
    // An update is logged with the account's id and its new charges, a registration with the click
    // alone.
    ifSent() {
      if (flAtualizar)
        void logEvent('ATUALIZOU DADOS', {
          conteudo,
          itemTela: String(item.id),
          retorno: campos.charge?.join(','),
        });
      else void logEvent('CLIQUE', {conteudo});
      return concluir(flAtualizar ? 'Conta atualizada' : 'Conta cadastrada');
    },
    // The default covers a failure that came without an answer, for which textoDosErros returns
    // ''.
    ifFailed({answer = {}}) {
      const erros = textoDosErros(answer);
      const mensagem = flAtualizar
        ? `Erro ao atualizar banco. ID: ${item.id}-${erros}`
        : `Erro ao cadastrar banco. ${erros}`;
      void logEvent('ERRO', {conteudo, retorno: mensagem});
      return {message: [flAtualizar ? 'Erro ao atualizar' : 'Ocorreu um erro', mensagem]};
    },
  });
  const {send: remover, flEnviando: flRemovendo} = useSendAndTell({
    send: envio.remover,
    ifSent() {
      void logEvent('EXCLUIR', {conteudo: 'EXCLUIR COFRE', itemTela: String(item.id)});
      return concluir('Conta removida');
    },
    ifFailed: {message: ['Ocorreu um erro', 'Por favor, tente novamente.']},
  });

  // Sending a new account may fetch the student again. flCarregando ignores that fetch while
  // saving, or the bank field would turn into a loading state. flPodeEnviar requires a loaded bank
  // list but not a loaded student, because the holder can be typed by hand.
  return {
    flAtualizar,
    campos,
    // Merges into the latest state, so two changes in quick succession both survive.
    preencher: (novos: Campos) => setDigitado(antes => ({...antes, ...novos})),
    bancos,
    flCarregando: bancos.flFetching || (aluno.flFetching && !flSalvando),
    flAceito,
    setFlAceito,
    flEnviando: flSalvando,
    flRemovendo,
    flConcluido,
    flPodeEnviar:
      isCompleta(campos) &&
      flAceito &&
      !bancos.flFetching &&
      !bancos.hasFailed &&
      !flRemovendo &&
      !flConcluido,
    onCadastrarPixAutomatico: salvar,
    // Nothing is sent until the student confirms in the dialog.
    onRemoverPixAutomatico: () =>
      dialog.alert('Excluir?', 'Deseja realmente excluir a Conta para o Pix Automático?', [
        {text: 'Sim, desejo ', onPress: () => void remover()},
        {text: 'Não'},
      ]),
  };
}
