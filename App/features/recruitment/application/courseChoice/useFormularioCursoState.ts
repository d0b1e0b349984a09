/*
 * Sends the course choice and tells the page whether its button is busy or disabled. The choices
 * are read from the shared flow, and the functions that the page doesn't need are taken out before
 * the flow is passed on. A successful send leads to the course details, a failed one to a message.
 */
import {gatewayApi} from '@/api/gateway/GatewayApi';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {useCaptacaoInscricaoContextService} from '../../flow/CaptacaoInscricaoContext';
import {abrirEtapa} from '../../flow/navegarNaInscricao';

export function useFormularioCursoState() {
  const api = gatewayApi();
  const {informarInteresseCurso, lerDadosPessoais, ...fluxo} = useCaptacaoInscricaoContextService();
  const {statusEnsinoMedioSelecionado, tokenUsuario = ''} = fluxo;

  const {send, flEnviando} = useSendAndTell({
    async send() {
      // The contact goes out only if the question about secondary school was answered, and before
      // the interest in the course. If that call throws, the interest isn't sent.
      if (statusEnsinoMedioSelecionado) {
        const {nomeCompleto, email, telefone} = lerDadosPessoais();
        await api.contato(
          {
            idOpcaoEnsinoMedio: statusEnsinoMedioSelecionado.id,
            nmCandidato: nomeCompleto,
            dsEmail: email,
            nrTelefone: telefone,
          },
          tokenUsuario,
        );
      }
      // This answer decides between the next step and the failure message.
      return informarInteresseCurso();
    },
    ifSent: {next: () => abrirEtapa('CaptacaoInscricaoDetalheCursoScreen')},
    ifFailed: {message: ['Ocorreu um erro', 'Não foi possível acessar o curso, por favor, tente novamente']},
  });

  const flOcupado = flEnviando || fluxo.flInformandoDadosQuandoInteressado === true;
  // The server wouldn't know of a change that is made while the choice is being sent.
  useHoldScreen(flOcupado);
  // One missing choice is enough to keep the button disabled.
  const flCompleto = [
    fluxo.paisSelecionado,
    fluxo.modalidadeSelecionada,
    fluxo.cursoSelecionado,
    fluxo.estadoSelecionado,
    fluxo.cidadeSelecionada,
  ].every(Boolean);
  return {
    fluxo,
    flOcupado,
    flDesabilitado: flOcupado || !flCompleto,
    salvarInteresse: send,
  };
}
