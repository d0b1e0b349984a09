import {useGatewayApi} from '../../../../api/gateway/GatewayApi';
import type {CandidatoCaptacao} from '../../../../api/gateway/candidatoTypes';
import {useFirebaseService} from '../../../../core/firebase/useFirebaseService';
import {settle} from '../../../../core/hooks/settle';
import {useOnTop} from '../../../../core/hooks/useOnTop';
import {useHoldBack} from '../../../../core/hooks/useHoldBack';
import {useSend} from '../../../../core/hooks/useSend';
import {dialog} from '../../../../core/platform/dialog';
import {useCaptacaoInscricaoContextService} from '../../flow/CaptacaoInscricaoContext';
import {trocarEtapa} from '../../flow/navegarNaInscricao';
import {montarQualificacao, type ValorDoCadastro} from './Cadastro';
import type {FormaDeIngresso} from './opcoesDoCadastro';

/** A refusal may come with status 200 too: then it has a reason and no candidate. */
const motivoDe = (data: unknown) => (data as CandidatoCaptacao | undefined)?.dsErro || undefined;

/** Sends the application. Nobody leaves while it is on its way: they would not hear of it, and apply again. */
export function useInscricao(cadastro: ValorDoCadastro, forma: FormaDeIngresso) {
  const api = useGatewayApi();
  const {logEvent} = useFirebaseService();
  const isOnTop = useOnTop();
  const {tokenUsuario = '', confirmarInteresse, ...fluxo} = useCaptacaoInscricaoContextService();

  function registrarEvento() {
    const {sgGenero, dadosCupom} = cadastro.get();
    return logEvent('generate_application', {
      currency: 'BRL',
      gender: sgGenero,
      coupon: dadosCupom?.cdCupom ?? '',
      items: [
        {
          item_id: fluxo.cursoSelecionado?.idCurso,
          item_name: fluxo.cursoSelecionado?.nmCurso,
          item_variant: fluxo.modalidadeSelecionada?.value,
          item_category3: fluxo.cidadeSelecionada?.nmPolo,
        },
      ],
    });
  }

  const {send, flEnviando} = useSend(async () => {
    const dados = montarQualificacao(cadastro.get(), forma.value);
    if (!(await confirmarInteresse())) return {motivo: undefined};
    void settle(async () => ({ok: true, data: await registrarEvento()}));
    const {ok, data} = await api.realizarInscricao(dados, tokenUsuario);
    return ok && data && (data.cdCandidato || !data.dsErro) ? {data} : {motivo: motivoDe(data)};
  });
  useHoldBack(() => flEnviando);

  return {
    flRealizandoInscricao: flEnviando,
    onContinuarPress: async () => {
      const resultado = await send();
      if (!resultado || !isOnTop()) return;
      if (resultado.data)
        trocarEtapa('CaptacaoInscricaoConcluidaSucessoScreen', {
          data: resultado.data,
          dsFormaIngressoSelecionada: forma.label,
        });
      else
        dialog.alert(
          'Ocorreu um erro',
          resultado.motivo ?? 'Não foi possível realizar a inscrição, por favor, tente novamente',
        );
    },
  };
}
