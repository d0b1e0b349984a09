import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {eventosDe, expect, tapTwice, test} from '../fixtures';
import {vigiarCartao} from './cardForm';

const ALUNO = '693456-1';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const opcao = (page: Page, name: string | RegExp) => page.getByRole('checkbox', {name});
const campo = (page: Page, rotulo: string) => page.getByLabel(rotulo, {exact: true});
const pedidos = (server: LocalServer) =>
  server.control.get<{boleto: number; valor: number}[]>('', 'pedidosCartao');

async function abrirFormulario(page: Page) {
  await page.goto('/gallery?page=routes');
  await page.getByText('Cobrança em aberto').click();
  await expect(page.getByText('R$ 399,00')).toBeVisible();
}

async function preencherNovoCartao(page: Page, numero: string) {
  await campo(page, 'Número do cartão').fill(numero);
  await campo(page, 'Validade').fill('1230');
  await campo(page, 'CVV').fill('737');
  await campo(page, 'Nome impresso no cartão').fill('OTAVIO B PRIETO');
  await campo(page, 'CPF ou CNPJ do titular').fill('284.617.305-26');
}

test('a saved card pays once, for the total that was read, and the order is followed to its end', async ({
  page,
  server,
}) => {
  await page.clock.install();
  const semCartao = vigiarCartao(page, server);
  await abrirFormulario(page);
  await botao(page, 'Selecione um cartão salvo').click();
  await expect(page.getByText('**** 1881')).toHaveCount(0);
  await page.getByText('**** 4242').click();
  await expect(campo(page, 'Número do cartão')).toHaveCount(0);
  await expect(botao(page, 'Pagar')).toBeDisabled();
  await campo(page, 'CVV').fill('737');
  await tapTwice(botao(page, 'Pagar'));

  const status = (name: string) => page.getByRole('heading', {name, exact: true});
  await expect(status('Processando')).toBeVisible();
  await expect(page.getByText('O status será atualizado em 5 segundos')).toBeVisible();
  expect(await server.control.received('getStatusPedido')).toHaveLength(0);
  // Without a status the answer decides nothing.
  await server.control.fault('getStatusPedido', {status: 200, body: {texto: 'Aguarde'}, hold: true});
  await page.clock.fastForward(5000);
  await expect(page.getByText('Consultando status...')).toBeVisible();
  await server.control.release();
  await expect(page.getByText('Aguarde', {exact: true})).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(page.getByText(/^Estamos confirmando/)).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(status('Aprovado')).toBeVisible();
  await expect(page.getByText(/O status será/)).toHaveCount(0);
  expect(await pedidos(server)).toMatchObject([{boleto: 700_777, valor: 399}]);

  const eventos = await eventosDe(server, 'FinanceiroPagamentoCartaoLogState');
  expect(eventos.map(evento => evento.split(' | ').slice(0, 2).join())).toEqual([
    'ACESSO A TELA',
    'CLICOU,PAGAMENTO',
    'ENTROU NO DETALHE,RETORNO PAGAMENTO',
  ]);
  await semCartao(/4242|737|TK51/);

  await botao(page, 'Voltar').last().click();
  await expect(page.getByRole('button', {name: /#7002 /})).toBeVisible();
  await expect(page.getByRole('button', {name: /#700777/})).toHaveCount(0);
});

test('a new card with another address: what is wrong shows, and a lost answer is told as one', async ({
  page,
  server,
}) => {
  await server.control.set(ALUNO, 'autorizacoesDebito', []);
  const semCartao = vigiarCartao(page, server);
  await abrirFormulario(page);
  await preencherNovoCartao(page, '5555 5555 5555 4444');
  await expect(campo(page, 'Bairro')).toHaveValue('Centro');
  await expect(campo(page, 'Bairro')).not.toBeEditable();
  await page.getByText('Informar novos dados').click();
  await expect(campo(page, 'Bairro')).toHaveValue('');
  await campo(page, 'CEP').fill('12345-67');
  await botao(page, 'Cadastrar').click();
  await expect(page.getByText('Por favor insira um CEP válido')).toBeVisible();
  await campo(page, 'CEP').fill('01310-100');
  await expect(botao(page, 'Cidade, São Paulo')).toBeVisible();
  await campo(page, 'Número').fill('1000');
  // The automatic debit needs a stored card.
  await page.getByText(/^Autorizo o débito automático/).click();
  await expect(opcao(page, /^Salvar cartão/)).toBeChecked();
  await expect(opcao(page, /^Salvar cartão/)).toBeDisabled();

  await server.control.fault('postPagarComCartaoCredito', {
    status: 400,
    body: {mensagemDetalhada: 'Cartão não aceito.'},
  });
  await botao(page, 'Cadastrar').click();
  await expect(page.getByText('Cartão não aceito.')).toBeVisible();
  await botao(page, 'OK').click();

  // With "half", because the browser would repeat the request after a broken connection.
  await server.control.fault('postPagarComCartaoCredito', {end: 'half', hold: true});
  await tapTwice(botao(page, 'Cadastrar'));
  await botao(page, 'Voltar').click();
  await expect(botao(page, 'Cadastrar')).toBeDisabled();
  await expect(botao(page, 'Abrir menu')).toHaveCount(0);
  await expect(botao(page, 'Notificações')).toBeDisabled();
  await server.control.release();
  await expect(
    page.getByText(
      'Não foi possível confirmar o pagamento. Antes de pagar novamente, verifique em Financeiro se a cobrança está paga.',
    ),
  ).toBeVisible();
  await botao(page, 'OK').click();
  await expect(campo(page, 'Número do cartão')).toHaveValue('5555 5555 5555 4444');
  await expect(botao(page, 'Abrir menu')).toBeVisible();
  expect(await pedidos(server)).toMatchObject([{boleto: 700_777, valor: 399}]);
  const enviados = await server.control.received('postPagarComCartaoCredito');
  expect(enviados).toHaveLength(2);
  expect(JSON.parse(enviados[1].body)).toMatchObject({
    usarEnderecoRespFinanceiro: false,
    autorizaDebAutMensalidade: true,
    salvarCartao: true,
    endereco: 'Avenida Paulista',
    cidade: 'São Paulo',
    cep: '01310100',
  });
  await semCartao(/5555|12\/?30|737/);
});

test('after a refused order the next payment doesn’t ask whether she has paid already', async ({
  page,
  server,
}) => {
  await page.clock.install();
  const status = (name: string) => page.getByRole('heading', {name, exact: true});
  const pagar = async (numero: string) => {
    await abrirFormulario(page);
    await preencherNovoCartao(page, numero);
    await botao(page, 'Cadastrar').click();
    await expect(status('Processando')).toBeVisible();
  };
  await pagar('4000 0000 0000 0002');
  await page.clock.fastForward(5000);
  await expect(page.getByText(/^Estamos confirmando/)).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(status('Reprovado')).toBeVisible();
  await pagar('5555 5555 5555 4444');
  expect(await pedidos(server)).toHaveLength(2);
});

test('an overtaken CEP fills in nothing; a failed load says why and loads again', async ({page, server}) => {
  await server.control.fault('postCalcularValoresTotaisPagamento', {
    status: 400,
    body: {mensagemDetalhada: 'Cobrança em processamento.'},
  });
  await page.goto('/gallery?page=routes');
  await page.getByText('Cobrança em aberto').click();
  await expect(page.getByText('Cobrança em processamento.')).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('R$ 399,00')).toBeVisible();

  await opcao(page, 'Informar novos dados').click();
  await server.control.fault('obterEnderecoComCep', {hold: true});
  await campo(page, 'CEP').fill('80010-000');
  await expect.poll(async () => (await server.control.received('obterEnderecoComCep')).length).toBe(1);
  await campo(page, 'CEP').fill('01310-100');
  await expect(campo(page, 'Endereço')).toHaveValue('Avenida Paulista');
  await server.control.release();
  await expect(botao(page, 'UF, SP')).toBeVisible();
  await botao(page, 'UF, SP').click();
  await page.getByText('MG', {exact: true}).click();
  await expect(campo(page, 'Bairro')).toHaveValue('');
  await botao(page, 'Cidade').click();
  await page.getByText('Uberlândia').click();
  await expect(botao(page, 'Cidade, Uberlândia')).toBeVisible();
  await expect(campo(page, 'Endereço')).toHaveValue('Avenida Paulista');

  await botao(page, 'País').click();
  await page.getByText('Portugal').click();
  await expect(page.getByText('Você precisa selecionar o país BRASIL para consultar seu CEP')).toBeVisible();
});

test('saved cards: a credit that is cancelled at the second try, and a removal refused halfway', async ({
  page,
  server,
}) => {
  await server.control.fault('getListaCartoesSalvos', {status: 500});
  await page.goto(screenAddress('FinanceiroPagamentoGerenciarCartaoScreen', undefined));
  await expect(page.getByText('Ocorreu um erro ao buscar os dados')).toBeVisible();
  await botao(page, 'Recarregar').click();
  const cartao = page.getByRole('button', {name: /4242/});
  await expect(cartao).toContainText('Mensalidade: SimAcordo: NãoServiço: NãoOutros: Sim');
  await expect(page.getByText('1881')).toHaveCount(0);

  const cancelar = async (resposta: string) => {
    await botao(page, 'Cancelar crédito autorizado - Mensalidade').click();
    await botao(page, resposta).click();
  };
  await cartao.click();
  await cancelar('Não');
  await server.control.fault('putCancelarCreditoAutorizado', {status: 500});
  await cancelar('Sim, desejo cancelar');
  await expect(page.getByText('Por favor, tente novamente.')).toBeVisible();
  await botao(page, 'OK').click();
  await cancelar('Sim, desejo cancelar');
  await expect(cartao).toContainText('Mensalidade: NãoAcordo: NãoServiço: NãoOutros: Sim');

  await cartao.click();
  await server.control.fault('putDesativarCartaoSalvo', {status: 500});
  const remover = async () => {
    await botao(page, 'Remover cartão').click();
    await botao(page, 'Sim, desejo remover').click();
  };
  await remover();
  await expect(page.getByText('Não foi possível realizar a remoção do cartão')).toBeVisible();
  await botao(page, 'OK').click();
  await remover();
  await expect(page.getByText('Sem cartões cadastrados no momento')).toBeVisible();
  // "Mensalidade" twice, because the first try failed, and "Outros" before the card's removal.
  expect(await server.control.received('putCancelarCreditoAutorizado')).toHaveLength(3);
});
