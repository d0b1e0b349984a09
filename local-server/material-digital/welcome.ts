/*
 * Answers GET /bem-vindo with one HTML page. The page is put together once, when the module loads,
 * from pairs of title and text, so requests get the same string.
 */
import {answer, type Answers} from '../call.ts';

/**
 * Each pair becomes one section of 600px, so these four give 2400px. The texts enter the markup as
 * they are, so write & or < as entities.
 */
const partes = [
  ['Olá, calouro!', 'Aqui começa a sua graduação a distância.'],
  ['Como você vai estudar', 'As aulas ficam no Norvel: assista quando e onde quiser.'],
  ['Quem acompanha você', 'O mediador responde às suas dúvidas em cada disciplina.'],
  ['As suas provas', 'Agende a data e o polo com antecedência.'],
];

/** High enough that it must be scrolled. */
const boasVindas = `<!doctype html><html lang="pt-BR"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>Boas-vindas</title>
<style>body{margin:0;font-family:sans-serif;color:#fff}section{box-sizing:border-box;height:600px;padding:48px 24px}
section:nth-of-type(odd){background:#013257}section:nth-of-type(even){background:#005387}</style>
${partes.map(([titulo, texto]) => `<section><h1>${titulo}</h1><p>${texto}</p></section>`).join('\n')}</html>`;

export default {
  'GET /bem-vindo': () => answer(200, boasVindas, {'Content-Type': 'text/html; charset=utf-8'}),
} satisfies Answers;
