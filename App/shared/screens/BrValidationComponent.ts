import {Component} from 'react';

import {parseWallClock} from '../../core/dates/saoPaulo';
import {validarEmail} from '../../core/texts/validarEmail';

interface Regras {
  required?: true;
  numbers?: true;
  email?: true;
  /** The pattern, "DD/MM/YYYY" for instance. */
  date?: string;
  minlength?: number;
  maxlength?: number;
}

type Regra = {mensagem: string; vale: (valor: string, parametro: never) => boolean};

const regras: Record<keyof Regras, Regra> = {
  required: {mensagem: 'O campo "{0}" é obrigatório.', vale: valor => valor !== ''},
  numbers: {mensagem: 'O campo "{0}" deve conter apenas números.', vale: valor => /^\d*$/.test(valor)},
  email: {
    mensagem: 'O campo "{0}" deve conter um endereço de email válido.',
    vale: valor => !valor || validarEmail(valor),
  },
  date: {
    mensagem: 'O campo "{0}" deve ser uma data válida ({1}).',
    vale: (valor, formato: string) => !valor || Number.isFinite(parseWallClock(valor, formato)),
  },
  minlength: {
    mensagem: 'O campo "{0}" deve ter no mínimo {1} caracteres.',
    vale: (valor, minimo: number) => valor.length >= minimo,
  },
  maxlength: {
    mensagem: 'O campo "{0}" deve ter no máximo {1} caracteres.',
    vale: (valor, maximo: number) => valor.length <= maximo,
  },
};

/** Checks values of the screen's state by rules for each of them. */
export class BrValidationComponent<P = object, S = object> extends Component<P, S> {
  /** The messages of the fields that break a rule, by field. */
  validate(campos: {[Campo in keyof S]?: Regras}): {[Campo in keyof S]?: string[]} {
    const erros: {[Campo in keyof S]?: string[]} = {};
    for (const campo in campos) {
      const valor = String(this.state[campo] ?? '');
      const quebradas = Object.entries(campos[campo] ?? {}).filter(
        ([nome, parametro]) => !regras[nome as keyof Regras].vale(valor, parametro as never),
      );
      if (quebradas.length)
        erros[campo] = quebradas.map(([nome, parametro]) =>
          regras[nome as keyof Regras].mensagem.replace('{0}', campo).replace('{1}', String(parametro)),
        );
    }
    return erros;
  }
}
