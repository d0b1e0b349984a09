/*
 * Sends the application and decides where the applicant goes next. A press builds the data, asks
 * for confirmation of interest, logs the event and hands the request to enviarInscricao, together
 * with a way to look in the server's list. The result either opens the success step with the
 * candidate or gives a message. The ref flTalvezFeita links sending with the back action: while it
 * is true, going back resets to the login screen.
 */
import {useRef} from 'react';

import {gatewayApi} from '@/api/gateway/GatewayApi';
import {settle} from '@/core/basics/settle';
import {useFirebaseService} from '@/core/firebase/useFirebaseService';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {reset} from '@/core/navigation/navigate';
import {useCaptacaoService} from '@/features/enrolment/public/useCaptacaoService';
import {useCaptacaoInscricaoContextService} from '../../flow/CaptacaoInscricaoContext';
import {trocarEtapa} from '../../flow/navegarNaInscricao';
import {montarQualificacao, type ValorDoCadastro} from './Cadastro';
import {enviarInscricao} from './enviarInscricao';
import type {FormaDeIngresso} from './opcoesDoCadastro';

const FALHA = 'Não foi possível realizar a inscrição, por favor, tente novamente';
const CONCLUIDA = 'Sua inscrição foi concluída com sucesso. Agora você pode realizar sua matrícula!';

export function useInscricao(cadastro: ValorDoCadastro, forma: FormaDeIngresso) {
  const api = gatewayApi();
  const {logEvent} = useFirebaseService();
  const {buscarInscricoes} = useCaptacaoService();
  const {
    tokenUsuario = '',
    confirmarInteresse,
    lerDadosPessoais,
    ...fluxo
  } = useCaptacaoInscricaoContextService();

  // Going back, the applicant could choose another course, and the server would change this application's.
  const flTalvezFeita = useRef(false);
  useHoldBack(() => {
    if (flTalvezFeita.current) reset('LoginScreen');
    return flTalvezFeita.current;
  });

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

  // The result of send feeds the two callbacks: a candidate goes to ifSent, a motivo to ifFailed.
  // A refused confirmation carries no motivo, so FALHA is shown.
  const {send, flEnviando} = useSendAndTell({
    async send() {
      // Built before the first await, so the sent data is the form as it was at the press, even if
      // a field changes during the confirmation.
      const dados = montarQualificacao(cadastro.get(), forma.value);
      if (!(await confirmarInteresse())) return {ok: false};
      // Not awaited, so the application doesn't wait for the log.
      void settle(async () => ({ok: true, data: await registrarEvento()}));
      const cpf = lerDadosPessoais().cpf.replace(/\D/g, '');
      // Must be set before the request starts: from here on the server may have the application,
      // even if no answer arrives.
      flTalvezFeita.current = true;
      const fim = await enviarInscricao({
        cpf,
        oferta: `${fluxo.cursoSelecionado?.idCurso} ${fluxo.cidadeSelecionada?.idPolo}`,
        cdToken: tokenUsuario,
        enviar: () => api.realizarInscricao(dados, tokenUsuario),
        listar: () => buscarInscricoes(cpf),
      });
      // Stays true for a candidate and also for an undefined outcome, which leaves open whether
      // the application exists. Only an outcome without a candidate makes going back free again.
      flTalvezFeita.current = !fim || 'candidato' in fim;
      if (!fim || !('candidato' in fim)) return fim && {ok: false, ...fim};
      const {sgGenero, dtNascimento} = dados;
      // An application that was found in the server's list lacks them.
      return {ok: true, candidato: {sgGenero, dtNascimento, ...fim.candidato}};
    },
    ifSent: ({candidato}) => ({
      messageIfAway: ['Sucesso!', CONCLUIDA],
      next: () =>
        trocarEtapa('CaptacaoInscricaoConcluidaSucessoScreen', {
          data: candidato,
          dsFormaIngressoSelecionada: forma.label,
        }),
    }),
    ifFailed: ({motivo = FALHA}) => ({message: ['Ocorreu um erro', motivo]}),
  });

  return {flRealizandoInscricao: flEnviando, onContinuarPress: send};
}
