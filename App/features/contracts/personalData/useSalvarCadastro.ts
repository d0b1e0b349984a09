import {useNavigation} from '@react-navigation/native';

import {avaApi} from '@/api/ava/AvaApi';
import type {DadosCadastrais} from '@/api/main/lyceum/cadastroTypes';
import {mainApi} from '@/api/main/MainApi';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useOnTop} from '@/core/hooks/useOnTop';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate, reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {buscarMenorIdade} from '../buscarMenorIdade';
import {codigoDaRegra, type DaRegra} from '../DaRegra';
import {telaDepoisDosDados} from '../forms/telaDepoisDosDados';
import {cadastroDoAluno} from '../registrosDoAluno';
import {modoDoCadastro} from './modoDoCadastro';

const {logEvent} = screenEvents('ASSINATURA CONTRATO');
const registrarCadastro = (tipoConteudo: string, status = 1) =>
  void logEvent('ATUALIZOU DADOS ALUNO', {itemTela: 'CONFIRMAR DADOS', tipoConteudo, status});

const DO_CONTRATO = 'DADOS_CADASTRAIS';

/**
 * Saves the student's registration data and opens the next screen. It also removes the access rules that asked for
 * this data; such a rule keeps the student from using the app until they have done something. The requests after the
 * save are sent even if the student leaves the screen, but not after a sign-out.
 */
export function useSalvarCadastro(origem: DaRegra | undefined) {
  const api = mainApi();
  const ava = avaApi();
  const navigation = useNavigation();
  const isOnTop = useOnTop();
  const {cursoList} = useGlobalContextService();
  const modo = modoDoCadastro(origem);
  const flContrato = modo === 'contrato';

  async function liberarRegras() {
    const isCurrent = captureSession();
    // Access rules tell what the student must do before using the app. The rule that asks for a signed contract isn't
    // removed here, because the student still has to sign.
    const daRegra = flContrato ? undefined : codigoDaRegra(origem);
    const regras = new Set(['ATUALIZAR_CADASTRO', 'CENSO', ...(daRegra ? [daRegra] : [])]);
    await Promise.all([...regras].map(regra => api.deleteRegra(regra)));
    // The screen with the access rules may lie under this one. It reloads, so that the removed rules disappear.
    if (isCurrent()) announceSave();
  }

  async function liberarDadosDoContrato() {
    const isCurrent = captureSession();
    const {ok, status} = await api.verificaStatusRegra(DO_CONTRATO);
    if (!isCurrent() || status === 204) return;
    if (ok) await api.deleteRegra(DO_CONTRATO);
    else registrarCadastro('ERRO AO REMOVER REGRA', 0);
  }

  async function seguirParaAssinatura() {
    const isCurrent = captureSession();
    const flMenor = await buscarMenorIdade(api);
    if (!isCurrent() || !isOnTop()) return;
    if (flMenor === undefined)
      return dialog.alert(
        'Erro',
        'Seus dados foram salvos, mas não foi possível continuar. Tente novamente.',
      );
    navigate(flMenor ? 'DocumentosAssinaturaCadastroResponsavelScreen' : telaDepoisDosDados(cursoList), {
      ...origem,
      flOrigemRegraAcesso: true,
    });
  }

  const {send, flEnviando} = useSend(async (cadastro: DadosCadastrais, recebido: DadosCadastrais) => {
    const isCurrent = captureSession();
    // `campo_para_atualizar` names the fields that the student had to fill in again. The server clears it after a
    // save, so the app does the same in its own copy.
    const ok = await cadastroDoAluno.gravar({...cadastro, campo_para_atualizar: null}, recebido, () =>
      ava.postDadosCadastrais(cadastro),
    );
    if (!isCurrent()) return;
    if (flContrato) registrarCadastro(ok ? 'PERFIL' : 'ERRO AO ATUALIZAR', ok ? 1 : 0);
    // This message also appears if the student has left the screen meanwhile, because otherwise they would believe
    // that the data is saved.
    if (!ok) return dialog.alert('Erro', 'Não foi possível atualizar seus dados. Tente novamente.');

    dialog.alert('Parabéns!', 'Os seus dados cadastrais foram atualizados com sucesso');
    const liberadas = liberarRegras();
    if (modo === 'normal') {
      if (isOnTop()) navigation.goBack();
      return;
    }
    if (flContrato) await liberarDadosDoContrato();
    else await liberadas;
    if (!isCurrent()) return;
    if (flContrato) await seguirParaAssinatura();
    else if (isOnTop()) reset('SplashScreen');
  });
  useHoldScreen(flEnviando);

  return {flContrato, salvar: send, flSalvando: flEnviando};
}
