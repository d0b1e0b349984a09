/*
 * Checks when the start of an exam counts as refused, and which text the student then gets.
 */
import {motivoDaRecusa} from './motivoDaRecusa';

/**
 * Written out again instead of imported, so a changed text makes these cases fail.
 */
const SEM_MOTIVO = 'ocorreu um erro ao iniciar a prova, tente voltar e tentar novamente.';

test.each([
  [{ok: true, data: {}}, undefined],
  [{ok: true}, undefined],
  [{ok: true, data: {erro: true, mensagem: 'Fora do horário'}}, 'Fora do horário'],
  [{ok: false, data: {erro: true, mensagem: 'Fora do horário'}}, 'Fora do horário'],
  [{ok: false, data: {erro: true, mensagem: ''}}, SEM_MOTIVO],
  [{ok: false, data: {mensagem: 'NullPointerException'}}, SEM_MOTIVO],
  [{ok: false, data: '<html>'}, SEM_MOTIVO],
])('a start answered with %o: %p', (resposta, motivo) => expect(motivoDaRecusa(resposta)).toBe(motivo));
