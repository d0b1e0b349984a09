/*
 * Checks what each step of the timeline shows for whole situations, not flag by flag. Simulated
 * server answers go through the real readers, their results are merged, and `etapasDaInscricao`
 * turns them into steps. The text functions of the steps are then run on these and compared in
 * order, so the test guards how the readers, the timeline and the texts fit together.
 */
import type {EtapaTimelineCaptacao} from '../timeline/EtapaTimelineCaptacao';
import {etapasDaInscricao} from '../timeline/etapasDaInscricao';
import {
  lerAproveitamento,
  lerComprovanteVinculo,
  lerMensalidade,
  lerSelfie,
  lerVestibular,
} from '../timeline/lerSituacao';
import type {SituacaoLida} from '../timeline/SituacaoLida';
import {conteudoDoAproveitamento} from './creditTransfer/conteudoDoAproveitamento';
import {conteudoDoComprovante} from './employmentProof/conteudoDoComprovante';
import {situacaoDoVestibular} from './exam/situacaoDoVestibular';
import {mensagemDoPagamento} from './payment/mensagemDoPagamento';

const ADM = 'EGRAD_ADM';
/**
 * In the cases below, this course adds the proof step, so its rows expect four texts where the
 * other course has three.
 */
const SEP = 'EGRAD_SEP';

/**
 * Imitates an answer with one row: the record under "0", next to the number of rows.
 */
const linha = <T extends object>(registro: T) => ({'0': registro, numRows: 1});
/**
 * The second argument tells the reader whether the course is `SEP`. It changes the outcome: "0"
 * and "0" count as a waived exam for `ADM`, but leave the exam open for `SEP`.
 */
const vestibular = (flVestibular: string, flAprovado: string, cdCurso = ADM) =>
  lerVestibular(linha({flVestibular, flAprovado}), cdCurso === SEP);
const aproveitamento = (situacao: string) => lerAproveitamento(linha({situacao}));
const selfie = (stAnalise: string) => lerSelfie(linha({stAnalise}));
const comprovante = (stAnalise: string) => lerComprovanteVinculo(linha({stAnalise}));
/**
 * The number of rows is enough here: one row means a paid fee.
 */
const paga = lerMensalidade({numRows: 1});
/**
 * The state right after the applicant asks for credit transfer, written by hand because it doesn't
 * come from a reader.
 */
const querendo: SituacaoLida = {
  flAproveitamento: true,
  flPedindoAproveitamento: true,
  flAguardandoAproveitamento: true,
};
const feito = vestibular('1', '1');
/**
 * An answer without rows stands for a proof that hasn't been sent yet.
 */
const semComprovante = lerComprovanteVinculo({numRows: 0});

const REALIZADO = 'Vestibular realizado';
const EM_ANALISE =
  'Sua solicitação está em análise. Em breve estaremos exibindo aqui o status de sua solicitação.';

/**
 * Flattens both forms of content, so a keyword such as "FORMULARIO" and a full text can be
 * compared in the same list.
 */
const texto = (conteudo: string | {texto: string}) =>
  typeof conteudo === 'string' ? conteudo : conteudo.texto;
/**
 * Keyed by step id. "PROVA", "SELFIE" and "PAGAMENTO" stand in for the views that the components
 * render when there is no text.
 */
const corpos: Partial<Record<string, (etapa: EtapaTimelineCaptacao) => string>> = {
  VEST: etapa => situacaoDoVestibular(etapa) ?? 'PROVA',
  COMP_VINC: etapa => texto(conteudoDoComprovante(etapa)),
  APROV: etapa => texto(conteudoDoAproveitamento(etapa)),
  // Follows the same order as `EtapaPagamentoComponent`: the message first, then the selfie or the
  // payment.
  PGTO: etapa => mensagemDoPagamento(etapa) ?? (etapa.flPrimeiraMensalidadeGratuita ? 'SELFIE' : 'PAGAMENTO'),
};

