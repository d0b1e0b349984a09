/*
 * Checks how lerLinha reads the answers of different servers.
 */
import {lerLinha} from './buscarLinhaDigitavel';

// An empty `ipte` falls through to the next name, "NÃO REGISTRADO" fails despite its capitals, and
// the detailed message wins over the short one.
test.each([
  [
    {ok: true, data: {ipte: '1', line: '2'}},
    {ok: true, data: '1'},
  ],
  [
    {ok: true, data: {ipte: '', Linha_Digitavel: '3'}},
    {ok: true, data: '3'},
  ],
  [
    {ok: true, data: {line: 'Boleto NÃO REGISTRADO', Mensagem: 'Aguarde'}},
    {ok: false, failureText: 'Aguarde'},
  ],
  [
    {ok: false, data: {mensagemDetalhada: 'Vencido', Mensagem: 'Erro'}},
    {ok: false, failureText: 'Vencido'},
  ],
  [{ok: false}, {ok: false, failureText: undefined}],
])('%j', (answer, expected) => expect(lerLinha(answer)).toEqual(expected));
