/*
 * Checks for eight profiles which options are offered and which address the first of them leads
 * to. Each row gives a profile, the expected labels and the end of the address; the same
 * certificates and subjects serve them all, so the differences come from the profile alone.
 */
import {enderecoDoCertificado, opcoesDe} from './certificadoParcial';

/**
 * The second has two numbers, so it shows which field a profile prefers: '2º Módulo' or '3º
 * Certificado'. The third has none and must yield no option.
 */
const certificados = [{ano: 1}, {pos: 2, nrCertificacao: 3}, {}];
/**
 * The first two count as passed whatever the case of the status, and the one without a name shows
 * its code. The failed subject and the one without a status drop out.
 */
const historico = [
  {disciplina: 'DIDAT', nome: 'DIDÁTICA', situacao_hist: 'Aprovado'},
  {disciplina: 'PESQ', nome: null, situacao_hist: 'APROVADO'},
  {disciplina: 'TCC', nome: 'TCC', situacao_hist: 'Reprovado'},
  {disciplina: 'EST', nome: 'ESTÁGIO'},
].map(linha => ({ano: 2026, semestre: 1, ...linha}));

/**
 * The token 'T&K' must arrive encoded, or its ampersand would start a new parameter.
 */
const PRIMEIRA = 'certificadoParcial.php?aluno=R.A.&token=T%26K';
const SEGUNDA = 'certificadoParcialV2.php?aluno=R.A.&token=T%26K';
const anos = ['1º Ano', '2º Módulo'];
const certificacoes = ['1º Ano', '3º Certificado'];
const disciplinas = ['DIDÁTICA', 'PESQ'];

test.each([
  ['aluno', anos, PRIMEIRA],
  ['aluno - hibrido', anos, PRIMEIRA],
  ['aluno - ead', anos, SEGUNDA],
  ['aluno - presencial', anos, SEGUNDA],
  ['aluno - curso tec', certificacoes, SEGUNDA],
  ['aluno - curso prof', certificacoes, `${SEGUNDA}&certificados=1`],
  ['aluno - pos hibrido', disciplinas, PRIMEIRA],
  ['aluno-pos-ead', disciplinas, `${SEGUNDA}&certificados=1&disciplina=DIDAT`],
])('%s chooses from its list, and its page gets what it wants', (perfil, labels, endereco) => {
  const opcoes = opcoesDe(perfil, certificados, historico);
  expect(opcoes.map(({label}) => label)).toEqual(labels);
  const pedido = {perfil, cdUsuario: 'R.A.', token: 'T&K', escolha: opcoes[0].value};
  expect(String(enderecoDoCertificado(pedido))).toMatch(
    new RegExp(`/lyceump/moodle/certificado/${escaped(endereco)}$`),
  );
});

test('without a certificate, or as a post-graduate without a completed subject, there is nothing to choose', () => {
  expect(opcoesDe('aluno-pos-ead', [], historico)).toEqual([]);
  expect(opcoesDe('aluno-pos-ead', certificados, [])).toEqual([]);
});

/**
 * Dots and question marks are the special characters of a pattern that occur in these addresses.
 * The tests can use this constant from above because their bodies run after the module has loaded.
 */
const escaped = (text: string) => text.replace(/[.?]/g, '\\$&');
