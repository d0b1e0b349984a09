import type {Page} from '@playwright/test';

import type {Cobranca} from '../../App/api/main/lyceum/financeiroTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {Tentativa} from '../../local-server/main/exams/attempts';
import type {LocalServer} from '../../local-server/start';
import {
  atRest,
  drag,
  eventosDe,
  expect,
  phoneBack,
  sairEVoltar,
  tapTwice,
  test,
  touchable,
} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';

const aluno = '123456-7';
test.use({login: {username: aluno, password: 'norvel123'}});

const LISTA = 'AgendamentoAvaliacaoDigitalScreen';
const FALHA = 'Ocorreu um problema ao carregar os dados';

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
/** The screen below keeps its texts, but hidden. */
const sees = (page: Page, texto: string | RegExp) =>
  expect(page.getByText(texto).filter({visible: true}).first()).toBeVisible();

const exame = (page: Page, disciplina: string) =>
  page.locator('div[tabindex="-1"]', {has: page.getByText(`${disciplina} | CURSANDO`, {exact: true})}).last();

/** The list renders only what is in sight. */
async function rolarAte(page: Page, disciplina: string) {
  await page.mouse.move(200, 500);
  await expect(async () => {
    if (await exame(page, disciplina).count()) return;
    await page.mouse.wheel(0, 400);
    throw new Error(`${disciplina} isn't in sight yet`);
  }).toPass({intervals: [200]});
  return exame(page, disciplina);
}

const naListaDe = async (page: Page, disciplina: string, name: string) =>
  (await rolarAte(page, disciplina))
    .getByRole('button', {name: `${name}, ${disciplina}`, exact: true})
    .click();

async function abrirLista(page: Page) {
  await page.goto(screenAddress(LISTA));
  await sees(page, 'ALGORITMOS E PROGRAMAÇÃO | CURSANDO');
  await atRest(page.getByRole('tab', {name: 'Avaliações ativas'}));
}

async function escolher(page: Page, dia: string | RegExp, hora: string) {
  await botao(page, dia).click();
  const horario = page.getByText(`Horário da avaliação: ${hora}`).locator('..');
  await horario.getByRole('button', {name: 'Agendar', exact: true}).click();
  await sees(page, 'Confirmar agendamento');
}

const enviados = async ({control}: LocalServer, endpoint: string) =>
  (await control.received(endpoint)).map(({body}) => JSON.parse(body));

const pedido = (idQuestionario: number, idPolo: number, dtAvaliacao: string, idHorario: number) => ({
  idQuestionario,
  idPolo,
  dtAvaliacao,
  idHorario,
  dsDispositivo: 'APP',
});

// A Tuesday. The first day on offer is a week later.
test.beforeEach(({server}) => server.control.setClock('2026-05-05T10:00:00-03:00'));