// Each row lists the texts in timeline order: exam, proof (for `SEP` only), credit transfer, fee.
// Several rows pin down priorities. With exam and proof both open, the fee names the missing
// proof, not the exam; a selfie under analysis outranks a paid fee. After an accepted proof the
// credit transfer question sits in the proof step, and the step after it shows "NADA".
test.each<[situacao: string, cdCurso: string, lidas: SituacaoLida[], textos: string[]]>([
  ['nothing known', ADM, [], ['Dispensado - não obrigatório', 'PERGUNTA', 'PAGAMENTO']],
  [
    'the exam is open',
    ADM,
    [vestibular('1', '0'), querendo],
    ['PROVA', 'FORMULARIO', 'Não liberado: aguardando realização do vestibular'],
  ],
  [
    'the exam is waived',
    ADM,
    [vestibular('0', '0')],
    ['Vestibular dispensado - não obrigatório', 'PERGUNTA', 'PAGAMENTO'],
  ],
  [
    'credit transfer is wanted',
    ADM,
    [feito, querendo],
    [REALIZADO, 'FORMULARIO', 'Não liberado: aguardando análise do aproveitamento'],
  ],
  [
    'the request is under analysis',
    ADM,
    [feito, querendo, aproveitamento('ABERTO')],
    [REALIZADO, EM_ANALISE, 'Não liberado: aguardando análise do aproveitamento'],
  ],
  [
    'the request is refused',
    ADM,
    [feito, aproveitamento('INDEFERIDO')],
    [REALIZADO, 'RESULTADO', 'PAGAMENTO'],
  ],
  [
    'another one after the refusal',
    ADM,
    [feito, aproveitamento('INDEFERIDO'), querendo],
    [REALIZADO, 'FORMULARIO', 'Não liberado: aguardando análise do aproveitamento'],
  ],
  ['the fee is paid', ADM, [feito, paga], [REALIZADO, 'PERGUNTA', 'Etapa concluída.']],
  [
    'a selfie under analysis, and a paid fee',
    ADM,
    [feito, paga, selfie('AGUARDANDO ANALISE')],
    [REALIZADO, 'PERGUNTA', 'Análise de comprovante da campanha realizada.'],
  ],
  ['an approved selfie', ADM, [feito, selfie('DEFERIDO')], [REALIZADO, 'PERGUNTA', 'Etapa concluída.']],
  [
    'public security, exam and proof open',
    SEP,
    [vestibular('0', '0', SEP), semComprovante],
    [
      'PROVA',
      'Não liberado, aguardando realização e aprovação no vestibular.',
      'Não liberado: aguardando o envio do comprovante de vínculo.',
      'Não liberado: aguardando o envio do comprovante de vínculo.',
    ],
  ],
  [
    'the proof is refused',
    SEP,
    [feito, comprovante('INDEFERIDO')],
    [
      REALIZADO,
      'FORMULARIO',
      'Não liberado: aguardando o envio do comprovante de vínculo.',
      'Não liberado: aguardando o envio do comprovante de vínculo.',
    ],
  ],
  [
    'the proof is under analysis',
    SEP,
    [feito, comprovante('AGUARDANDO ANALISE')],
    [
      REALIZADO,
      EM_ANALISE,
      'Não liberado: aguardando análise do comprovante de vínculo.',
      'Não liberado: aguardando análise do comprovante de vínculo.',
    ],
  ],
  [
    'the proof is accepted',
    SEP,
    [feito, comprovante('DEFERIDO')],
    [REALIZADO, 'PERGUNTA', 'NADA', 'PAGAMENTO'],
  ],
  [
    'public security, credit transfer wanted',
    SEP,
    [feito, comprovante('DEFERIDO'), querendo],
    [REALIZADO, 'PERGUNTA', 'FORMULARIO', 'Não liberado: aguardando análise do aproveitamento'],
  ],
  [
    'public security, fee paid',
    SEP,
    [feito, comprovante('DEFERIDO'), paga],
    [REALIZADO, 'NADA', 'NADA', 'Etapa concluída.'],
  ],
])('what the steps show: %s', (_, cdCurso, lidas, textos) => {
  // Later readings overwrite earlier ones, so their order in a row matters: `querendo` after a
  // refusal reopens the form. An empty list merges into an empty object, the "nothing known" case.
  const etapas = etapasDaInscricao({cdCurso}, Object.assign({}, ...lidas), []);
  // A step whose id isn't in `corpos` adds nothing to the list, whereas a missing or additional
  // step that is in it makes the comparison fail.
  expect(etapas.flatMap(etapa => corpos[etapa.id]?.(etapa) ?? [])).toEqual(textos);
});
