/*
 * Plays the messaging between a student and the mediators: listing conversations, reading and
 * writing in them, starting and closing them. The mediator's side is a queue of actions, which
 * atualizadas carries out on the stored conversations before a handler looks at them. Listing,
 * reading, replying and closing all pass through it, either directly or by way of conversaDe.
 * Attachments are placed in the shared file list, and messages refer to them by id.
 */
import type {
  CategoriaCombo,
  Conversa,
  FinalizacaoAtendimento,
  MensagemConversa,
  NovaConversaMediador,
  NovaMensagem,
} from '../../../App/api/main/atendimentoTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {mp3, pdf} from '../../documents.ts';
import {sharedState, state} from '../../state.ts';
import type {World} from '../../world.ts';
import {arquivos} from '../files/attachments.ts';

/**
 * The messages are kept inside the conversation. The list request strips them and sends just the
 * date of the last one.
 */
interface Atendimento extends Conversa {
  mensagens: MensagemConversa[];
  finalizada?: boolean;
  nota?: number;
  nota2?: number;
}

/**
 * An action may carry a message, a request to close the conversation, or both.
 */
interface AcaoDoMediador extends Partial<NovaMensagem> {
  idConversa: number;
  finaliza?: boolean;
}

const MEDIADOR = 'MED001';
const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

/**
 * guardar picks the content type and the generator from here, so a file name with another
 * extension makes it fail.
 */
const tipos: Record<string, [tipo: string, make: (nome: string) => Buffer]> = {
  mp3: ['audio/mpeg', mp3],
  pdf: ['application/pdf', pdf],
};

/**
 * Stores a generated file and returns the two fields that tie a message to it, ready to be passed
 * as the last argument of mensagem. "Lista 3 resolvida.pdf" gets the extension "pdf" and thus a
 * PDF as its content.
 */
function guardar(world: World, nmOriginalArquivo: string) {
  const cdExtensao = nmOriginalArquivo.split('.').pop()!.toLowerCase();
  const [tipo, make] = tipos[cdExtensao];
  const id = world.nextId();
  world.shared(arquivos).push({
    id,
    cdHash: `mensagem${id}`,
    dsPath: 'arquivo-geral',
    cdExtensao,
    nmOriginalArquivo,
    tipo,
    bytes: make(nmOriginalArquivo),
  });
  return {idCentralAnexo: id, nmOriginalArquivo};
}

function mensagem(
  world: World,
  cdUser: string,
  text: string,
  idade = 0,
  more: Partial<MensagemConversa> = {},
) {
  // idade is the message's age in milliseconds, so 12 * MINUTE dates it twelve minutes before now.
  const date = world.now() - idade;
  return {id: world.nextId(), text, date, group: date, cdUser, ...more};
}

const outros = [
  ['ALINE MOREIRA PRADO', 'Dúvida de conteúdo'],
  ['BRUNO CARDOSO', 'Dúvida da aula'],
  ['CARLA NUNES DE ALBUQUERQUE CAVALCANTI', 'Avaliação'],
  ['DIEGO FARIAS', 'Dúvida de conteúdo'],
  ['ELAINE BARBOSA', 'Material de estudo'],
  ['FELIPE TAVARES', 'Dúvida da aula'],
  ['GISELE RAMOS', 'Avaliação'],
  ['HEITOR PAIVA', 'Dúvida de conteúdo'],
  ['IVONE SALES', 'Dúvida da aula'],
  ['JORGE LACERDA', 'Material de estudo'],
  ['KÁTIA BRITO', 'Avaliação'],
  ['LUCAS VIDAL', 'Dúvida de conteúdo'],
  ['MARINA COUTO', 'Dúvida da aula'],
  ['NATÁLIA REIS', 'Dúvida de conteúdo'],
];

/**
 * Messages are written oldest first, because other code takes the last one as the newest and
 * getConversa selects by id. They get their ids before their conversation does, since arguments
 * are evaluated before nova runs.
 */
