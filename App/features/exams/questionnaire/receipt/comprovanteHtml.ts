/*
 * Builds the receipt of a questionnaire as one HTML page. `comprovanteHtml` puts the logo and the
 * styles around `conteudo`, which chooses by status between a notice of the start and the full
 * receipt: the head from `finalizacao`, then a table from `bloco` for each question. The helpers
 * for tables and rows insert their content unchanged, so a typed value has to pass through `texto`
 * or `printedHtml` before it gets there.
 */
import type {Questao, Questionario} from '@/api/main/ensino/questionariosTypes';
import type {Codigo} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';
import type {UserDetail} from '@/core/session/types';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {escapeHtml} from '@/core/texts/escapeHtml';
import {isSameId} from '@/core/texts/isSameId';
import {percentage} from '@/core/texts/percentage';
import {printedHtml} from '@/shared/html/printedHtml';
import {dataHora, notaEscrita} from '../dadosDoCabecalho';
import {emOrdem} from '../estadoDaQuestao';
import {SituacaoQuestionario} from '../situacaoDoQuestionario';
import {estilo} from './estilo';

type Usuario = Pick<UserDetail, 'nmUsuario' | 'cdUsuario'>;

/**
 * Null and undefined become `vazio`, while 0 is kept and prints as '0'. The escaping comes last,
 * so it covers the substitute too.
 */
const texto = (valor: Codigo | null | undefined, vazio = '') => escapeHtml(String(valor ?? vazio));
const negrito = (valor: Codigo | null | undefined) => `<b>${texto(valor)}</b>`;
const tabela = (classe: string, linhas: string) => `<table class="${classe}">${linhas}</table>`;
const linha = (classe: string, conteudo: string) =>
  `<tr><td class="${classe}" colspan="4">${conteudo}</td></tr>`;
/**
 * One cell for the label and three spanned ones make up the four columns of `linha`, so both kinds
 * of row fit the same table.
 */
const dado = (rotulo: string, valor: string) =>
  `<tr><td class="rotulo"><b>${rotulo}</b></td><td class="dado" colspan="3">${valor}</td></tr>`;

const inicio = ({dataInicial, dataFinal}: Questionario) =>
  `<br><br>${tabela(
    'finalizacao',
    linha(
      'dado centro',
      `Questionario inicia em <b>${dataHora(dataInicial)}</b> até <b>${dataHora(dataFinal)}</b>`,
    ),
  )}`;

/**
 * An automatic end is told as something that happened to the activity, any other as an act of the
 * student. Name, number and description are escaped here, because `linha` doesn't do it.
 */
function frase({descricao, dataFinalizado, questionarioFinalizado}: Questionario, usuario: Usuario): string {
  const aluno = `O aluno ${texto(usuario.nmUsuario)} com RA ${negrito(usuario.cdUsuario)}<br>`;
  const data = negrito(dataHora(dataFinalizado));
  return questionarioFinalizado?.automatico
    ? `${aluno}teve a atividade ${negrito(descricao)} finalizada automaticamente em ${data}`
    : `${aluno}finalizou a atividade ${negrito(descricao)}<br>em ${data}`;
}

/**
 * Keeps two decimals, unlike `notaEscrita`: 2 becomes '2,00' here, and 1.5 becomes '1,5' there.
 * `Number` also accepts a value that arrives as text, which has no `toFixed`.
 */
const nota = (valor: number) => Number(valor).toFixed(2).replace('.', ',');

/**
 * Rows that don't apply become empty texts and vanish when joined. The late deadline needs both
 * its date and its percentage, whereas in `datasDoCabecalho` one of them is enough to change the
 * line.
 */
function finalizacao(questionario: Questionario, usuario: Usuario): string {
  const {dataInicial, dataFinal, especialDataFinal, especialPorcentagem, situacao} = questionario;
  const {descricao, mostrarNota, valorQuestionario, notaAluno, questionarioFinalizado} = questionario;
  const protocolo = `<b>Protocolo de Finalização Nº <span class="protocolo">${texto(questionarioFinalizado?.protocolo, '-')}</span></b>`;
  return tabela(
    'finalizacao',
    [
      linha('titulo maior centro', protocolo),
      linha('titulo justificado', frase(questionario, usuario)),
      linha('titulo centro', negrito(descricao)),
      dado(
        'Período:',
        `${dataHora(dataInicial)} a ${dataHora(dataFinal)} <span class="brasilia">(Horário de Brasília)</span>`,
      ),
      especialDataFinal && especialPorcentagem
        ? dado(
            'Data Final:',
            `<b>${dataHora(especialDataFinal)} valendo ${percentage(especialPorcentagem)}</b> data nota!`,
          )
        : '',
      dado('Status:', texto(situacao?.descricao)),
      mostrarNota
        ? dado(
            'Nota máxima: ',
            `${valorQuestionario ? nota(valorQuestionario) : '-'} <b>Nota obtida:</b> ${notaAluno === null || notaAluno === undefined ? '' : notaEscrita(notaAluno)}`,
          )
        : '',
    ].join(''),
  );
}

