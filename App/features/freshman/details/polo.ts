/*
 * Formats the polo's contact data for display.
 */
import type {PoloAluno} from '@/api/main/lyceum/cadastroTypes';
import type {Codigo} from '@/api/types';
import {joinPresent} from '@/core/texts/joinPresent';

/**
 * Anything but exactly eight digits is returned unchanged.
 */
export const formatarCep = (cep: Codigo | null | undefined): string =>
  String(cep ?? '').replace(/^(\d{5})(\d{3})$/, '$1-$2');

export const formatarTelefone = (telefone: Codigo | null | undefined): string =>
  String(telefone ?? '').replace(/^(\d{2})(\d{4,5})(\d{4})$/, '($1) $2-$3');

/**
 * Street and number are joined first, and so are city and state, so that an empty pair leaves no
 * separator behind.
 */
export const montarEnderecoPolo = (polo: PoloAluno): string =>
  joinPresent(
    ' - ',
    joinPresent(', ', polo.endereco, polo.numero),
    polo.complemento,
    polo.bairro,
    formatarCep(polo.cep),
    joinPresent(' / ', polo.municipio, polo.uf),
  );