export const conversas = state<Atendimento[]>('conversas', ({conta, world}) => {
  const aluno = conta.cdUsuario;
  const nova = (aba: string, nmDestinatario: string, nmCategoria: string, mensagens: MensagemConversa[]) => ({
    id: world.nextId(),
    aba,
    nmDestinatario,
    nmCategoria,
    nLida: 0,
    solicitaFinalizar: false,
    mensagens,
  });
  const comArquivos = nova('ATIVA', 'RENATA SOUZA LIMA', 'Dúvida da aula', [
    mensagem(world, aluno, '<p>Bom dia! Não entendi a regra da cadeia da aula 3.</p>', DAY + 90 * MINUTE),
    mensagem(
      world,
      MEDIADOR,
      '<p>Olá! Gravei uma <b>explicação em áudio</b> e anexei a lista resolvida.</p>',
      DAY + 30 * MINUTE,
      guardar(world, 'explicacao.mp3'),
    ),
    mensagem(
      world,
      MEDIADOR,
      '<p>Aqui está a lista.</p>',
      12 * MINUTE,
      guardar(world, 'Lista 3 resolvida.pdf'),
    ),
    mensagem(world, MEDIADOR, '<p>Qualquer dúvida, é só escrever.</p>', 10 * MINUTE),
  ]);
  const audioExpirado = nova('ATIVA', 'MARCOS TEIXEIRA', 'Dúvida de conteúdo', [
    mensagem(world, MEDIADOR, '<p>Segue a resposta em áudio.</p>', DAY, {
      ...guardar(world, 'resposta.mp3'),
      flAudioExpirado: true,
    }),
  ]);
  // The generated conversations grow older by a day each: the newest message is two days old in
  // the first and three in the second. Those at positions 1, 6 and 11 have one unread message.
  return [
    {...comArquivos, nLida: 2},
    audioExpirado,
    ...outros.map(([nome, categoria], posicao) => ({
      ...nova('ATIVA', nome, categoria, [
        mensagem(
          world,
          aluno,
          '<p>Olá, preciso de ajuda com a atividade da semana.</p>',
          (posicao + 3) * DAY,
        ),
        mensagem(world, MEDIADOR, '<p>Claro! Em qual questão?</p>', (posicao + 2) * DAY),
      ]),
      nLida: posicao % 5 === 1 ? 1 : 0,
    })),
    nova('AVISO', 'COORDENAÇÃO DO CURSO', 'Comunicado', [
      mensagem(
        world,
        MEDIADOR,
        '<p>As inscrições para a <b>semana acadêmica</b> estão abertas.</p>',
        4 * DAY,
      ),
    ]),
    {
      ...nova('HISTORICO', 'PAULO HENRIQUE DIAS', 'Avaliação', [
        mensagem(world, aluno, '<p>Quando sai a nota da prova?</p>', 40 * DAY),
        mensagem(world, MEDIADOR, '<p>Na próxima segunda-feira.</p>', 39 * DAY),
      ]),
      finalizada: true,
    },
  ];
});

/** Added by tests, and carried out when the student's conversations are next requested. */
export const mediadores = state<AcaoDoMediador[]>('mediadores', () => []);

export const categorias = sharedState<CategoriaCombo[]>('categorias', () => [
  {id: 11, nmCategoria: 'Dúvida de conteúdo', flUrlVideo: false, flTempoVideo: false},
  {id: 12, nmCategoria: 'Dúvida da aula', flUrlVideo: true, flTempoVideo: true},
  {id: 13, nmCategoria: 'Financeiro', flUrlVideo: false, flTempoVideo: true},
]);

/**
 * Emptying the queue with splice makes sure that each action is carried out once. An action for an
 * unknown conversation is dropped. One without text can ask for closure, but adds no message and
 * leaves the unread count alone.
 */
function atualizadas({world, of}: Call): Atendimento[] {
  const todas = of(conversas);
  for (const {idConversa, finaliza, text = '', ...anexo} of of(mediadores).splice(0)) {
    const conversa = todas.find(({id}) => id === idConversa);
    if (!conversa) continue;
    if (finaliza) conversa.solicitaFinalizar = true;
    if (!text) continue;
    conversa.mensagens.push(mensagem(world, MEDIADOR, text, 0, anexo));
    conversa.nLida = (conversa.nLida ?? 0) + 1;
  }
  return todas;
}

