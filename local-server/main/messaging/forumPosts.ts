/*
 * Answers the requests that list, write, edit, delete, like, bookmark and attach files to forum
 * posts. Posts and comments share one flat list in state, where a comment names its parent in
 * `idRespostaPai`; nesting happens only in the copies that are sent. Handlers reach the list
 * through `postsOf`, which first completes the stored entries, so a new post can be pushed without
 * an id or a time. The lookup helpers throw an answer with an error status, so a handler that
 * continues has a valid post.
 */
import type {
  AnexoForum,
  MarcaResposta,
  RespostaTopico,
  VinculoAnexo,
} from '../../../App/api/main/forumTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {state} from '../../state.ts';
import {arquivos} from '../files/attachments.ts';

const MINUTE = 60_000;

interface Post extends RespostaTopico {
  idTopico: number;
}

export const postsDoForum = state<Post[]>('postsDoForum', ({pessoa, conta, world}) => {
  const proprio = {cdUsuario: conta.cdUsuario, nmUsuario: pessoa.nome};
  // The user code is the first name in lower case: 'BRUNO TAVARES LIMA' becomes 'bruno'.
  const colega = (nmUsuario: string) => ({cdUsuario: nmUsuario.split(' ')[0].toLowerCase(), nmUsuario});
  // `more` is spread last and so wins over the defaults: 7101 becomes a comment on 7004, and 7201
  // moves from topic 711 to 741.
  const post = (
    id: number,
    minutos: number,
    cdUsuario: Post['cdUsuario'],
    dsTexto: string,
    more = {},
  ): Post => ({
    id,
    idTopico: 711,
    idRespostaPai: null,
    cdUsuario,
    dsTexto,
    dhInsert: world.now() - minutos * MINUTE,
    nrCurtida: 0,
    ...more,
  });
  return [
    post(
      7001,
      4000,
      colega('BRUNO TAVARES LIMA'),
      '<p>No velocímetro: a velocidade num <i>instante</i>.</p>',
      {
        nrCurtida: 4,
      },
    ),
    post(7002, 3000, proprio, '<p>Na cobrança de juros compostos cada vez mais seguidos.</p>', {
      idRespostaNota: {nrNota: 8.5},
      notaCalculada: 10,
    }),
    post(7003, 2000, colega('DANIELA ROCHA'), '<p>Na inclinação de uma rampa.</p>', {
      respostaAnexoList: [
        {
          id: 51,
          idCentralArquivo: {
            id: 151,
            nmOriginalArquivo: 'rampa.pdf',
            cdHash: 'rampa-51',
            cdExtensao: 'pdf',
            dsPath: 'resposta-topico',
          },
        },
      ],
    }),
    post(
      7004,
      1000,
      colega('EDUARDO MENDES FARIA'),
      '<p>No resfriamento do café: ele tende à temperatura da sala.</p>',
    ),
    post(7005, 40, proprio, '<p>Na dose de um remédio que se acumula no corpo.</p>'),
    post(7006, 12, proprio, '<p>Na aproximação de π por polígonos.</p>'),
    post(7007, 5, proprio, '<p>Na soma 1/2 + 1/4 + 1/8 + …</p>'),
    post(7101, 900, colega('DANIELA ROCHA'), '<p>Boa! E depois que ele esfria?</p>', {idRespostaPai: 7004}),
    post(7102, 8, colega('BRUNO TAVARES LIMA'), '<p>Arquimedes fazia assim.</p>', {idRespostaPai: 7006}),
    post(7201, 7000, colega('EDUARDO MENDES FARIA'), '<p>Oi, turma! Falo de Recife.</p>', {idTopico: 741}),
    post(7301, 600, colega('FERNANDA ALVES'), '<p>Em relatórios que só leem.</p>', {idTopico: 811}),
  ];
});

