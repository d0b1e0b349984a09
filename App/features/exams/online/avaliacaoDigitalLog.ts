import type {RespostaQuestaoAluno} from '../../../api/main/avaliacaoTypes';
import type {Codigo} from '../../../api/types';
import {eventosDaTela} from '../../../core/log/eventosDaTela';

const {registrar, useAcessoTela} = eventosDaTela('AvaliacaoDigitalScreen');

export {useAcessoTela};

/** The usage events of the online exam. */
export const avaliacaoDigitalLog = {
  iniciouAvaliacao: () =>
    void registrar('ACESSAR', {itemTela: 'BOTAO - RESPONDER QUESTOES', conteudo: 'ACESSAR A AVALIACAO'}),
  mudarQuestao: (idQuestionarioAlunoItem: Codigo, posicao: number) =>
    void registrar('MUDAR', {
      itemTela: 'BOTAO - RESPONDER QUESTOES',
      conteudo: idQuestionarioAlunoItem,
      tipoConteudo: 'MUDAR QUESTAO',
      retorno: String(posicao),
    }),
  salvarQuestao: (resposta: RespostaQuestaoAluno) =>
    void registrar('SALVAR', {
      itemTela: 'BOTAO - SALVAR QUESTAO',
      conteudo: resposta.idQuestionarioAluno,
      tipoConteudo: 'SALVAR QUESTAO',
      retorno: JSON.stringify(resposta),
    }),
  finalizarAvaliacao: (idQuestionarioAluno: Codigo) =>
    void registrar('FINALIZAR', {
      itemTela: 'BOTAO - FINALIZAR AVALIACAO',
      conteudo: idQuestionarioAluno,
      tipoConteudo: 'FINALIZAR A AVALIACAO',
    }),
};
