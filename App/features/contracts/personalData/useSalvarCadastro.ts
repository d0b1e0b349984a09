/*
 * Saves the student's record and decides what comes next. After a successful save it removes the
 * access rules that the save fulfils, then goes back, on towards the signature, or to a restart at
 * SplashScreen. The mode from modoDoCadastro chooses among these three; a failed save gives only a
 * message, and the rules stay.
 */
import {useNavigation} from '@react-navigation/native';

import {avaApi} from '@/api/ava/AvaApi';
import type {DadosCadastrais} from '@/api/main/lyceum/cadastroTypes';
import {mainApi} from '@/api/main/MainApi';
import {type Ending, useSendAndTell} from '@/core/hooks/useSendAndTell';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate, reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {withinSession} from '@/core/session/withinSession';
import {buscarMenorIdade} from '../buscarMenorIdade';
import {codigoDaRegra, type DaRegra} from '../DaRegra';
import {telaDepoisDosDados} from '../forms/telaDepoisDosDados';
import {cadastroDoAluno} from '../registrosDoAluno';
import {modoDoCadastro} from './modoDoCadastro';

const {logEvent} = screenEvents('ASSINATURA CONTRATO');
const registrarCadastro = (tipoConteudo: string, status = 1) =>
  void logEvent('ATUALIZOU DADOS ALUNO', {itemTela: 'CONFIRMAR DADOS', tipoConteudo, status});

const DO_CONTRATO = 'DADOS_CADASTRAIS';

/** What follows a save is done even if the student has left the screen, but not after a sign-out. */
export function useSalvarCadastro(origem: DaRegra | undefined) {
  const api = mainApi();
  const ava = avaApi();
  const navigation = useNavigation();
  const {cursoList} = useGlobalContextService();
  const modo = modoDoCadastro(origem);
  const flContrato = modo === 'contrato';

  function liberarRegras() {
    // The rule that asks for a signed contract stays, because the student still has to sign.
    const daRegra = flContrato ? undefined : codigoDaRegra(origem);
    // The rule that opened the form may be one of the two fixed ones; the Set keeps it from being
    // deleted twice.
    const regras = new Set(['ATUALIZAR_CADASTRO', 'CENSO', ...(daRegra ? [daRegra] : [])]);
    return Promise.all([...regras].map(regra => api.deleteRegra(regra)));
  }

  // A failed status check is only logged, so the student can still go on to the signature.
  async function liberarDadosDoContrato() {
    const {ok, status} = await withinSession(api.verificaStatusRegra(DO_CONTRATO));
    // In HTTP, 204 is a success status too, so it must be tested before ok; here it means that
    // nothing is deleted.
    if (status === 204) return;
    if (ok) await api.deleteRegra(DO_CONTRATO);
    else registrarCadastro('ERRO AO REMOVER REGRA', 0);
  }

  async function seguirParaAssinatura(): Promise<Ending> {
    const flMenor = await buscarMenorIdade(api);
    // Unlike false, undefined means that the age couldn't be found out, so neither screen can be
    // chosen. The record is already saved by now, which is why the message says so.
    if (flMenor === undefined)
      return {
        message: ['Erro', 'Seus dados foram salvos, mas não foi possível continuar. Tente novamente.'],
      };
    const tela = flMenor ? 'DocumentosAssinaturaCadastroResponsavelScreen' : telaDepoisDosDados(cursoList);
    // The flag follows the spread, so it is true whatever origem holds.
    return {next: () => navigate(tela, {...origem, flOrigemRegraAcesso: true})};
  }

  const {send, flEnviando} = useSendAndTell({
    send: async (cadastro: DadosCadastrais, recebido: DadosCadastrais) => ({
      // The server clears `campo_para_atualizar` after a save, so the app's own copy must change too.
      ok: await cadastroDoAluno.gravar({...cadastro, campo_para_atualizar: null}, recebido, () =>
        ava.postDadosCadastrais(cadastro),
      ),
    }),
    async ifSent() {
      if (flContrato) registrarCadastro('PERFIL');
      dialog.alert('Parabéns!', 'Os seus dados cadastrais foram atualizados com sucesso');
      // Starts the deletions without waiting. Only the mode 'regra' awaits them below, so that
      // they have finished before the app restarts at SplashScreen; going back or on to the
      // signature isn't held up.
      const liberadas = liberarRegras();
      if (modo === 'normal') return {next: () => navigation.goBack()};
      if (flContrato) {
        await liberarDadosDoContrato();
        return seguirParaAssinatura();
      }
      await liberadas;
      return {next: () => reset('SplashScreen')};
    },
    ifFailed() {
      if (flContrato) registrarCadastro('ERRO AO ATUALIZAR', 0);
      return {message: ['Erro', 'Não foi possível atualizar seus dados. Tente novamente.']};
    },
  });

  return {flContrato, salvar: send, flSalvando: flEnviando};
}