test('an exam from its first booking to its end', async ({page, server}) => {
  await page.goto('/');
  await botao(page, 'Abrir menu').click();
  await botao(page, 'Avaliação Digital').click();
  await expect(page.getByRole('tab', {name: 'Avaliações ativas'})).toHaveAttribute('aria-selected', 'true');
  const algoritmos = exame(page, 'ALGORITMOS E PROGRAMAÇÃO');
  await naListaDe(page, 'ALGORITMOS E PROGRAMAÇÃO', 'Agendar');
  await sees(page, 'DROVENALIA CENTRO');
  await escolher(page, '7 vagas 12/mai terça-feira', '19:00 - 20:30');
  for (const linha of ['Polo: Drovenalia centro', 'Dia: 12/05/2026', 'Horário: 19:00 - 20:30'])
    await sees(page, linha);
  await sees(page, /compareça ao polo com um documento de identificação com foto/);
  await tapTwice(botao(page, 'Sim'));
  await sees(page, 'Agendamento realizado!');
  await expect(algoritmos).toContainText('Agendado para12/05/2026  19:00 - 20:30 (horário local)');
  await expect(algoritmos.getByRole('button')).toHaveText(['Cancelar', 'Editar']);

  await naListaDe(page, 'ALGORITMOS E PROGRAMAÇÃO', 'Editar');
  await expect(botao(page, /^6 vagas 12\/mai/)).toHaveCSS('background-color', 'rgb(19, 170, 70)');
  await escolher(page, /15\/mai/, '08:00 - 09:30');
  await botao(page, 'Sim').click();
  await expect(algoritmos).toContainText('15/05/2026  08:00 - 09:30 (horário local)');
  expect(await enviados(server, 'postAgendamento')).toEqual([
    pedido(920, 31, '2026-05-12', 502),
    pedido(920, 31, '2026-05-15', 501),
  ]);

  await server.control.setClock('2026-05-15T07:30:00-03:00');
  await drag(page, [200, 130], [0, 200]);
  await expect(algoritmos).toContainText(
    'Atenção! Sua prova está pronta, aguarde o horário de início da avaliação.',
  );
  await server.control.setClock('2026-05-15T08:01:00-03:00');
  await drag(page, [200, 130], [0, 200]);
  await algoritmos.getByRole('button', {name: 'Realizar avaliação'}).click();
  await page.getByRole('checkbox').click();
  await botao(page, 'Responder questões').click();
  for (const questao of [1, 2]) {
    await sees(page, `Questão ${questao}`);
    await page.getByRole('radio').first().click();
    await botao(page, 'Responder').click();
  }
  await botao(page, 'OK').click();
  await sees(page, 'Você finalizou a avaliação');
  await botao(page, 'OK').click();

  await page.getByRole('tab', {name: 'Avaliações encerradas'}).click();
  await expect(algoritmos).toContainText('avaliação realizada');
  await expect
    .poll(() => eventosDe(server, LISTA))
    .toEqual([
      'ACESSO A TELA',
      'EDITAR | BOTAO - EDITAR AGENDAMENTO',
      'AGENDAR | BOTAO - AGENDAR AVALIACAO | 920',
      'ACESSO A TELA',
      expect.stringMatching(/^EDITAR \| BOTAO - EDITAR AGENDAMENTO \| \d+$/),
      'AGENDAR | BOTAO - AGENDAR AVALIACAO | 920',
      'ACESSO A TELA',
      expect.stringMatching(/^ACESSAR \| ACESSAR A AVALIACAO \| \d+$/),
      'ACESSO A TELA',
    ]);
});

test('whoever opened the list the day before is let in when the hour comes, whatever else is open by then', async ({
  page,
  server,
}) => {
  const provas = await server.control.get<{id: number}[]>(aluno, 'oportunidades');
  const [REQUISITOS, REDES, ETICA] = [2, 3, 12];
  await server.control.set(
    aluno,
    'oportunidades',
    provas.filter(({id}) => [REQUISITOS, REDES, ETICA].includes(id)),
  );
  // Creates the bookings now, because the exam begins 45 minutes after that.
  await server.control.get(aluno, 'tentativas');
  const vespera = '2026-05-04T20:30:00-03:00';
  await server.control.setClock(vespera);
  await page.clock.install({time: new Date(vespera)});
  /** Without those that were refused for an expired token, because the app repeats them. */
  const leituras = async () =>
    (await server.control.received('getAgendamentosAvaliacaoAtivas')).filter(({status}) => status !== 401)
      .length;
  /** The next load begins only after the end of the one before. */
  const esperarLeitura = async () => {
    const antes = await leituras();
    await expect(async () => {
      await page.clock.fastForward(30_000);
      await expect.poll(leituras, {timeout: 1000}).toBe(antes + 1);
    }).toPass();
  };
  await page.goto(screenAddress(LISTA));
  const redes = exame(page, 'REDES DE COMPUTADORES');
  await expect(redes).toContainText('05/05/2026  10:45');
  // On the day before, the app doesn't reload the list yet.
  await page.clock.runFor(90_000);
  await server.control.setClock('2026-05-05T08:32:00-03:00');
  await page.clock.fastForward('12:00:00');
  await expect.poll(leituras).toBe(2);
  await expect(redes.getByRole('button', {name: 'Cancelar'})).toHaveCount(0);
  await expect(redes).not.toContainText('aguarde o horário de início da avaliação');

  await page.getByRole('tab', {name: 'Avaliações encerradas'}).click();
  await sees(page, 'ÉTICA E CIDADANIA | CURSANDO');
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 500});
  await esperarLeitura();
  await esperarLeitura();
  await sees(page, 'ÉTICA E CIDADANIA | CURSANDO');
  await expect(page.getByText(FALHA)).toHaveCount(0);

  await page.getByRole('tab', {name: 'Avaliações ativas'}).click();
  await exame(page, 'ENGENHARIA DE REQUISITOS').getByRole('button', {name: 'Cancelar'}).click();
  await sees(page, 'Confirmar cancelamento');
  await server.control.setClock('2026-05-05T10:48:00-03:00');
  // The first of these loads gets no answer in time, the second one a late answer.
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {hold: true, times: 2});
  await esperarLeitura();
  const lidas = (await leituras()) + 1;
  await page.clock.runFor(60_000);
  await expect.poll(leituras).toBe(lidas);
  await page.clock.fastForward(30_000);
  await server.control.release();
  await expect(redes.getByText('Realizar avaliação')).toHaveCount(1);
  await sees(page, 'Confirmar cancelamento');
  await botao(page, 'Não').click();

  // The app must have stopped reloading the list.
  await page.clock.fastForward(30_000);
  await redes.getByRole('button', {name: 'Realizar avaliação'}).click();
  await sees(page, 'Responder questões');
  expect(await leituras()).toBe(lidas);
});

