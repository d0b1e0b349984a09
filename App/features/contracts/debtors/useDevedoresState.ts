import type {DevedorSolidario} from '../../../api/main/lyceum/documentosTypes';
import type {Nacionalidade} from '../../../api/main/lyceum/cadastroTypes';
import {useMainApi} from '../../../api/main/MainApi';
import {useLoad} from '../../../core/hooks/useLoad';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {navigate} from '../../../core/navigation/navigate';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {dialog} from '../../../core/platform/dialog';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {avisarErro, avisarSucesso} from '../forms/avisar';
import {lerOpcoes} from '../forms/opcoes';
import {usePaises} from '../forms/useLugares';
import {isRecusada} from '../isRecusada';
import {nadaGuardado} from '../nadaGuardado';
import {isRepetido, LIMITE, montarDevedor, motivoDaRecusa, paraEditar} from './devedor';
import {useFormularioDevedor} from './useFormularioDevedor';

const {registrar, useAcessoTela} = eventosDaTela('DADOS DO(S) DEVEDOR(ES) SOLIDARIO(S)');
const clicou = (itemTela: string) => registrar('CLICOU', {itemTela, tipoConteudo: 'PERFIL'});

export function useDevedoresState({route: {params}, navigation}: ScreenProps<'DevedorSolidarioScreen'>) {
  const api = useMainApi();
  const isOnTop = useOnTop();
  useAcessoTela();

  const carga = useLoad(async () => {
    const resposta = await api.getDevedoresSolidarios();
    return nadaGuardado(resposta) ? {ok: true, data: []} : resposta;
  });
  const devedores = carga.data ?? [];
  const nacionalidades = useLoad(() =>
    api.getNacionalidades().then(lerOpcoes<Nacionalidade>('nacionalidade')),
  );
  const paises = usePaises('nome');
  const formulario = useFormularioDevedor();
  const {devedor, flEdicao, abrir, limpar} = formulario;

  const avisar = (aviso: () => void) => {
    if (isOnTop()) aviso();
  };

  const {send: salvar, flEnviando: flSalvando} = useSend(async () => {
    const resposta = await (flEdicao ? api.putDevedorSolidario : api.postDevedorSolidario)(
      montarDevedor(devedor),
    );
    // Sent once more, a new one would be refused as known already.
    const flChegou =
      resposta.ok || (!flEdicao && !isRecusada(resposta) && isRepetido(devedor, (await carga.fetch()) ?? []));
    if (!flChegou) {
      void registrar('CLICOU', {
        itemTela: 'ADICIONAR DEVEDOR',
        tipoConteudo: 'ERRO AO ADICIONAR',
        status: 0,
      });
      return avisar(() => avisarErro(motivoDaRecusa(resposta.data)));
    }
    void clicou(flEdicao ? 'EDITAR DEVEDOR' : 'ADICIONAR DEVEDOR');
    avisar(() => avisarSucesso('Devedor solidário salvo com sucesso!'));
    limpar();
    await carga.fetch();
  });

  const {send: editar, flEnviando: flCarregandoDevedor} = useSend(
    async ({idAlunoDevSolidario}: DevedorSolidario) => {
      const {ok, data} = await api.getDevedorSolidario(idAlunoDevSolidario ?? '');
      if (ok && data) abrir({...paraEditar(data), idAlunoDevSolidario});
      else avisar(() => avisarErro('Não foi possível carregar o devedor solidário.'));
    },
  );

  const {send: excluir, flEnviando: flExcluindo} = useSend(
    async ({idAlunoDevSolidario}: DevedorSolidario) => {
      const {ok} = await api.deleteDevedorSolidario(idAlunoDevSolidario ?? '');
      const restantes = await carga.fetch();
      // He may have gone though no answer told so. Nobody could delete him once more.
      const flSaiu =
        ok || restantes?.every(outro => !mesmoCodigo(outro.idAlunoDevSolidario, idAlunoDevSolidario));
      if (!flSaiu) return avisar(() => avisarErro('Não foi possível excluir o devedor solidário.'));
      void clicou('EXCLUIR DEVEDOR');
      // What is being typed of another one stays.
      if (mesmoCodigo(idAlunoDevSolidario, devedor.idAlunoDevSolidario)) limpar();
    },
  );

  const flLimite = devedores.length >= LIMITE && !flEdicao;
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
    onAdicionarPress: () => {
      if (isRepetido(devedor, devedores)) avisarErro('Você já cadastrou um usuário com esse CPF.');
      else void salvar();
    },
    onEditarPress: (escolhido: DevedorSolidario) => void editar(escolhido),
    onExcluirPress: (escolhido: DevedorSolidario) =>
      dialog.alert(
        'Excluir devedor solidário',
        `Deseja mesmo excluir o devedor solidário "${escolhido.nmDevedor ?? ''}"?`,
        [{text: 'NÃO'}, {text: 'SIM', onPress: () => void excluir(escolhido)}],
      ),
    // A second tap still meets the screen on its way out.
    onVoltarPress: () => {
      if (!isOnTop()) return;
      void registrar('VOLTAR PARA', {itemTela: 'VOLTAR', tipoConteudo: 'VOLTAR'});
      navigation.goBack();
    },
    onConfirmarPress: () => {
      if (!isOnTop()) return;
      void registrar('CONFIRMADO OS DADOS.', {itemTela: 'CONFIRMAR DADOS', tipoConteudo: 'PERFIL'});
      navigate('ListagemDocumentosScreen', params);
    },
  };
}
