/*
 * Reports taps on the exam and on the payment of the fee to the log. The hook hands out one
 * constant object, so its functions stay the same between renders.
 */
import {screenEvents} from '@/core/log/screenEvents';

const {logEvent} = screenEvents('CaptacaoAcompanhamentoFinalizarMatriculaScreen');

const eventos = {
  abriuVestibular: () => void logEvent('CLICOU', {tipoConteudo: 'VESTIBULAR CAPTACAO'}),
  clicouMensalidade: (pagamento: 'BOLETO' | 'CARTAO' = 'BOLETO') =>
    void logEvent('CLICOU', {tipoConteudo: `${pagamento} CAPTACAO`}),
};

export const useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState = () => eventos;
