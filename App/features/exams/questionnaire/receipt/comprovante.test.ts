/*
 * Checks the receipt by the text that a reader would see, and the name of its file. `lido` builds
 * the page from a finished questionnaire and takes away styles, drawings and tags, so that the
 * cases can compare plain sentences. The drawn formulas and the removal of scripts are checked on
 * the raw HTML instead, where they leave a trace.
 */
import type {Questao, Questionario} from '@/api/main/ensino/questionariosTypes';
import {cleanFileName} from '@/core/platform/files/placeFile';
import {comprovanteHtml} from './comprovanteHtml';
import {nomeDoComprovante} from './gerarComprovante';

/**
 * The angle brackets show whether the name is escaped: left as they are, `lido` would remove
 * '<DUARTE>' as a tag.
 */
const usuario = {nmUsuario: 'ANA <DUARTE>', cdUsuario: '123456-7'};
const finalizado: Questionario = {
  idQuestionario: 1,
  descricao: 'Limites & derivadas',
  situacao: {codigo: 'F', descricao: 'ENCERRADO'},
  dataInicial: '2026-03-01T08:00:00',
  dataFinal: '2026-03-09T23:59:00',
  dataFinalizado: '2026-03-08T10:30:00',
  questionarioFinalizado: {protocolo: '99'},
};
const questao = (mais: Partial<Questao>): Questao => ({idQuestao: 1, ordem: 1, tipo: 'O', ...mais});

/**
 * Styles and drawings go first, together with their content, because the pattern for tags would
 * leave the text between them. Tags then become spaces, and each run of white space shrinks to
 * one.
 */
const lido = (mais: Partial<Questionario>, ...questoes: Questao[]) =>
  comprovanteHtml({...finalizado, ...mais}, questoes, usuario)
    .replace(/<style>[^]*<\/style>|<svg[^]*?<\/svg>/g, '')
    .replace(/<[^>]*>/g, ' ')
    .replace(/\s+/g, ' ');

// At most five characters of the description remain: 'AV1/2025' keeps 'AV1/2', with an underscore
// for the slash. Without a description the name is 'comprovante'.
test.each([
  ['Atividade Avaliativa 1', 'Ativi.pdf'],
  ['Ética Profissional', 'etica.pdf'],
  ['Q 1', 'Q_1.pdf'],
  ['AV1/2025', 'AV1_2.pdf'],
  [null, 'comprovante.pdf'],
])('the receipt of "%s" is called %s', (descricao, nome) => {
  expect(cleanFileName(nomeDoComprovante(descricao))).toBe(nome);
});

// The automatic end replaces the whole `questionarioFinalizado`, so its protocol is missing and
// reads '-'. Of the missing grades, the maximum reads '-' while the obtained one stays empty.
test.each<[string, Partial<Questionario>, string]>([
  [
    'who finished it, and when',
    {},
    'O aluno ANA &lt;DUARTE&gt; com RA 123456-7 finalizou a atividade Limites &amp; derivadas em 08/03/2026 10:30',
  ],
  [
    'an automatic end',
    {questionarioFinalizado: {automatico: true}},
    'Protocolo de Finalização Nº - O aluno ANA &lt;DUARTE&gt; com RA 123456-7 teve a atividade Limites &amp; derivadas finalizada automaticamente em 08/03/2026 10:30',
  ],
  ['the period', {}, 'Período: 01/03/2026 08:00 a 09/03/2026 23:59 (Horário de Brasília) Status: ENCERRADO'],
  [
    'a late deadline',
    {especialDataFinal: '2026-03-12T12:00:00', especialPorcentagem: 50},
    'Data Final: 12/03/2026 12:00 valendo 50% data nota!',
  ],
  [
    'the grades',
    {mostrarNota: true, valorQuestionario: 2, notaAluno: 1.5},
    'Nota máxima: 2,00 Nota obtida: 1,5',
  ],
  ['grades that are missing', {mostrarNota: true}, 'Nota máxima: - Nota obtida:'],
  [
    'a beginning that is yet to come',
    {situacao: {codigo: 'N'}},
    'Questionario inicia em 01/03/2026 08:00 até 09/03/2026 23:59',
  ],
])('the receipt tells %s', (_, mais, texto) => {
  expect(lido(mais)).toContain(texto);
});

// The percentage lacks its date and the maximum grade lacks `mostrarNota`, so neither row may
// appear.
test('half a late deadline and hidden grades are left out', () => {
  expect(lido({especialPorcentagem: 50, valorQuestionario: 2})).not.toMatch(/Data Final:|Nota/);
});

const alternativaList = [
  {idAlternativa: 1, descricao: 'sim'},
  {idAlternativa: 2, descricao: 'não'},
];
const respondeu = {idQuestao: 1};

test.each<[string, Partial<Questao>, string]>([
  [
    'the chosen alternative alone',
    {descricaoHtml: '<p>Primo?</p>', alternativaList, resposta: {...respondeu, idAlternativa: 2}},
    '1ª QUESTÃO Primo? RESPOSTA: não ',
  ],
  ['no alternative', {descricaoHtml: 'Primo?', alternativaList, resposta: null}, '1ª QUESTÃO Primo? '],
  [
    'an essay as it was typed',
    {tipo: 'D', resposta: {...respondeu, resposta: '<b>x</b> !@y@!'}},
    '1ª QUESTÃO ALTERNATIVAS &lt;b&gt;x&lt;/b&gt; !@y@! ',
  ],
  ['an empty essay', {tipo: 'D', resposta: null}, '1ª QUESTÃO ALTERNATIVAS '],
  ['no file', {tipo: 'A', resposta: null}, '1ª QUESTÃO Nenhum arquivo enviado. '],
  [
    'both files',
    {
      tipo: 'A',
      resposta: {
        ...respondeu,
        anexo: {nome: 'a&b.pdf', nomeArquivoHash: 'x'},
        arquivoRetorno: {nome: 'c.docx', nomeArquivoHash: 'y'},
      },
    },
    '1ª QUESTÃO Arquivo enviado : a&amp;b.pdf Atividade Avaliativa respondida pelo professor: c.docx ',
  ],
  [
    'an annulled question with its feedback',
    {anulada: true, descricaoHtml: 'Primo?', gabarito: {resposta: 'Todos ganham'}},
    'Atenção! Questão anulada. Retorno do Professor Todos ganham ',
  ],
])('a question prints %s', (_, mais, texto) => {
  // The status is the last row of the head here, so what follows 'ENCERRADO' belongs to the
  // question. `toBe` compares all of it, including the space left by the closing tags.
  expect(lido({}, questao(mais)).split('ENCERRADO ')[1]).toBe(texto);
});

// Each statement holds three formulas in different notations, so two questions make the six
// drawings counted below.
test('questions print in their order, with their formulas drawn', () => {
  const [segunda, primeira] = [2, 1].map(ordem =>
    questao({ordem, descricaoHtml: '!@x^2@! !!@y@!! \\[z\\]<script>alert(1)</script>'}),
  );
  // Nothing may stand between the two headings: the drawings are stripped by `lido`, and the
  // script must have gone along with its content.
  expect(lido({}, segunda, primeira)).toMatch(/1ª QUESTÃO 2ª QUESTÃO $/);
  const html = comprovanteHtml(finalizado, [segunda, primeira], usuario);
  expect(html.match(/<svg/g)).toHaveLength(6);
  expect(html).not.toContain('<script');
});
