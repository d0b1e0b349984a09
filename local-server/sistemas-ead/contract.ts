/*
 * Serves the student's service contract. The GET gives a fixed page; the POST decodes the posted
 * R.A., looks up that student's stored contract and answers with a PDF when the posted id matches
 * it.
 */
import {answer, type Answers, type Call} from '../call.ts';
import {pdf} from '../documents.ts';
import {contratoAssinatura} from '../ava/contract.ts';
import {html, page} from '../page.ts';
import {settings} from '../settings.ts';

/** The app sends the R.A. in Base64, with other characters in place of its own. */
const ra = (enviado: string) =>
  [...Buffer.from(enviado, 'base64').toString()]
    .map(letra => '0123456789-'[settings.tabelaRaContrato.indexOf(letra)] ?? letra)
    .join('');

/**
 * The stored id may be spelled `id_contrato` or `ID_CONTRATO`, so both are tried. An unknown
 * student or another id gets a page with status 200, not an error status.
 */
function contrato({world, form}: Call) {
  const {ra: enviado, id} = form();
  const aluno = world.aluno(ra(enviado?.value ?? ''));
  const {id_contrato, ID_CONTRATO} = aluno ? world.of(contratoAssinatura, aluno) : {};
  if (!aluno || id?.value !== String(id_contrato ?? ID_CONTRATO)) return html(200, 'Contrato não encontrado');
  return answer(200, pdf('Contrato de prestação de serviços', aluno.pessoa.nome), {
    'Content-Type': 'application/pdf',
  });
}

export default {
  'GET /contrato/ava.php': page('Contrato de prestação de serviços', 'Cláusula 1ª. O aluno e a Drovenalia…'),
  'POST /contrato/ava.php': contrato,
} satisfies Answers;
