/*
 * Pins how each kind of answer to the validation of an attempt is read: as the student's own, as
 * refused, or as uncertain because the service failed.
 */
import type {ApiResponse} from '@/core/http/types';
import {lerValidacao} from './lerValidacao';

const ok = (data?: unknown): ApiResponse => ({ok: true, status: 200, problem: null, data});
/**
 * Called without arguments, it stands for a request that got no answer at all, so there is no
 * status either.
 */
const falha = (status?: number, data?: unknown): ApiResponse => ({
  ok: false,
  status,
  problem: 'SERVER_ERROR',
  data,
});

test.each([
  ['a record', ok({idQuestionarioAluno: 7}), 'própria'],
  ['true', ok(true), 'própria'],
  ['a number', ok(1), 'própria'],
  ['a text', ok('OK'), 'própria'],
  ['nothing', ok(), 'recusada'],
  ['false', ok(false), 'recusada'],
  ['a refusal', falha(404, {message: 'no attempt'}), 'recusada'],
  ['a page in the place of the service', falha(404, '<html>'), 'incerta'],
  ['too many requests', falha(429), 'incerta'],
  ['a token that could not be renewed', falha(401), 'incerta'],
  ['an error of the server', falha(500, {}), 'incerta'],
  ['silence', falha(), 'incerta'],
])('a validation that answers with %s', (_, resposta, esperada) => {
  const {flRecusada, hasFailed} = lerValidacao(resposta);
  // The refusal is looked at first; "própria" is what remains when neither flag is set.
  expect(flRecusada ? 'recusada' : hasFailed ? 'incerta' : 'própria').toBe(esperada);
});