/** Fills in what the posts lack that a test has added. */
function postsOf({of, world}: Call, idTopico?: string): Post[] {
  // The gaps are filled on the stored objects themselves, so an id given during one read is still
  // the same in the next. `??=` leaves values such as 0 likes alone.
  const posts = of(postsDoForum);
  for (const post of posts) {
    post.id ??= world.nextId();
    post.dhInsert ??= world.now();
    post.cdUsuario ??= {cdUsuario: 'gustavo', nmUsuario: 'GUSTAVO PEREIRA NUNES'};
    post.idRespostaPai ??= null;
    post.nrCurtida ??= 0;
  }
  // Without a topic the caller gets the stored array itself, which `deleteForumResposta` needs for
  // its splice. With a topic it gets a new array holding the same post objects. Ids are compared
  // as text because the topic comes from the path.
  return idTopico ? posts.filter(post => String(post.idTopico) === idTopico) : posts;
}

/**
 * Copies the post, so the nested list never enters the state. Only direct children are added, and
 * they go out as stored, without a `respostaList` of their own.
 */
const complete = (call: Call, post: Post): Post => ({
  ...post,
  respostaAnexoList: post.respostaAnexoList ?? [],
  respostaList: postsOf(call).filter(({idRespostaPai}) => idRespostaPai === post.id),
});

/**
 * Comparing as text lets '7001' from a path match the number 7001 from a body. An undefined id
 * finds nothing and ends in the 404.
 */
function find(call: Call, id: unknown): Post {
  const found = postsOf(call).find(post => String(post.id) === String(id));
  if (!found) throw answer(404, {message: 'Resposta não encontrada'});
  return found;
}

/**
 * A missing post gives 404 before ownership is looked at; 403 means that it exists but belongs to
 * someone else.
 */
function findOwn(call: Call, id: unknown): Post {
  const found = find(call, id);
  if (found.cdUsuario?.cdUsuario !== call.owner) throw answer(403, {message: 'A resposta é de outro aluno'});
  return found;
}

/**
 * Pages count from 1, and the `offset` parameter is the page size. Topic 711 starts with seven
 * top-level posts, so page 2 with offset 3 slices from 3 to 6 and gives 7004, 7003 and 7002, with
 * a total of 7. If both parameters are absent they become 0 and the list is empty, though the
 * total still counts.
 */
function page(call: Call, belongs: (post: Post) => boolean) {
  const [number, size] = ['page', 'offset'].map(name => Number(call.query.get(name)));
  // Comments are left out here because `complete` puts them under their parent. Newest come first,
  // and posts of the same millisecond fall back to the higher id. Sorting touches only the
  // filtered array, not the stored order.
  const respostas = postsOf(call, call.params.idTopico)
    .filter(post => !post.idRespostaPai && belongs(post))
    .sort((a, b) => Number(b.dhInsert) - Number(a.dhInsert) || b.id - a.id);
  return {
    listData: respostas.slice((number - 1) * size, number * size).map(post => complete(call, post)),
    totalRegisters: respostas.length,
  };
}

type Marca = 'idRespostaCurtida' | 'idRespostaMarcado';

/**
 * A post holds one mark of each kind, so a second attempt gives 409. The returned id belongs to
 * the mark, not to the post, and is the one `desmarcar` expects.
 */
function marcar(call: Call, marca: Marca) {
  const post = find(call, call.body<MarcaResposta>().idResposta.id);
  if (post[marca]) throw answer(409, {message: 'Já marcada'});
  const id = call.world.nextId();
  post[marca] = {id, cdUsuario: call.owner};
  return {post, id};
}

function desmarcar(call: Call, marca: Marca): Post {
  const post = postsOf(call).find(one => String(one[marca]?.id) === call.params.id);
  if (!post) throw answer(404, {message: 'Não há essa marca'});
  // Clearing the field lets `marcar` accept the post again.
  post[marca] = null;
  return post;
}

