/*
 * Checks the timeline from the server's records up to what the applicant sees, without rendering
 * anything. Records pass through the readers of lerSituacao, their results are merged and given to
 * etapasDaInscricao, and each step is then reduced to one string with its look and its text. The
 * main table compares whole timelines that way, so a changed rule shows up in the steps it
 * affects. Smaller tests cover single readers, the campaigns and the selfie that the server
 * doesn't know of yet.
 */
import {Colors} from '@/theme/Colors';
import {conteudoDoAproveitamento} from '../steps/creditTransfer/conteudoDoAproveitamento';
import {conteudoDoComprovante} from '../steps/employmentProof/conteudoDoComprovante';
import {situacaoDoVestibular} from '../steps/exam/situacaoDoVestibular';
import {mensagemDoPagamento} from '../steps/payment/mensagemDoPagamento';
import {getCorTitulo, isBloqueada} from './corDaEtapa';
import {ditoAoCandidato} from './ditoAoCandidato';
import {mensagemDaMatricula} from './EtapaAlunoMatriculadoComponent';
import {etapasDaInscricao} from './etapasDaInscricao';
import type {EtapaTimelineCaptacao} from './EtapaTimelineCaptacao';
import {
  lerAproveitamento,
  lerComprovanteVinculo,
  lerMensalidade,
  lerSelfie,
  lerVestibular,
} from './lerSituacao';
import type {SituacaoLida} from './SituacaoLida';

const ADM = {cdCurso: 'EGRAD_ADM'};
/**
 * Of the courses used here, this is the one whose steps include the proof of employment, and the
 * exam can't be waived for it by a "0" in flVestibular.
 */
const SEP = {cdCurso: 'EGRAD_SEP'};

/**
 * Names for the looks, so that the tables below can be read. No two entries may be equal, or
 * aspecto would report the first for both.
 */
const ASPECTOS: Record<string, [cdCor: string, icone: string, cor: string, flBloqueada: boolean]> = {
  done: [Colors.white, 'check-circle-outline', Colors.malachite, false],
  claimed: [Colors.white, 'check-circle-outline', Colors.malachite50, false],
  unmarked: [Colors.white, 'check-circle-outline', Colors.transparent, false],
  current: [Colors.amber, 'alert-circle-outline', Colors.amber, false],
  rejected: [Colors.amber, 'alert-circle-outline', Colors.bloodOrange, false],
  locked: [Colors.amber50, 'alert-circle-outline', Colors.amber50, true],
};

function aspecto(etapa: EtapaTimelineCaptacao): string {
  const {cdCor, icone} = getCorTitulo(etapa);
  const visto = JSON.stringify([cdCor, icone.name, icone.color, isBloqueada(etapa)]);
  // Arrays are compared as JSON because equal contents don't make them identical. A look without a
  // name comes back as its raw values, which then appear in the failure message.
  return Object.keys(ASPECTOS).find(nome => JSON.stringify(ASPECTOS[nome]) === visto) ?? visto;
}

/**
 * Imitates an answer with a single record: the row under "0" and its count.
 */
const linha = <T extends object>(registro: T) => ({'0': registro, numRows: 1});
/**
 * The cast lets the tests pass numbers and empty strings as flags. The course matters just for
 * whether it is public security.
 */
const vestibular = (flVestibular: unknown, flAprovado: unknown, {cdCurso} = ADM) =>
  lerVestibular(linha({flVestibular, flAprovado}) as never, cdCurso === 'EGRAD_SEP');
const aproveitamento = (situacao: string) => lerAproveitamento(linha({situacao}));
const selfie = (stAnalise: string) => lerSelfie(linha({stAnalise}));
const comprovante = (stAnalise: string) => lerComprovanteVinculo(linha({stAnalise}));
const paga = lerMensalidade({numRows: 1});
/**
 * Both flags are needed: the credit transfer step takes its flAproveitamento from
 * flPedindoAproveitamento, while the exam and payment steps look at the one that was read.
 * flAguardandoAproveitamento is what locks the payment.
 */
const querendo: SituacaoLida = {
  flAproveitamento: true,
  flPedindoAproveitamento: true,
  flAguardandoAproveitamento: true,
};
const feito = vestibular('1', '1');
/**
 * Not an empty state: it says that the proof is still awaited, which locks the steps after it.
 */
const semComprovante = lerComprovanteVinculo({numRows: 0});

