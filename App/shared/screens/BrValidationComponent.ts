/*
 * Checks fields of a component's state against rules and returns the messages of the broken ones.
 * Each rule pairs a test with a text in which {0} becomes the field's name and {1} the rule's
 * parameter.
 */
import {Component} from 'react';

import {parseWallClock} from '@/core/dates/saoPaulo';
import {validarEmail} from '@/core/texts/validarEmail';

interface Rules {
  required?: true;
  numbers?: true;
  email?: true;
  /** Such as "DD/MM/YYYY". */
  date?: string;
  minlength?: number;
  maxlength?: number;
}

type Rule = {message: string; isValid: (value: string, parameter: never) => boolean};

const rules: Record<keyof Rules, Rule> = {
  required: {message: 'O campo "{0}" é obrigatório.', isValid: value => value !== ''},
  numbers: {message: 'O campo "{0}" deve conter apenas números.', isValid: value => /^\d*$/.test(value)},
  email: {
    message: 'O campo "{0}" deve conter um endereço de email válido.',
    // Empty passes here and for dates, so an optional field needs no special case; `required` is
    // what refuses it.
    isValid: value => !value || validarEmail(value),
  },
  date: {
    message: 'O campo "{0}" deve ser uma data válida ({1}).',
    isValid: (value, format: string) => !value || Number.isFinite(parseWallClock(value, format)),
  },
  minlength: {
    message: 'O campo "{0}" deve ter no mínimo {1} caracteres.',
    // Unlike the email and date rules, this one refuses an empty value if the minimum is above
    // zero.
    isValid: (value, minimum: number) => value.length >= minimum,
  },
  maxlength: {
    message: 'O campo "{0}" deve ter no máximo {1} caracteres.',
    isValid: (value, maximum: number) => value.length <= maximum,
  },
};

export class BrValidationComponent<P = object, S = object> extends Component<P, S> {
  validate(fields: {[Field in keyof S]?: Rules}): {[Field in keyof S]?: string[]} {
    const errors: {[Field in keyof S]?: string[]} = {};
    for (const field in fields) {
      // Null and undefined count as empty, while the number 0 becomes "0" and satisfies
      // `required`.
      const value = String(this.state[field] ?? '');
      const broken = Object.entries(fields[field] ?? {}).filter(
        ([name, parameter]) => !rules[name as keyof Rules].isValid(value, parameter as never),
      );
      // A field without broken rules gets no key, so an empty result means that everything passed.
      if (broken.length)
        errors[field] = broken.map(([name, parameter]) =>
          rules[name as keyof Rules].message.replace('{0}', field).replace('{1}', String(parameter)),
        );
    }
    return errors;
  }
}
