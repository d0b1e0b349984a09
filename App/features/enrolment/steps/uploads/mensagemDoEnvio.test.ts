/*
 * Checks that an answer counts as received if it reports success without a negation, and that a
 * missing message doesn't count.
 */
import {isRecebido} from './mensagemDoEnvio';

test.each([
  ['Documentos enviados com sucesso! Aguarde a análise.', true],
  ['A foto enviada está ilegível.', false],
  ['O envio não foi concluído com sucesso.', false],
  ['O arquivo nao foi enviado com sucesso.', false],
  ['Insucesso no envio.', false],
  [undefined, false],
])('the answer "%s" to an upload', (mensagem, esperado) => {
  expect(isRecebido(mensagem)).toBe(esperado);
});