/**
 * Ids are compared as text, since they come both from the path and from a request body.
 */
function conversaDe(call: Call, idConversa: unknown): Atendimento {
  const conversa = atualizadas(call).find(({id}) => String(id) === String(idConversa));
  if (!conversa) throw answer(404, {message: 'Conversa não encontrada'});
  return conversa;
}

/**
 * A conversation without messages counts as date 0 and is sorted behind the others.
 */
const ultimaData = ({mensagens}: Atendimento) => Number(mensagens.at(-1)?.date ?? 0);

export default {
  listarMensagens: call => {
    const {query} = call;
    // notReadOnly works by its mere presence, whatever its value. pageOffset is the end of the
    // page and not its length: 10 and 20 give the conversations at positions 10 to 19. Sorting
    // leaves the stored order alone, because filter has already made a new list.
    return atualizadas(call)
      .filter(({aba, nLida}) => aba === query.get('aba') && (!query.has('notReadOnly') || nLida))
      .sort((a, b) => ultimaData(b) - ultimaData(a))
      .slice(Number(query.get('startIndex')), Number(query.get('pageOffset')))
      .map(({mensagens, ...conversa}) => ({...conversa, dtTexto: mensagens.at(-1)?.date}));
  },
  postMensagem: call => {
    const {world, aluno, body, shared, of} = call;
    const {listaDestinatario, idCategoria, texto, idCentralAnexo, nmOriginalArquivo} =
      body<NovaConversaMediador>();
    // Without a file id the name is left out as well, so the message has no attachment fields at
    // all.
    const anexo = idCentralAnexo ? {idCentralAnexo, nmOriginalArquivo} : {};
    // Only the first recipient names the conversation. An unknown category leaves nmCategoria
    // undefined.
    of(conversas).push({
      id: world.nextId(),
      aba: 'ATIVA',
      nmDestinatario: listaDestinatario[0].nome,
      nmCategoria: shared(categorias).find(({id}) => id === idCategoria)?.nmCategoria,
      nLida: 0,
      solicitaFinalizar: false,
      mensagens: [mensagem(world, aluno.conta.cdUsuario, texto, 0, anexo)],
    });
  },
  /** The last entry is no message: it tells whether the conversation is closed, or is to be closed. */
  getConversa: call => {
    const conversa = conversaDe(call, call.params.idConversa);
    // The message with the id lastRead is sent again, as the comparison includes it. Without the
    // parameter all messages are sent.
    const lastRead = Number(call.query.get('lastRead') ?? 0);
    // Must come after conversaDe, which may just have added mediator messages and raised the
    // count; they are part of this answer and so are read.
    conversa.nLida = 0;
    const {finalizada = false, solicitaFinalizar} = conversa;
    // finaliza is true both for a closed conversation and for one the mediator wants to close,
    // while finalizada tells the two apart.
    const situacao = {finaliza: finalizada || solicitaFinalizar === true, finalizada};
    return [
      ...conversa.mensagens.filter(({id}) => id >= lastRead),
      {id: call.world.nextId(), tipo: 'finaliza', ...situacao},
    ];
  },
  postConversa: call => {
    const {text, ...anexo} = call.body<NovaMensagem>();
    const nova = mensagem(call.world, call.aluno.conta.cdUsuario, text, 0, anexo);
    conversaDe(call, call.params.idConversa).mensagens.push(nova);
  },
  // Answers the mediator's request to close. Either way the request is settled; if the student
  // declines, the conversation stays in its tab and keeps going. If the student agrees, it moves
  // to HISTORICO together with both grades.
  finalizaAtendimento: call => {
    const {id, finaliza, nota, nota2} = call.body<FinalizacaoAtendimento>();
    const conversa = conversaDe(call, id);
    conversa.solicitaFinalizar = false;
    if (finaliza) Object.assign(conversa, {aba: 'HISTORICO', finalizada: true, nota, nota2});
  },
  comboCategoria: ({shared}) => shared(categorias),
} satisfies Answers<'MainApi'>;