test('whoever comes back to the list reads where staff have moved an exam, with what was open still open', async ({
  page,
  server,
}) => {
  await abrirLista(page);
  const requisitos = await rolarAte(page, 'ENGENHARIA DE REQUISITOS');
  await expect(requisitos).toContainText('12/05/2026  19:00 - 20:30');
  await requisitos.getByRole('button', {name: 'Cancelar'}).click();
  await sees(page, 'Confirmar cancelamento');

  const tentativas = await server.control.get<Tentativa[]>(aluno, 'tentativas');
  const movida = tentativas.find(({idQuestionarioAluno}) => idQuestionarioAluno === 7301)!;
  movida.abreEm = Date.parse('2026-05-14T08:00:00-03:00');
  await server.control.set(aluno, 'tentativas', tentativas);
  await sairEVoltar(page);
  await expect(requisitos).toContainText('14/05/2026  08:00 - 09:30');
  await sees(page, 'Confirmar cancelamento');
});

test('a substitute exam costs one fee, also when its slot has just filled up', async ({page, server}) => {
  const mensagem = 'As vagas para este horário foram preenchidas.';
  // The app learns only later that the student has cancelled this exam once.
  const cancelada = {idQuestionario: 930, nrAno: 2026, nrSemestre: 1, cdDisciplina: 'D930'};
  await server.control.add(aluno, 'agendamentosCancelados', cancelada);
  await server.control.fault('getHistoricoAgendamento', {hold: true});
  await abrirLista(page);
  await naListaDe(page, 'FÍSICA GERAL', 'Agendar');
  await escolher(page, /16\/mai/, '19:00 - 20:30');

  await tapTwice(botao(page, 'Sim'));
  await sees(page, 'ATENÇÃO!! Agendamento de prova substitutiva');
  await botao(page, 'Cancelar').click();
  await expect(page.getByText('ATENÇÃO!!')).toHaveCount(0);
  expect(await server.control.received('gerarServicoProvaSub')).toEqual([]);

  const semServico: [object, string][] = [
    [
      {status: 200, body: {}},
      'Falha na criação do serviço para Prova substitutiva. Id do serviço não encontrado.',
    ],
    [{status: 503}, 'Falha na criação do serviço para Prova substitutiva.'],
  ];
  for (const [falha, aviso] of semServico) {
    await server.control.fault('gerarServicoProvaSub', falha);
    await botao(page, 'Sim').click();
    await botao(page, 'Sim, agendar').click();
    await sees(page, aviso);
    await botao(page, 'OK').click();
  }
  expect(await server.control.received('postAgendamento')).toEqual([]);

  await perderRecibo(page, /gerar-servico/);
  await server.control.fault('postAgendamento', {status: 200, body: {erro: true, mensagem}});
  await botao(page, 'Sim').click();
  await botao(page, 'Sim, agendar').click();
  await sees(page, mensagem);
  await server.control.release();
  await botao(page, 'Sim').click();
  await sees(page, /^Esta prova já foi agendada/);
  await botao(page, 'Sim, agendar').click();
  await sees(page, 'Prova substitutiva agendada com sucesso.');
  await sees(page, 'Para ter acesso ao boleto gerado clique no botão abaixo');
  await botao(page, 'Ir para Financeiro').click();
  await expect(page).toHaveURL(/FinanceiroScreen/);
  await sees(page, /R\$\s75,00/);

  expect(await enviados(server, 'gerarServicoProvaSub')).toEqual(
    Array(3).fill({idQuestionario: 930, cdAluno: aluno, origem: 'NORVEL_APP'}),
  );
  expect(await enviados(server, 'postAgendamento')).toEqual(
    Array(2).fill(pedido(930, 31, '2026-05-16', 506)),
  );
  const cobrancas = await server.control.get<Cobranca[]>(aluno, 'cobrancas');
  expect(cobrancas.filter(({valor}) => valor === 75)).toHaveLength(1);
  await expect.poll(() => eventosDe(server, 'ConfirmarAgendamentoComponent')).toEqual(['FINALIZOU | 930']);
});

