import {eventosDaTela} from '../../../core/log/eventosDaTela';

const {registrar} = eventosDaTela('CaptacaoAcompanhamentoFinalizarMatriculaScreen');

const eventos = {
  abriuVestibular: () => void registrar('CLICOU', {tipoConteudo: 'VESTIBULAR CAPTACAO'}),
  clicouMensalidade: (pagamento: 'BOLETO' | 'CARTAO' = 'BOLETO') =>
    void registrar('CLICOU', {tipoConteudo: `${pagamento} CAPTACAO`}),
};

/** The usage events of the screen with an applicant's steps. They are sent in the background. */
export const useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState = () => eventos;