/** Capitals stand for a kind of content, such as a form. */
const corpos: Partial<Record<string, (etapa: EtapaTimelineCaptacao) => string | {texto: string}>> = {
  VEST: etapa => situacaoDoVestibular(etapa) ?? 'PROVA',
  COMP_VINC: conteudoDoComprovante,
  APROV: conteudoDoAproveitamento,
  // The campaign matters only when mensagemDoPagamento has no message for the step.
  PGTO: etapa => mensagemDoPagamento(etapa) ?? (etapa.flPrimeiraMensalidadeGratuita ? 'SELFIE' : 'PAGAMENTO'),
  ALUNO_MAT: mensagemDaMatricula,
};
function corpo(etapa: EtapaTimelineCaptacao): string {
  // INTRO has no entry in corpos and would give an empty text.
  const conteudo = corpos[etapa.id]?.(etapa) ?? '';
  return typeof conteudo === 'string' ? conteudo : conteudo.texto;
}

const FEITO = 'done: Vestibular realizado';
const EM_ANALISE =
  'Sua solicitação está em análise. Em breve estaremos exibindo aqui o status de sua solicitação.';
const SEM_COMPROVANTE = 'locked: Não liberado: aguardando o envio do comprovante de vínculo.';
const COMPROVANTE_EM_ANALISE = 'locked: Não liberado: aguardando análise do comprovante de vínculo.';
const SEM_APROVEITAMENTO = 'locked: Não liberado: aguardando análise do aproveitamento';
const A_PAGAR = 'locked: Aguardando a confirmação do pagamento da primeira mensalidade.';
const QUASE =
  'current: Parabéns! Você receberá os dados de acesso ao ambiente de estudo via e-mail ou poderá acompanhar também aqui pelo Norvel App.';

