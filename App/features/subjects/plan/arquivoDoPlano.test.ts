/*
 * Checks the type and file name made from a plan's stored name, including one without a dot and a
 * missing one.
 */
import {nomeDoPlano, tipoDoPlano} from './arquivoDoPlano';

test.each([
  ['plano.2026.docx', 'docx', 'plano_de_ensino-CALC1-2026-1.docx'],
  ['abc123', 'abc123', 'plano_de_ensino-CALC1-2026-1.abc123'],
  [null, '', 'plano_de_ensino-CALC1-2026-1.pdf'],
])('%s', (nomeArquivoHash, tipo, nome) => {
  expect(tipoDoPlano({nomeArquivoHash})).toBe(tipo);
  expect(nomeDoPlano({idPlano: 1, ano: 2026, semestre: 1, nomeArquivoHash}, 'CALC1')).toBe(nome);
});
