/*
 * Finds the newly sent application in the university's list and opens its enrolment. A press logs
 * the event, waits, then searches by CPF and compares the codes with those of the route's
 * candidate. Leaving the screen stops the search from asking the server and keeps a late result
 * from navigating or showing an alert.
 */
import type {CandidatoCaptacao} from '@/api/gateway/candidatoTypes';
import {pause} from '@/core/basics/pause';
import {useFirebaseService} from '@/core/firebase/useFirebaseService';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {lookTwice} from '@/core/http/lookTwice';
import {replace, reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {useCaptacaoService} from '@/features/enrolment/public/useCaptacaoService';
import {useCaptacaoInscricaoContextService} from '../../flow/CaptacaoInscricaoContext';
import {acharInscricao, cpfDe, diaDaData} from './acharInscricao';

/** In milliseconds. The university's list doesn't contain a new application earlier. */
const ESPERA = 2000;

export function useConcluidaSucessoState(data: CandidatoCaptacao, dsFormaIngressoSelecionada: string) {
  const {buscarInscricoes} = useCaptacaoService();
  const {logEvent} = useFirebaseService();
  const isOnTop = useOnTop();
  const {lerDadosPessoais, estadoSelecionado, cidadeSelecionada, cursoSelecionado} =
    useCaptacaoInscricaoContextService();

  // Not back to the earlier steps, where the applicant could change the course of the sent application.
  useHoldBack(() => {
    // Returning true tells the hook that the back action has been dealt with here.
    reset('LoginScreen');
    return true;
  });

  function registrarEvento() {
    const {nomeCompleto, telefone, email} = lerDadosPessoais();
    void logEvent('begin_registration', {
      currency: 'BRL',
      first_name: nomeCompleto,
      phone: telefone,
      region: estadoSelecionado?.nmEstado,
      gender: data.sgGenero,
      city: cidadeSelecionada?.nmPolo,
      birthdate: diaDaData(data.dtNascimento),
      email,
      items: [
        {
          item_id: cursoSelecionado?.idCurso,
          item_name: cursoSelecionado?.nmCurso,
          item_variant: data.curso?.cdModalidade,
          item_category3: cidadeSelecionada?.nmPolo,
        },
      ],
      admission_type: dsFormaIngressoSelecionada,
    });
  }

  const {send, flEnviando} = useSend(async () => {
    registrarEvento();
    await pause(ESPERA);
    const inscricao = await lookTwice(async () => {
      // Checked at the start of each look, as the applicant may have left during the pause.
      if (!isOnTop()) return undefined;
      // The candidate's own CPF comes first; cpfDe gives an empty text if it is missing, and the
      // one typed in the flow takes over. A failed answer counts as an empty list, so it ends as
      // not found.
      const resposta = await buscarInscricoes(cpfDe(data) || cpfDe({cdCpf: lerDadosPessoais().cpf}));
      return acharInscricao((resposta.ok && resposta.data) || [], data);
    });
    // Wrapped in an object so that the caller can tell "not found" from a send that gave no
    // result.
    return {inscricao};
  });

  return {
    flFetching: flEnviando,
    onSeguirMatriculaPress: async () => {
      const resposta = await send();
      // Without this check a late answer would replace whatever screen the applicant has opened
      // since.
      if (!resposta || !isOnTop()) return;
      const {inscricao} = resposta;
      if (inscricao) return replace('CaptacaoAcompanhamentoFinalizarMatriculaScreen', {inscricao});
      dialog.alert(
        'Ocorreu um erro',
        'Não foi possível localizar a inscrição, por favor, volte para tela inicial e clique em "Minha inscrição" ',
      );
    },
  };
}