// Each row gives a situation, the course, the readings in the order in which they arrive, and the
// steps expected from top to bottom. For example, vestibular('0', '0') for ADM means an exam that
// is neither required nor pending. The exam is therefore done as waived, credit transfer is done
// because nobody asked for it, the payment is current, and the last step is locked until a fee is
// paid or a selfie sent.
test.each<[situation: string, curso: typeof ADM, lidas: SituacaoLida[], etapas: string[]]>([
  [
    'nothing is known yet',
    ADM,
    [],
    ['done: Dispensado - não obrigatório', 'done: PERGUNTA', 'current: PAGAMENTO', A_PAGAR],
  ],
  [
    'the exam is to be taken',
    ADM,
    [vestibular('1', '0')],
    [
      'current: PROVA',
      'locked: PERGUNTA',
      'locked: Não liberado: aguardando realização do vestibular',
      A_PAGAR,
    ],
  ],
  [
    'the exam is waived',
    ADM,
    [vestibular('0', '0')],
    ['done: Vestibular dispensado - não obrigatório', 'done: PERGUNTA', 'current: PAGAMENTO', A_PAGAR],
  ],
  ['the exam is passed', ADM, [feito], [FEITO, 'done: PERGUNTA', 'current: PAGAMENTO', A_PAGAR]],
  [
    'credit transfer is wanted',
    ADM,
    [feito, querendo],
    [FEITO, 'current: FORMULARIO', SEM_APROVEITAMENTO, A_PAGAR],
  ],
  [
    'credit transfer is wanted before anything is known of the exam',
    ADM,
    [querendo],
    ['unmarked: Dispensado - não obrigatório', 'current: FORMULARIO', SEM_APROVEITAMENTO, A_PAGAR],
  ],
  [
    'the request is under analysis',
    ADM,
    [feito, querendo, aproveitamento('ABERTO')],
    [FEITO, `current: ${EM_ANALISE}`, SEM_APROVEITAMENTO, A_PAGAR],
  ],
  [
    'the request was refused',
    ADM,
    [feito, aproveitamento('INDEFERIDO')],
    [FEITO, 'rejected: RESULTADO', 'current: PAGAMENTO', A_PAGAR],
  ],
  [
    'another request after the refusal',
    ADM,
    [feito, aproveitamento('INDEFERIDO'), querendo],
    [FEITO, 'rejected: FORMULARIO', SEM_APROVEITAMENTO, A_PAGAR],
  ],
  [
    'the request was granted',
    ADM,
    [feito, aproveitamento('DEFERIDO')],
    [FEITO, 'done: RESULTADO', 'current: PAGAMENTO', A_PAGAR],
  ],
  [
    'the request was granted while the screen was open',
    ADM,
    [feito, querendo, aproveitamento('ABERTO'), aproveitamento('DEFERIDO')],
    [FEITO, 'done: RESULTADO', 'current: PAGAMENTO', A_PAGAR],
  ],
  ['the first fee is paid', ADM, [feito, paga], [FEITO, 'done: PERGUNTA', 'done: Etapa concluída.', QUASE]],
  [
    'a selfie is under analysis, and the fee paid',
    ADM,
    [feito, paga, selfie('AGUARDANDO ANALISE')],
    [FEITO, 'done: PERGUNTA', 'done: Análise de comprovante da campanha realizada.', QUASE],
  ],
  [
    'a selfie was accepted',
    ADM,
    [feito, selfie('DEFERIDO')],
    [FEITO, 'done: PERGUNTA', 'done: Etapa concluída.', QUASE],
  ],
  [
    'a selfie was accepted before the exam is passed',
    ADM,
    [vestibular('1', '0'), selfie('DEFERIDO')],
    ['current: PROVA', 'locked: PERGUNTA', 'claimed: Etapa concluída.', QUASE],
  ],
  [
    'public security, nothing done yet',
    SEP,
    [vestibular('0', '0', SEP), semComprovante],
    [
      'current: PROVA',
      'locked: Não liberado, aguardando realização e aprovação no vestibular.',
      SEM_COMPROVANTE,
      SEM_COMPROVANTE,
      A_PAGAR,
    ],
  ],
  [
    'no proof of employment was sent',
    SEP,
    [feito, semComprovante],
    [FEITO, 'current: FORMULARIO', SEM_COMPROVANTE, SEM_COMPROVANTE, A_PAGAR],
  ],
  [
    'the proof is under analysis',
    SEP,
    [feito, comprovante('AGUARDANDO ANALISE')],
    [FEITO, `current: ${EM_ANALISE}`, COMPROVANTE_EM_ANALISE, COMPROVANTE_EM_ANALISE, A_PAGAR],
  ],
  [
    'the proof was refused',
    SEP,
    [feito, comprovante('INDEFERIDO')],
    [FEITO, 'rejected: FORMULARIO', SEM_COMPROVANTE, SEM_COMPROVANTE, A_PAGAR],
  ],
  [
    'the proof was accepted',
    SEP,
    [feito, comprovante('DEFERIDO')],
    [FEITO, 'done: PERGUNTA', 'done: NADA', 'current: PAGAMENTO', A_PAGAR],
  ],
  [
    'the proof was accepted, and credit transfer is wanted',
    SEP,
    [feito, comprovante('DEFERIDO'), querendo],
    [FEITO, 'done: PERGUNTA', 'current: FORMULARIO', SEM_APROVEITAMENTO, A_PAGAR],
  ],
  [
    'the proof was accepted, and the fee paid',
    SEP,
    [feito, comprovante('DEFERIDO'), paga],
    [FEITO, 'done: NADA', 'done: NADA', 'done: Etapa concluída.', QUASE],
  ],
  ['a course without an exam', {cdCurso: 'EPOS_MBA'}, [vestibular('0', '1')], ['current: PAGAMENTO']],
  [
    'a course without an exam, paid',
    {cdCurso: 'ETEC_ADM'},
    [vestibular('0', '1'), paga],
    ['done: Etapa concluída.'],
  ],
])('what the applicant sees: %s', (_, curso, lidas, vistas) => {
  // Later readings overwrite earlier ones, as when a granted request follows an open one. The
  // fresh target object keeps shared constants such as feito unchanged from row to row. The empty
  // list means that the campaigns were asked for and there are none, so the fee isn't free.
  const etapas = etapasDaInscricao(curso, Object.assign({}, ...lidas), []);
  // INTRO has neither a title nor a body to check. Courses without an exam don't have it, and are
  // left with the payment alone.
  const abaixo = etapas.filter(({id}) => id !== 'INTRO');
  // Comparing the whole array also catches a step that is missing, added or out of order.
  expect(abaixo.map(etapa => `${aspecto(etapa)}: ${corpo(etapa)}`)).toEqual(vistas);
});