const arquivo = (nome: string) => `<a>${texto(nome)}</a>`;

/**
 * Prints an answer by `tipo`: the typed text for 'D' and 'L', the names of the files for 'A', and
 * nothing for others, whose chosen alternative is added by `bloco`. The typed text is escaped, so
 * tags in it appear as they were written.
 */
function respostaDe({tipo, resposta}: Questao): string {
  if (tipo === 'D' || tipo === 'L') {
    const caixa = tipo === 'D' ? 'caixa redacao' : 'caixa';
    return (
      linha('titulo', 'ALTERNATIVAS') + linha('', `<div class="${caixa}">${texto(resposta?.resposta)}</div>`)
    );
  }
  if (tipo !== 'A') return '';
  // A missing upload is stated in words, while a missing file from the teacher just leaves out its
  // row.
  const enviado = resposta?.anexo?.nome;
  const retorno = resposta?.arquivoRetorno?.nome;
  return (
    linha('dado', enviado ? `Arquivo enviado : ${arquivo(enviado)}` : 'Nenhum arquivo enviado.') +
    (retorno ? linha('dado', `Atividade Avaliativa respondida pelo professor: ${arquivo(retorno)}`) : '')
  );
}

/**
 * An annulled question loses its number and its statement, but its answer and the feedback are
 * still printed. The statement, the feedback and the alternative pass through `printedHtml`, since
 * they may contain markup and formulas.
 */
function bloco(questao: Questao): string {
  const {anulada, ordem, descricaoHtml, gabarito, alternativaList, resposta} = questao;
  // Stays undefined when no alternative was chosen, and the row 'RESPOSTA' is then left out. With
  // the alternatives 1 'sim' and 2 'não', an answer of 2 prints just 'não'.
  const escolhida = recordsOf(alternativaList).find(({idAlternativa}) =>
    isSameId(idAlternativa, resposta?.idAlternativa),
  );
  return tabela(
    'questao',
    [
      anulada
        ? linha('anulada', '<b>Atenção!</b> Questão anulada.')
        : linha('titulo', `${ordem}ª QUESTÃO`) +
          linha('enunciado', `<div class="texto">${printedHtml(descricaoHtml ?? '')}</div>`),
      respostaDe(questao),
      gabarito?.resposta
        ? linha(
            '',
            `<hr><b>Retorno do Professor</b><div class="caixa retorno">${printedHtml(gabarito.resposta)}</div>`,
          )
        : '',
      escolhida
        ? `<tr><th class="titulo resposta">RESPOSTA: </th><td class="alternativa" colspan="3">${printedHtml(escolhida.descricao ?? '')}</td></tr>`
        : '',
    ].join(''),
  );
}

/**
 * Before the start there is nothing to confirm, so the dates stand alone, without student or
 * questions. A status other than the three named here gives an empty text, and the page then shows
 * just the logo.
 */
function conteudo(questionario: Questionario, questoes: readonly Questao[], usuario: Usuario): string {
  const codigo = questionario.situacao?.codigo;
  if (codigo === SituacaoQuestionario.NAO_INICIADO) return inicio(questionario);
  if (codigo !== SituacaoQuestionario.ABERTO && codigo !== SituacaoQuestionario.ENCERRADO) return '';
  // Sorted by `ordem`, so the receipt doesn't depend on the order in which the questions are
  // passed in.
  return finalizacao(questionario, usuario) + emOrdem(questoes).map(bloco).join('');
}

/**
 * The styles are written into the page, but the logo is only linked, so it has to be fetched when
 * the page is rendered.
 */
export const comprovanteHtml = (
  questionario: Questionario,
  questoes: readonly Questao[],
  usuario: Usuario,
): string => `<!doctype html>
<html lang="pt-BR">
<head>
<meta charset="utf-8">
<title>Drovenalia - Ensino a Distância</title>
<style>${estilo}</style>
</head>
<body>
${tabela('', `<tr><td><img alt="Drovenalia" height="60" src="${EnvironmentConfig.baseNorvelStatic}/images/logo-drovenalia.png"></td></tr>`)}
${conteudo(questionario, questoes, usuario)}
</body>
</html>`;
