/*
 * Finds a service request by the id in the query and answers with a PDF of its number and status,
 * or with 404.
 */
import {servicosEmAndamento} from '../ava/serviceRequests.ts';
import {answer, type Answers} from '../call.ts';
import {pdf} from '../documents.ts';
import {html} from '../page.ts';

export default {
  /** The address doesn't tell whose request it is, so those of all students are searched. */
  'GET /protocolo/acompanhamento.php': ({world, query}) => {
    // A text that isn't a number becomes NaN, which equals no id, so the search ends in the 404.
    const idProtocolo = Number(query.get('idProtocolo'));
    const contas = world.pessoas.flatMap(({contas}) => contas);
    for (const {cdUsuario} of contas) {
      const aluno = world.aluno(cdUsuario);
      const servico =
        aluno && world.of(servicosEmAndamento, aluno).find(um => um.idProtocolo === idProtocolo);
      // An empty status is printed as "OUTROS".
      if (servico)
        return answer(200, pdf(`Protocolo ${servico.numProtocolo}`, servico.sitProtocolo || 'OUTROS'), {
          'Content-Type': 'application/pdf',
        });
    }
    return html(404, 'Protocolo não encontrado');
  },
} satisfies Answers;