// Columns: flVestibular, flAprovado, the course, whether the exam is pending and whether it is
// waived. The rows with "0" and "0" differ only in the course: ADM waives the exam, SEP still
// demands it. An exam that isn't required but is marked as approved counts as waived for both.
test.each([
  ['1', '0', ADM, true, false],
  ['1', '1', ADM, false, false],
  ['0', '1', ADM, false, true],
  ['0', '0', ADM, false, true],
  ['0', '0', SEP, true, false],
  [0, 1, SEP, false, true],
  ['', '0', ADM, true, false],
])('exam record %s, %s of %j', (flVestibular, flAprovado, curso, pendente, dispensado) => {
  // flVestibular comes out as text even if the server sent a number, so 0 becomes "0".
  expect(vestibular(flVestibular, flAprovado, curso)).toEqual({
    flVestibularPendente: pendente,
    flVestibularDispensado: dispensado,
    flVestibular: `${flVestibular}`,
  });
});

// The empty result is what matters: flags set to false here would wipe out what an earlier reading
// or the applicant's own choice had established.
test.each([
  ['an exam without a verdict', lerVestibular(linha({flVestibular: '1', flAprovado: ''}), false)],
  ['no exam record', lerVestibular({numRows: 0}, false)],
  ['no credit transfer', lerAproveitamento({numRows: 0})],
  ['no selfie', lerSelfie({numRows: 0})],
  ['an empty answer', lerSelfie(undefined)],
])('%s changes nothing', (_, lida) => expect(lida).toEqual({}));

const TROTE = {dsCampanha: 'TROTE_DO_BEM'};
// Columns: who is known to have a campaign, the course, the campaigns, then whether they were
// asked for, the kind of body and the title. An undefined list means not yet known, while an empty
// one is an answer. The last row has the right campaign in first place and still no free fee,
// because its course has no exam.
test.each([
  ['nobody knows yet', ADM, undefined, [false, 'PAGAMENTO', '1ª Mensalidade']],
  ['no campaign', ADM, [], [true, 'PAGAMENTO', '1ª Mensalidade']],
  [
    'the first one',
    ADM,
    [TROTE, {dsCampanha: 'OUTRA'}],
    [true, 'SELFIE', 'Campanha 1º mensalidade GRATUITA'],
  ],
  ['a later one', ADM, [{dsCampanha: 'OUTRA'}, TROTE], [true, 'PAGAMENTO', '1ª Mensalidade']],
  ['a course without an exam', {cdCurso: 'EPRO_FOT'}, [TROTE], [true, 'PAGAMENTO', '1ª Mensalidade']],
])('a free first fee: %s', (_, curso, campanhas, esperado) => {
  const etapas = etapasDaInscricao(curso, {}, campanhas);
  const [mensalidade] = etapas.filter(({id}) => id === 'PGTO');
  const {flCampanhasConsultadas, title} = mensalidade;
  expect([flCampanhasConsultadas, corpo(mensalidade), title]).toEqual(esperado);
});

test('a sent selfie counts as under analysis until the server’s record changes', () => {
  const ler = (lida: SituacaoLida) => ditoAoCandidato.sobre(lida, 'selfie', 880201);
  const emAnalise = selfie('AGUARDANDO ANALISE');
  const recusada = selfie('INDEFERIDO');
  // contar compares later readings with the last one that sobre has stored, so one reading has to
  // come first.
  ler({});
  ditoAoCandidato.contar('selfie', 880201);
  // The server still sends the same record as before the selfie, so the applicant's own act is
  // shown instead.
  expect(ler({})).toEqual(emAnalise);
  // The record differs from the one before the selfie, so the server's word counts again.
  expect(ler(recusada)).toEqual(recusada);

  // This time the refusal is the record known before sending, so reading it again must not show
  // the new selfie as refused.
  ditoAoCandidato.contar('selfie', 880201);
  expect(ler(recusada)).toEqual(emAnalise);
  expect(ler(emAnalise)).toEqual(emAnalise);
  // Once the server itself has reported the analysis, the same refusal is news and must be shown.
  expect(ler(recusada)).toEqual(recusada);
});

test('after a refused selfie the last step still waits for one', () => {
  // The last step is ALUNO_MAT. With the campaign in first place the fee is free, so the way on is
  // another selfie and not a payment.
  const [matricula] = etapasDaInscricao(ADM, selfie('INDEFERIDO'), [TROTE]).slice(-1);
  expect(corpo(matricula)).toBe(
    'Aguardando o envio da selfie para garantir a primeira mensalidade gratuita.',
  );
});