test('the fee of one substitute exam pays for no other one, whose own got lost on the way', async ({
  page,
  server,
}) => {
  const provas = await server.control.get<object[]>(aluno, 'oportunidades');
  await server.control.set(
    aluno,
    'oportunidades',
    provas.map(prova => ({...prova, exemptionType: undefined})),
  );
  await page.route(/gerar-servico/, route => route.abort(), {times: 1});
  for (const [disciplina, fim] of [
    ['FÍSICA GERAL', 'Falha na criação do serviço para Prova substitutiva.'],
    ['QUÍMICA', 'Prova substitutiva agendada com sucesso.'],
    ['FÍSICA GERAL', 'Prova substitutiva agendada com sucesso.'],
  ]) {
    await abrirLista(page);
    await naListaDe(page, disciplina, 'Agendar');
    await escolher(page, /17\/mai/, '19:00 - 20:30');
    await botao(page, 'Sim').click();
    await botao(page, 'Sim, agendar').click();
    await sees(page, fim);
  }
  const cobrancas = await server.control.get<Cobranca[]>(aluno, 'cobrancas');
  expect(cobrancas.filter(({valor}) => valor === 75)).toHaveLength(2);
});

test('whoever moves or cancels a substitute exam, or books it again, reads first that this may cost a second fee', async ({
  page,
  server,
}) => {
  const provas = await server.control.get<{idQuestionario: number}[]>(aluno, 'oportunidades');
  const fisica = provas.filter(({idQuestionario}) => idQuestionario === 930);
  await server.control.set(aluno, 'oportunidades', fisica);
  const lerPergunta = async (name: string, dia: RegExp, pergunta: RegExp) => {
    await botao(page, `${name}, FÍSICA GERAL`).click();
    await escolher(page, dia, '19:00 - 20:30');
    await botao(page, 'Sim').click();
    await expect(page.getByRole('alertdialog').getByText('Este serviço é pago')).toHaveText(pergunta);
  };
  const agendar = async (name: string, dia: RegExp, pergunta: RegExp) => {
    await lerPergunta(name, dia, pergunta);
    await botao(page, 'Sim, agendar').click();
    await sees(page, 'Prova substitutiva agendada com sucesso.');
    await botao(page, 'Depois').click();
  };
  const OUTRA = /^Esta prova já foi agendada: .* outra cobrança, além da anterior\. Este serviço é pago/;
  // Without the history the app can't know whether this exam was booked before.
  await server.control.fault('getHistoricoAgendamento', {status: 500});
  await page.goto(screenAddress(LISTA));
  await lerPergunta('Agendar', /12\/mai/, /^Se esta prova já foi agendada, .* outra cobrança/);

  // With 404 some of the university's systems say that there is none.
  await server.control.fault('getHistoricoAgendamento', {status: 404});
  await page.goto(screenAddress(LISTA));
  await agendar('Agendar', /12\/mai/, /^Este serviço é pago/);
  await agendar('Editar', /15\/mai/, OUTRA);
  const AO_CANCELAR =
    'Este serviço é pago: agendar a prova de novo pode gerar outra cobrança, além da anterior.';
  await botao(page, 'Cancelar, FÍSICA GERAL').click();
  await sees(page, AO_CANCELAR);
  await botao(page, 'Não').click();
  await botao(page, 'Editar, FÍSICA GERAL').click();
  await botao(page, /15\/mai/).click();
  await botao(page, 'Cancelar agendamento').click();
  await sees(page, AO_CANCELAR);
  await botao(page, 'Sim').click();
  await agendar('Agendar', /17\/mai/, OUTRA);
  expect(await server.control.received('gerarServicoProvaSub')).toHaveLength(3);
});

