/*
 * Renders a table of HTML samples through HtmlView, one section per entry, then shows typed text
 * and an embedded page again with typedBy set to "aluno". The last section feeds some of the same
 * samples, wrapped as alternatives, to a multiple-choice question whose chosen position lives in
 * this page's state. The samples cover formulas, tables, images, pasted markup and scripts.
 */
import {useState} from 'react';

import {QuestaoObjetivaComponent} from '@/features/exams/public/QuestaoObjetivaComponent';
import {HtmlView} from '@/shared/html/HtmlView';
import {arquivoLocal} from '../arquivoLocal';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

const EXEMPLOS: Record<string, string> = {
  Texto: `<h3>Fórum da unidade 2</h3>
    <p>Água é H<sub>2</sub>O; a área é de 25 m<sup>2</sup>. <b>Negrito</b>, <i>itálico</i> e
    <a href="https://norvel.example/biblioteca">um link para a biblioteca</a>.</p>
    <ul><li>Leia o capítulo 3</li><li>Responda às questões, com <u>justificativa</u>, em até dez linhas</li></ul>`,
  'Cores coladas de outro programa': `<p><span style="color: #000000; background-color: #ffffff">Preto no branco.</span>
    <span style="color: rgb(0, 0, 0)">Preto sem fundo.</span>
    <span style="color: red">Analise o termo em vermelho.</span></p>`,
  Fórmulas: `<p>Se !@a^2 + b^2 = c^2@! então !@\\frac{a}{c} < 1@!, e a média é !@\\bar{x}@!.</p>
    !!@x = \\frac{-b \\pm \\sqrt{b^2 - 4ac}}{2a}@!!
    <p>A matriz !@\\begin{pmatrix}1&2\\\\3&4\\\\5&6\\end{pmatrix}@! tem três linhas. A reação é !@\\ce{2H2 + O2 -> 2H2O}@!.
    Há !@n!@! ordens. Uma fórmula com erro mostra o seu texto: !@\\frac{a@!.</p>
    !!@\\sum_{i=1}^{n} i^2 = 1 + 4 + 9 + 16 + 25 + 36 + 49 + 64 + 81 + 100 + 121 + 144 + \\dots + n^2@!!`,
  'Alternativa com texto de estilo': '<p>position: absolute; width: 50%; color: red;</p>',
  Tabela: `<table><tr><th colspan="2">Consumo por mês</th><th>Total</th></tr>
    <tr><td rowspan="2">Água</td><td>Janeiro</td><td>12 m<sup>3</sup></td></tr>
    <tr><td>Fevereiro</td><td>!@\\frac{3}{4}@! <a href="https://norvel.example">fonte</a></td></tr></table>
    <p>Texto depois da tabela.</p>`,
  'Tabela com um script, que não roda': `<table onclick="alert(1)"><tr><td>Antes<script>document.body.innerHTML = 'INVADIDO'</script>
    <img src="x" onerror="document.body.innerHTML = 'INVADIDO'"></td><td><a href="javascript:alert(1)">link</a></td></tr></table>`,
  Imagem: `<p>Observe a figura:</p><img src="${arquivoLocal('galeria/figura.png')}" width="720" alt="Três discos">
    <p>Texto depois da figura.</p>`,
  'Imagem numa lista': `<ol><li>Um<ul><li><img src="${arquivoLocal('galeria/figura.png')}" width="720" height="720"
    alt="Discos da lista"></li></ul></li></ol>`,
  'Página incorporada': `<iframe src="${arquivoLocal('galeria/video.html')}" width="560"></iframe>`,
  'Colado de um processador de texto': `<p class=MsoNormal style='width:900px'>Um cubo tem
    <st1:metricconverter ProductID="10 cm">10 cm</st1:metricconverter> de aresta.<o:p></o:p></p>
    <xml><w:View>Normal</w:View></xml><center>Qual é o seu volume?</center>
    <div style="width:900px;position:absolute;left:300px">Escreva a resposta em centímetros cúbicos, e também em litros.</div>`,
  'Desenho, MathML e som': `<p>O círculo <svg width="120" height="60" viewBox="0 0 120 60"><circle cx="30" cy="30" r="25" fill="none"
    stroke="black" /><text x="65" y="35">r = 3 cm</text></svg> tem a área
    <math><mi>π</mi><msup><mi>r</mi><mn>2</mn></msup></math>.</p><audio src="${arquivoLocal('galeria/mensagem.mp3')}"></audio>`,
  'Tabela clara': `<table style="background: #FFFFFF"><caption>Preços</caption><tr><td>1</td></tr></table>
    <table><tr bgcolor="#FFFFFF"><td>Branca</td><td style="color: #555">Cinza</td></tr>
    <tr><td>Da página</td><td style="color: #555">Cinza</td></tr></table>`,
};

/**
 * Plain text, not markup: it has line breaks, an indented line, and < signs in 'a<b', '<stdio.h>'
 * and 'i < 3' that a parser could take for tags. Keep the blank line and the indentation, since
 * they are part of the sample.
 */
const DIGITADO = `Bom dia!

Se a<b, por que <stdio.h> não compila?
  for (i = 0; i < 3; i++)`;

/**
 * Two entries are looked up in EXEMPLOS by key. Its Record<string, string> type accepts any key,
 * so renaming 'Tabela' or 'Imagem' there would put undefined here without a type error.
 */
const ALTERNATIVAS = [
  EXEMPLOS.Tabela,
  EXEMPLOS.Imagem,
  '<ol type="I"><li>Um</li><li>Dois</li></ol>',
  '!@\\begin{pmatrix}1&2\\\\3&4\\\\5&6\\end{pmatrix}@!',
];

export default function HtmlPage() {
  // Starts at -1, which is no array position, so no alternative is chosen at first.
  // QuestaoObjetivaComponent gets the setter directly as onEscolher, and what it reports becomes
  // the next posicaoEscolhida.
  const [escolhida, setEscolhida] = useState(-1);
  return (
    <Pagina>
      {Object.entries(EXEMPLOS).map(([titulo, html]) => (
        <Exemplo key={titulo} titulo={titulo}>
          <HtmlView html={html} />
        </Exemplo>
      ))}
      <Exemplo titulo="Texto digitado por um aluno">
        <HtmlView html={DIGITADO} typedBy="aluno" />
      </Exemplo>
      <Exemplo titulo="Página incorporada por um aluno">
        <HtmlView html={EXEMPLOS['Página incorporada']} typedBy="aluno" />
      </Exemplo>
      <Exemplo titulo="Alternativas">
        <QuestaoObjetivaComponent
          alternativas={ALTERNATIVAS.map(dsAlternativa => ({dsAlternativa}))}
          posicaoEscolhida={escolhida}
          onEscolher={setEscolhida}
        />
      </Exemplo>
    </Pagina>
  );
}
