import {outside, text} from '../field.ts';

export const office = {
  /** The part after the "@" in the students' e-mail addresses. */
  dominioEmailAluno: text('alunos.norvel.example', /^[\w-]+(\.[\w-]+)+$/),
  /** The first password of an office account consists of this text and the digits of the CPF. */
  prefixoSenhaInicialOffice: text('Lo', /^[A-Za-z]{2}$/),
  /**
   * The address of the students' webmail. In a release it ends in "/mail/", with the students' e-mail domain as the
   * parameter `realm`.
   */
  enderecoWebmailOffice: outside('/parceiros/office/mail/?realm=alunos.norvel.example'),
};
