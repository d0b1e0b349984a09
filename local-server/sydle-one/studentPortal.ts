/*
 * Opens the student portal in two steps. The app first trades an R.A. for an access token, proving
 * itself with the token from the settings; the pages then take that access token from the query
 * and show the name of its owner.
 */
import {answer, type Answers, type Handler} from '../call.ts';
import {html} from '../page.ts';
import {settings} from '../settings.ts';

/**
 * Tokens are created and looked up under this same name, so one issued for another back end opens
 * no page here.
 */
const PORTAL = 'sydle-one-portal';

const pagina =
  (titulo: string): Handler =>
  ({world, query}) => {
    const aluno = world.aluno(world.tokens.ownerOf(query.get('accessToken') ?? '', PORTAL) ?? '');
    return aluno ? html(200, titulo, aluno.pessoa.nome) : html(401, 'Acesso negado');
  };

export default {
  'POST /api/1/webhook-norvel/{pacote}/webhookNorvel/gerarTokenDeAcessoParaAluno': ({
    headers,
    body,
    world,
  }) => {
    if (headers.authorization !== settings.tokenSydleOne) return answer(401, {message: 'Negado'});
    const {ra} = body<{ra: string}>();
    return world.aluno(ra) ? {token: world.tokens.create(PORTAL, ra).token} : answer(404);
  },
  'GET /portal-do-aluno/f/6423491156a91f1e59efa5c1': pagina('Nova solicitação'),
  'GET /portal-do-aluno/f/644a7b3da0c35e45d1827e80/644a7b1c885339581fd34b36/solicitacoes-do-aluno-oculto+minhasSolicitacoesAluno':
    pagina('Minhas solicitações'),
} satisfies Answers;