test('a substitute exam that costs nothing says why, and "Depois" leads back to the list', async ({
  page,
  server,
}) => {
  await abrirLista(page);
  await naListaDe(page, 'FILOSOFIA', 'Agendar');
  await escolher(page, /17\/mai/, '19:00 - 20:30');
  await botao(page, 'Sim').click();
  await botao(page, 'Sim, agendar').click();
  await sees(page, /pois você é aluno bolsista PROUNI/);
  await botao(page, 'Depois').click();
  await sees(page, 'Agendamento Avaliação Digital');
  await expect(await rolarAte(page, 'FILOSOFIA')).toContainText('17/05/2026  19:00 - 20:30 (horário local)');
  const cobrancas = await server.control.get<Cobranca[]>(aluno, 'cobrancas');
  expect(cobrancas.filter(({valor}) => valor === 75)).toEqual([]);
});

test('a booked substitute exam is not offered again by a list that does not know of it yet', async ({
  page,
  server,
}) => {
  const lista = page.waitForResponse(/busca-lista-ativa/);
  await abrirLista(page);
  const body = await (await lista).json();
  await naListaDe(page, 'FÍSICA GERAL', 'Agendar');
  await escolher(page, /16\/mai/, '19:00 - 20:30');
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 200, body, times: null});
  await botao(page, 'Sim').click();
  await botao(page, 'Sim, agendar').click();
  await botao(page, 'Depois').click();
  await sees(page, 'Agendamento Avaliação Digital');
  const fisica = await rolarAte(page, 'FÍSICA GERAL');
  await expect(fisica).toContainText('16/05/2026  19:00 - 20:30 (horário local)');
  await expect(fisica.getByRole('button')).toHaveCount(0);
});

test('on a bad network nothing of one exam or study centre stands under the name of another', async ({
  page,
  server,
}) => {
  await abrirLista(page);
  await naListaDe(page, 'ALGORITMOS E PROGRAMAÇÃO', 'Agendar');
  await sees(page, '12/mai');
  await botao(page, 'Voltar').click();

  await server.control.fault('getAgendamentoPolos', {status: 500});
  await naListaDe(page, 'FÍSICA GERAL', 'Agendar');
  await sees(page, FALHA);
  await expect(botao(page, 'Polo')).toBeVisible();
  await expect(page.getByText('12/mai')).toHaveCount(0);
  await botao(page, 'Recarregar').click();
  await sees(page, '12/mai');

  const body = {erro: true, mensagem: 'Indisponível'};
  await server.control.fault('getHorariosDisponiveisAgendamentoPolo', {status: 200, body});
  await botao(page, 'DROVENALIA CENTRO').click();
  await page.getByPlaceholder('Polo').fill('jardim');
  await page.getByRole('menuitem').click();
  await sees(page, FALHA);
  await expect(botao(page, 'DROVENALIA JARDIM DAS ACÁCIAS')).toBeVisible();
  await expect(botao(page, /vagas/)).toHaveCount(0);
  await botao(page, 'Recarregar').click();
  await expect(botao(page, /vagas/)).toHaveText([/13\/mai/, /14\/mai/]);

  // The answer for the first centre comes last.
  await server.control.fault('/polo/31', {hold: true});
  for (const polo of ['CENTRO', 'VILA NOVA']) {
    await botao(page, /^DROVENALIA/).click();
    await page.getByRole('menuitem', {name: polo}).click();
  }
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await server.control.release();
  await page.waitForTimeout(300);
  await expect(botao(page, /vagas/)).toHaveCount(0);
  expect(await server.control.received('postAgendamento')).toEqual([]);
});

