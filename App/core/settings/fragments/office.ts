import {outside, text} from '../field.ts';

export const office = {
  /** Mail domain of the students' office accounts. */
  dominioEmailAluno: text('alunos.norvel.example', /^[\w-]+(\.[\w-]+)+$/),
  /** What stands before the digits of the CPF in the initial password of an office account. */
  prefixoSenhaInicialOffice: text('Lo', /^[A-Za-z]{2}$/),
  /** Webmail: "/mail/", with the mail domain as `realm`. */
  enderecoWebmailOffice: outside('/parceiros/office/mail/?realm=alunos.norvel.example'),
};
