import {gatewayApi} from '@/api/gateway/GatewayApi';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {dialog} from '@/core/platform/dialog';
import {useCaptacaoInscricaoContextService} from '../../flow/CaptacaoInscricaoContext';
import {abrirEtapa} from '../../flow/navegarNaInscricao';

export function useFormularioCursoState() {
  const api = gatewayApi();
  const isOnTop = useOnTop();
  const {informarInteresseCurso, lerDadosPessoais, ...fluxo} = useCaptacaoInscricaoContextService();
  const {statusEnsinoMedioSelecionado, tokenUsuario = ''} = fluxo;

  const {send, flEnviando} = useSend(async () => {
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
    return informarInteresseCurso();
  });

  const flOcupado = flEnviando || fluxo.flInformandoDadosQuandoInteressado === true;
  // Blocks the form while the choice is being sent. A change made meanwhile would appear on the screen, but the
  // server wouldn't know it.
  useHoldScreen(flOcupado);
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
    salvarInteresse: async () => {
      const resposta = await send();
      if (!resposta || !isOnTop()) return;
      if (resposta.ok) abrirEtapa('CaptacaoInscricaoDetalheCursoScreen');
      else dialog.alert('Ocorreu um erro', 'Não foi possível acessar o curso, por favor, tente novamente');
    },
  };
}