export default {
  getForumDiscussoes: call => page(call, () => true),
  getForumDiscussoesMarcadas: call => page(call, ({idRespostaMarcado}) => Boolean(idRespostaMarcado)),
  // Unlike the paged lists, this one includes the student's comments, in stored order and without
  // a total.
  getForumMinhasParticipacoes: call =>
    postsOf(call, call.params.idTopico)
      .filter(({cdUsuario}) => cdUsuario?.cdUsuario === call.owner)
      .map(post => complete(call, post)),

  saveForumResposta: call => {
    const {idTopico, dsTexto, idRespostaPai} = call.body<Post>();
    if (!dsTexto) throw answer(400, {message: 'O texto está vazio'});
    // Called only for its 404, so that a comment on an unknown parent is refused before anything
    // is stored.
    if (idRespostaPai) find(call, idRespostaPai);
    const cdUsuario = {cdUsuario: call.owner, nmUsuario: call.aluno.pessoa.nome};
    // The pushed entry has no id, time or like count yet. The `postsOf` call below adds them, and
    // `at(-1)` finds the entry because push put it last.
    call.of(postsDoForum).push({idTopico, dsTexto, idRespostaPai, cdUsuario} as Post);
    return answer(201, complete(call, postsOf(call).at(-1) as Post));
  },
  saveForumRespostaUpdate: call => {
    const post = findOwn(call, call.params.id);
    post.dsTexto = call.body<Post>().dsTexto;
    return complete(call, post);
  },
  deleteForumResposta: call => {
    const post = findOwn(call, call.params.id);
    const posts = postsOf(call);
    // If the parent went, its comments would stay in the list but disappear from the pages, which
    // show comments only beneath a parent.
    if (posts.some(({idRespostaPai}) => idRespostaPai === post.id))
      throw answer(409, {message: 'A resposta tem comentários'});
    posts.splice(posts.indexOf(post), 1);
    return answer(204);
  },

  saveRespostaCurtida: call => {
    const {post, id} = marcar(call, 'idRespostaCurtida');
    // The count includes likes from others: 7001 goes from 4 to 5, and removing the like brings it
    // back to 4.
    post.nrCurtida = (post.nrCurtida ?? 0) + 1;
    return {id};
  },
  deleteRespostaCurtida: call => {
    const post = desmarcar(call, 'idRespostaCurtida');
    post.nrCurtida = (post.nrCurtida ?? 1) - 1;
  },
  saveRespostaMarcado: call => ({id: marcar(call, 'idRespostaMarcado').id}),
  deleteRespostaMarcado: call => void desmarcar(call, 'idRespostaMarcado'),

  vincularAnexo: call => {
    const {idResposta, idCentralArquivo} = call.body<VinculoAnexo>();
    const post = findOwn(call, idResposta.id);
    const arquivo = call.shared(arquivos).find(({id}) => id === idCentralArquivo.id);
    if (!arquivo) throw answer(404, {message: 'Arquivo não encontrado'});
    const {id, cdHash, dsPath, cdExtensao, nmOriginalArquivo, bytes} = arquivo;
    // The attachment gets its own id beside the file's, and deletion goes by the attachment's. The
    // file's content stays out of the answer; only its length is sent.
    const anexo: AnexoForum = {
      id: call.world.nextId(),
      idCentralArquivo: {id, cdHash, dsPath, cdExtensao, nmOriginalArquivo, tamanhoArquivo: bytes.length},
    };
    post.respostaAnexoList = [...(post.respostaAnexoList ?? []), anexo];
    return anexo;
  },
  deleteAnexoResposta: call => {
    const temAnexo = (post: Post) => post.respostaAnexoList?.some(({id}) => String(id) === call.params.id);
    // If no post has the attachment, the id is undefined and `findOwn` throws 404. Attachment 51
    // sits on a post by 'daniela', so any other student gets 403.
    const post = findOwn(call, postsOf(call).find(temAnexo)?.id);
    post.respostaAnexoList = post.respostaAnexoList?.filter(({id}) => String(id) !== call.params.id);
  },
} satisfies Answers<'MainApi'>;