test('at a study centre in transition the exam is taken online', async ({page, server}) => {
  await abrirLista(page);
  await naListaDe(page, 'ALGORITMOS E PROGRAMAÇÃO', 'Agendar');
  await botao(page, 'DROVENALIA CENTRO').click();
  await page.getByRole('menuitem', {name: 'JARDIM'}).click();
  await escolher(page, /13\/mai/, '19:00 - 20:30');
  await sees(page, /você não precisará comparecer presencialmente/);
  await expect(page.getByText(/documento de identificação com foto/)).toHaveCount(0);
  await botao(page, 'Sim').click();
  await expect(exame(page, 'ALGORITMOS E PROGRAMAÇÃO')).toContainText(
    /DROVENALIA JARDIM DAS ACÁCIAS.*você não precisará comparecer presencialmente/,
  );
  expect(await enviados(server, 'postAgendamento')).toEqual([pedido(920, 32, '2026-05-13', 511)]);
  // When the list opened, right after the booking, and again two seconds later.
  await expect.poll(() => server.control.received('getAgendamentosAvaliacaoAtivas')).toHaveLength(3);
});

test('a booking is cancelled once, from the list and from its day', async ({page, server}) => {
  await abrirLista(page);
  await naListaDe(page, 'ENGENHARIA DE REQUISITOS', 'Cancelar');
  const pergunta = page.getByRole('heading', {name: 'Confirmar cancelamento, ENGENHARIA DE REQUISITOS'});
  await expect(pergunta).toHaveText('Confirmar cancelamento');
  await sees(page, 'Uma vez cancelado, o agendamento não poderá ser restaurado');
  await expect(page.getByText('Este serviço é pago')).toHaveCount(0);
  const mensagem = 'O prazo terminou.';
  await server.control.fault('cancelarAgendamento', {status: 400, body: {erro: true, mensagem}});
  await botao(page, 'Sim').click();
  await sees(page, mensagem);
  await tapTwice(botao(page, 'Sim'));
  await expect(botao(page, 'Sim')).toHaveAttribute('aria-busy', 'true');
  await sees(page, 'Agendamento cancelado!');
  const requisitos = exame(page, 'ENGENHARIA DE REQUISITOS');
  await expect(requisitos).toContainText('agendamento cancelado');
  await expect(requisitos.getByRole('button')).toHaveText(['Agendar']);

  await naListaDe(page, 'ENGENHARIA DE REQUISITOS', 'Agendar');
  await escolher(page, /12\/mai/, '19:00 - 20:30');
  await botao(page, 'Sim').click();
  await naListaDe(page, 'ENGENHARIA DE REQUISITOS', 'Editar');
  await botao(page, /12\/mai/).click();
  await botao(page, 'Cancelar agendamento').click();
  await botao(page, 'Sim').click();
  await sees(page, 'Agendamento cancelado!');
  await expect(requisitos.getByRole('button')).toHaveText(['Agendar']);
  expect(await enviados(server, 'cancelarAgendamento')).toEqual([
    {idQuestionarioAluno: 7301},
    {idQuestionarioAluno: 7301},
    {idQuestionarioAluno: expect.any(Number)},
  ]);
  const eventos = await eventosDe(server, LISTA);
  expect(eventos.filter(evento => /^(ERRO|EXCLUIR)/.test(evento))).toEqual([
    'ERRO | BOTAO - CANCELAR AGENDAMENTO | 7301',
    'EXCLUIR | BOTAO - CANCELAR AGENDAMENTO | 7301',
    expect.stringMatching(/^EXCLUIR/),
  ]);
});

