import {useState} from 'react';

import type {CofrePixAutomatico} from '../../../api/kestraboni/financeiroTypes';
import {aguardarRotasLormi} from '../../../api/kestraboni/rotasLormi';
import {useLoad} from '../../../core/hooks/useLoad';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {announceSave, expectNews} from '../../../core/hooks/useReloadAfterSave';
import {useSend} from '../../../core/hooks/useSend';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {navigate} from '../../../core/navigation/navigate';
import {dialog} from '../../../core/platform/dialog';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {useHistoricoAcademicoService} from '../../records/public/useHistoricoAcademicoService';
import {useKestraboniService} from '../public/useKestraboniService';
import {
  type Campos,
  camposIniciais,
  type ContaPixAutomatico,
  isCompleta,
  isContaCadastrada,
  isGravada,
  textoDosErros,
} from './contaPixAutomatico';

const {registrar} = eventosDaTela('FinanceiroCadastroCofrePixAutomaticoScreen');

export function useCadastroPixAutomaticoState(item: ContaPixAutomatico = {}) {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const {getDadosGeraisECadastrais} = useHistoricoAcademicoService();
  const service = useKestraboniService();
  const isOnTop = useOnTop();
  const flAtualizar = isContaCadastrada(item);

  const bancos = useLoad(
    async () => {
      // The token for this question comes with the routes.
      await aguardarRotasLormi();
      return service.buscarBancosPixAutomatico();
    },
    {key: student},
  );
  const aluno = useLoad(
    async () => {
      const answer = await getDadosGeraisECadastrais();
      return answer.ok ? {ok: true, data: answer.data?.[0]} : answer;
    },
    {key: student},
  );

  // What the student enters wins over whatever arrives later.
  const [digitado, setDigitado] = useState<Campos>({});
  const campos: Campos = {...camposIniciais(item, aluno.data, bancos.data), ...digitado};
  const [flAceito, setFlAceito] = useState(false);
  const [flConcluido, setFlConcluido] = useState(false);

  const concluir = () => {
    setFlConcluido(true);
    if (!isOnTop()) return announceSave();
    expectNews();
    navigate('FinanceiroGerenciamentoPixAutomaticoScreen');
  };

  /** Without an answer it may have been done all the same: the student's accounts tell. */
  const conferir = async (isFeito: (cofres: CofrePixAutomatico[]) => boolean) => {
    const {ok, data} = await service.buscarCofresPixAutomatico(student);
    return ok && isFeito(data ?? []);
  };

  const enviar = async () => {
    const {bank, charge = [], ...resto} = campos;
    if (flAtualizar) return service.atualizarBancoPixAutomatico({id: item.id ?? '', student, charge});
    const headOffice = aluno.data?.faculdade ?? (await aluno.fetch())?.faculdade;
    return service.cadastrarBancoPixAutomatico({
      ...resto,
      id: item.id,
      headOffice,
      student,
      bank: bank?.id,
      charge,
    });
  };
  const {send, flEnviando} = useSend(async () => {
    const answer = await enviar();
    const id = flAtualizar ? item.id : undefined;
    const flRecusada = answer.problem === 'CLIENT_ERROR';
    return {
      answer,
      flGravada: answer.ok || (!flRecusada && (await conferir(cofres => isGravada(cofres, campos, id)))),
    };
  });
  const onCadastrarPixAutomatico = async () => {
    const envio = await send();
    if (!envio) return;
    const conteudo = flAtualizar ? 'EDITAR COFRE' : 'CADASTRAR COFRE';
    if (envio.flGravada) {
      if (flAtualizar)
        void registrar('ATUALIZOU DADOS', {
          conteudo,
          itemTela: String(item.id),
          retorno: campos.charge?.join(','),
        });
      else void registrar('CLIQUE', {conteudo});
      concluir();
      return;
    }
    const erros = textoDosErros(envio.answer);
    const mensagem = flAtualizar
      ? `Erro ao atualizar banco. ID: ${item.id}-${erros}`
      : `Erro ao cadastrar banco. ${erros}`;
    void registrar('ERRO', {conteudo, retorno: mensagem});
    if (isOnTop()) dialog.alert(flAtualizar ? 'Erro ao atualizar' : 'Ocorreu um erro', mensagem);
  };

  const {send: remover, flEnviando: flRemovendo} = useSend(async () => {
    const {ok} = await service.removerBancoPixAutomatico(item.id ?? '');
    return ok || conferir(cofres => !cofres.some(({id}) => mesmoCodigo(id, item.id)));
  });
  const onRemover = async () => {
    const flRemovida = await remover();
    if (flRemovida) {
      void registrar('EXCLUIR', {conteudo: 'EXCLUIR COFRE', itemTela: String(item.id)});
      concluir();
    } else if (flRemovida === false && isOnTop())
      dialog.alert('Ocorreu um erro', 'Por favor, tente novamente.');
  };

  return {
    flAtualizar,
    campos,
    preencher: (novos: Campos) => setDigitado(antes => ({...antes, ...novos})),
    bancos,
    flCarregando: bancos.flFetching || (aluno.flFetching && !flEnviando),
    flAceito,
    setFlAceito,
    flEnviando,
    flRemovendo,
    flConcluido,
    flPodeEnviar:
      isCompleta(campos) &&
      flAceito &&
      !bancos.flFetching &&
      !bancos.flFalhou &&
      !flRemovendo &&
      !flConcluido,
    onCadastrarPixAutomatico,
    onRemoverPixAutomatico: () =>
      dialog.alert('Excluir?', 'Deseja realmente excluir a Conta para o Pix Automático?', [
        {text: 'Sim, desejo ', onPress: () => void onRemover()},
        {text: 'Não'},
      ]),
  };
}
