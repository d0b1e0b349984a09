/** `max-width` keeps content that a teacher has pasted with a fixed width from widening the page. */
export const estilo = `
* { box-sizing: border-box; }
html { color-scheme: light; background: #ffffff; }
body { margin: 0 auto; width: 700px; font-family: Calibri, Arial, sans-serif; font-size: 14px; color: #444444; }
table { width: 700px; border-collapse: collapse; }
td, th { padding: 0; }
img, svg { max-width: 100%; }
.texto { width: 686px; overflow-wrap: anywhere; }
.texto *, .retorno * { max-width: 100%; }
.titulo { padding: 6px; text-align: left; font-size: 16px; color: #283891; border-bottom: 3px solid #2672ec; }
.maior { font-size: 18px; }
.protocolo { color: #3196fc; }
.centro { text-align: center; }
.justificado { text-align: justify; }
.rotulo, .dado { padding: 6px; border: 1px solid #cccccc; background: #ffffff; }
.rotulo { width: 15%; text-align: right; }
.brasilia { color: red; }
.questao { margin-top: 10px; border-bottom: 1px solid #c5c5c5; }
.enunciado, .alternativa, .resposta { padding: 6px; border: 1px solid #ccc; }
.anulada { padding: 10px; background: #f2dede; color: #a94442; }
.resposta { width: 5%; white-space: nowrap; border-bottom: 3px solid #2672ec; }
.alternativa { width: 95%; text-align: left; font-size: 12px; }
.caixa { width: 700px; min-height: 30px; padding: 6px; border: 1px solid #ccc; white-space: pre-wrap; overflow-wrap: anywhere; }
.redacao { min-height: 150px; }
.retorno { width: 678px; min-height: 150px; white-space: normal; background: #f1f1f1; border-color: silver; }
`;
