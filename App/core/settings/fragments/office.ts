import {outside, text} from '../field.ts';

export const office = {
  dominioEmailAluno: text('alunos.norvel.example', /^[\w-]+(\.[\w-]+)+$/),
  /** The first password of an office account is this text, followed by the digits of the CPF. */
  prefixoSenhaInicialOffice: text('Lo', /^[A-Za-z]{2}$/),
  /** In a release it ends in "/mail/", with the students' e-mail domain as `realm`. */
  enderecoWebmailOffice: outside('/parceiros/office/mail/?realm=alunos.norvel.example'),
};