test('what a tap on a row opens, and the questions on the bookings', async ({page, server}) => {
  await abrirLista(page);
  const sistemas = await rolarAte(page, 'SISTEMAS OPERACIONAIS');
  await sistemas.getByText('Tempo de Início da Avaliação Expirado').click();
  await sistemas.getByText('Local', {exact: true}).click();
  const estatistica = await rolarAte(page, 'ESTATÍSTICA');
  await expect(estatistica.getByRole('button', {name: /CURSANDO, Histórico de cancelamentos/})).toBeVisible();
  await estatistica.getByText('Tipo de prova').click();
  await expect(page.getByText('Histórico de cancelamentos')).toHaveCount(1);
  await expect(page.getByText('30/abr/2026 | 19:00 - 20:30 (horário local)')).toHaveCount(1);
  await phoneBack(page);
  await expect(page.getByText('Histórico de cancelamentos')).toHaveCount(0);
  await touchable(page);
  await page.mouse.wheel(0, -5000);
  await (await rolarAte(page, 'REDES DE COMPUTADORES')).getByText('FAQ clicando aqui').click();
  const respostas = [/duas vezes.*até 23h59 do dia anterior/, 'Um documento com foto'];
  await botao(page, 'Posso alterar o dia da minha avaliação?').click();
  await sees(page, respostas[0]);
  await botao(page, 'O que devo levar no dia da avaliação?').click();
  await sees(page, respostas[1]);
  await expect(page.getByText(respostas[0])).toHaveCount(0);
  await expect.poll(() => eventosDe(server, LISTA)).toEqual(['ACESSO A TELA', 'ACESSO | ACESSOU O FAQ AGTO']);
});

test('the active exams wait for no closed ones, stay when nothing loads, and the closed ones never stand in their place', async ({
  page,
  server,
}) => {
  await server.control.expireTokens(aluno);
  await server.control.fault('getAgendamentosAvaliacaoEncerradas', {hold: true});
  await abrirLista(page);
  await page.getByRole('tab', {name: 'Avaliações encerradas'}).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await server.control.release();
  await sees(page, 'ÉTICA E CIDADANIA | CURSANDO');
  await server.control.fault('/agendamento-api-controller/', {end: 'cut', times: null});
  await drag(page, [200, 130], [0, 200]);
  await sees(page, 'ALGORITMOS E PROGRAMAÇÃO | CURSANDO');
  await expect(page.getByRole('tab', {name: 'Avaliações ativas'})).toHaveAttribute('aria-selected', 'true');

  await page.goto(screenAddress(LISTA));
  await sees(page, FALHA);
  await expect(page.getByText(/No momento, não há agendamentos/)).toHaveCount(0);
  await server.control.clearFaults();
  await botao(page, 'Recarregar').click();
  await sees(page, 'ALGORITMOS E PROGRAMAÇÃO | CURSANDO');

  await server.control.set(aluno, 'oportunidades', []);
  await drag(page, [200, 130], [0, 200]);
  await sees(page, 'No momento, não há agendamentos ativos.');
});

test('the notice before the list leads on to it, or home', async ({page}) => {
  const aviso = screenAddress('IntroAgendamentoAvaliacaoDigitalScreen');
  await page.goto(aviso);
  await sees(page, 'não esqueça suas credenciais de acesso ao Norvel (R.A. e senha)');
  await botao(page, 'CONFIRMAR').click();
  await sees(page, 'Agendamento Avaliação Digital');
  await botao(page, 'Voltar').click();
  await expect(page).toHaveURL(/HomeScreen/);
  await page.goto(aviso);
  await botao(page, 'VOLTAR').click();
  await expect(page).toHaveURL(/HomeScreen/);
});
