/*
 * Plays the enrolment steps of a candidate: uploading documents, choosing how to pay, paying by
 * card and fetching the boleto. Uploads and card payments are written into shared records, keyed
 * by the candidate, that are declared in the candidate back end or here. The payment page leads on
 * to the other two routes: its card form posts to `cartao.php`, and its other form carries the
 * code that `gera_boleto.php` accepts.
 */
import {answer, type Answers, type Call} from '../call.ts';
import {aproveitamentos, comprovantes, mensalidadesPagas, selfies} from '../candidato/enrolment.ts';
import {pdf} from '../documents.ts';
import {html, page} from '../page.ts';
import {settings} from '../settings.ts';
import {sharedState} from '../state.ts';

const HTML = {'Content-Type': 'text/html; charset=utf-8'};

/**
 * One entry per accepted upload, each a list of pairs of field name and text.
 */
export const envios = sharedState<[string, string][][]>('envios', () => []);

function receber({shared, fields, form}: Call) {
  const {Token, candidato} = form();
  // The token posted with the upload tells which kind of document it is, so the three tokens in
  // the settings must differ.
  const registros = {
    [settings.tokenUploadAproveitamento]: () => {
      // Base64 can contain "+", "/" and "=", which have a meaning of their own in an address, so
      // the code is percent-encoded.
      const criptCode = encodeURIComponent(
        Buffer.from(`aproveitamento ${candidato.value}`).toString('base64'),
      );
      shared(aproveitamentos)[candidato.value] = {situacao: 'ABERTO', criptCode};
    },
    [settings.tokenUploadComprovanteVinculo]: () => {
      shared(comprovantes)[candidato.value] = {stAnalise: 'AGUARDANDO ANALISE'};
    },
    [settings.tokenUploadTroteDoBem]: () => {
      shared(selfies)[candidato.value] = {stAnalise: 'AGUARDANDO ANALISE'};
    },
  };
  const registrar = registros[Token?.value];
  // An unknown token stores nothing, and its message lies inside `data`, while that of a
  // successful upload is at the top level.
  if (!registrar) return {data: {message: 'Envio não autorizado.'}};
  registrar();
  // Files are kept as a description without their bytes, for example "rg.pdf (application/pdf,
  // 2048 bytes)". Plain fields keep their value.
  shared(envios).push(
    fields().map(({name, value, fileName, type, bytes}) => [
      name,
      fileName === undefined ? value : `${fileName} (${type}, ${bytes.length} bytes)`,
    ]),
  );
  return {message: 'Documentos enviados com sucesso! Aguarde a análise.'};
}

const PREFIXO_DO_INSCRITO = '77';

function pagamento({form, origin}: Call) {
  const {candidato, formaPagamento} = form();
  // Leaves just the digits: "123.456-7" becomes "1234567", and the boleto form then carries
  // `codInscrito` "771234567".
  const numero = candidato.value.replace(/\D/g, '');
  const pagina =
    formaPagamento.value === 'CARTAO'
      ? `<form method="post" action="${origin}/sistemas-ead/portal/boleto/cartao.php">
<input type="hidden" name="candidato" value="${numero}">
<p><label>Número do cartão <input name="cartao" inputmode="numeric"></label></p><button>Pagar</button></form>`
      : `<form><input type='hidden' name='ultimoBoleto' value='0'><input type='hidden' value='${PREFIXO_DO_INSCRITO}${numero}' name='codInscrito'><input type='submit' value='Gerar'></form>`;
  return answer(
    200,
    `<!doctype html><html lang="pt-BR"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Pagamento</title><body><h1>Primeira mensalidade</h1>${pagina}</body></html>`,
    HTML,
  );
}

export default {
  'POST /portal/api/index.php': receber,
  'POST /portal/boleto/boleto.php': pagamento,
  'POST /portal/boleto/cartao.php': ({shared, form}) => {
    const {candidato, cartao} = form();
    // A missing or empty card number is refused before anything is stored, so the payment can be
    // tried again.
    if (!cartao?.value) return html(200, 'Pagamento recusado', 'Confira o número do cartão.');
    // The presence of the key marks the payment, hence the empty object. Coming from the form
    // above, the key is the number without punctuation.
    shared(mensalidadesPagas)[candidato.value] = {};
    return html(200, 'Pagamento aprovado', 'Você já pode fechar esta página.');
  },
  'GET /pseletivo/boleto/gera_boleto.php': ({query}) => {
    const codInscrito = query.get('codInscrito') ?? '';
    // A missing code has become an empty string, which fails this test too.
    if (!codInscrito.startsWith(PREFIXO_DO_INSCRITO)) return html(200, 'Inscrito não encontrado');
    return answer(200, pdf('Boleto da primeira mensalidade', `Inscrito ${codInscrito}`), {
      'Content-Type': 'application/pdf',
    });
  },
  'GET /portal/relatorioPhp/APROVEITAMENTO_ESTUDOS/REL_APROVEITAMENTO_ESTUDO_ACOMPANHAMENTO_ANALISE.php':
    page('Análise do aproveitamento de estudos'),
} satisfies Answers;
