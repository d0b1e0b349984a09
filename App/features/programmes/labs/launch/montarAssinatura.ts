/*
 * Computes the OAuth 1.0 signature of a form sent by POST: the sorted fields become one base text,
 * which is hashed with the secret and written in Base64. montarLaunchLabVirtual calls it once all
 * other fields are known.
 */
import {hmac} from '@noble/hashes/hmac.js';
import {sha1} from '@noble/hashes/legacy.js';
import {utf8ToBytes} from '@noble/hashes/utils.js';

import {Base64Util} from '@/core/texts/Base64Util';

/** OAuth wants five more characters encoded than `encodeURIComponent` encodes. */
const codificar = (texto: string) =>
  encodeURIComponent(texto).replace(
    /[!'()*]/g,
    sinal => `%${sinal.charCodeAt(0).toString(16).toUpperCase()}`,
  );

/**
 * Each byte of the digest becomes one character from 0 to 255, because the encoder is given a
 * text.
 */
const hmacSha1Base64 = (chave: string, mensagem: string): string =>
  Base64Util.encode(String.fromCharCode(...hmac(sha1, utf8ToBytes(chave), utf8ToBytes(mensagem))));

/** `endereco` must not contain a query. */
export function montarAssinatura(endereco: string, campos: Record<string, string>, segredo: string): string {
  // Sorting makes the signature independent of the order in campos. Names are not encoded here, so
  // they must consist of characters that encoding leaves alone, as letters and underscores do.
  const pares = Object.keys(campos)
    .sort()
    .map(nome => `${nome}=${codificar(campos[nome])}`)
    .join('&');
  // The values are encoded a second time here, as OAuth requires: a blank is first %20 and then
  // %2520.
  const base = ['POST', endereco, pares].map(codificar).join('&');
  // The key ends in '&' because a token secret would follow it, and a launch has no token.
  return hmacSha1Base64(`${codificar(segredo)}&`, base);
}
