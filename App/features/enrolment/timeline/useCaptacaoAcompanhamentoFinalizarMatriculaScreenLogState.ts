import {eventosDaTela} from '../../../core/log/eventosDaTela';

const {registrar} = eventosDaTela('CaptacaoAcompanhamentoFinalizarMatriculaScreen');

const eventos = {
  abriuVestibular: () => void registrar('CLICOU', {tipoConteudo: 'VESTIBULAR CAPTACAO'}),
  clicouMensalidade: (pagamento: 'BOLETO' | 'CARTAO' = 'BOLETO') =>
    void registrar('CLICOU', {tipoConteudo: `${pagamento} CAPTACAO`}),
};

/** The usage events of an applicant's steps. Nobody waits for them. */
export const useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState = () => eventos;
