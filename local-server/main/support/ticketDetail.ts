/*
 * Puts together the detail view of one support ticket from the stored ticket and the helpers that
 * name its area, subject and status.
 */
import {areaDe, assuntoDe, chamados, descricaoDoStatus, diaPorExtenso} from '../../tickets.ts';
import {answer, type Answers} from '../../call.ts';

export default {
  getSae: ({of, params}) => {
    // The route parameter is text and the stored id a number, so without the conversion the strict
    // comparison would not match.
    const chamado = of(chamados).find(({idSolicitacao}) => idSolicitacao === Number(params.idSolicitacao));
    if (!chamado) return answer(404);
    const {idStatus, descricaoSolicitacao, atendimento, comentarios, arquivos} = chamado;
    // The app gets arrays even for single things: the request is one entry, and the handling is
    // one entry or none while nobody has taken it up. Files are cut down to four fields, so others
    // stay on the server.
    return {
      solicitacao: [
        {
          descricaoArea: areaDe(chamado),
          descricaoAssunto: assuntoDe(chamado),
          legenda: null,
          descricaoSolicitacao,
        },
      ],
      atendimento: atendimento
        ? [
            {
              ...atendimento,
              idStatus,
              descricaoStatus: descricaoDoStatus(idStatus),
              dataStatus: diaPorExtenso(chamado.dataAtualizacao),
            },
          ]
        : [],
      comentarios,
      arquivos: arquivos.map(({id, descricao, caminho, tipoUsuario}) => ({
        id,
        descricao,
        caminho,
        tipoUsuario,
      })),
    };
  },
} satisfies Answers<'MainApi'>;
