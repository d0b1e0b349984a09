import {registrarEvento} from '../../../core/log/registrarEvento';

const registrar = (tipoEvento: string) => () =>
  registrarEvento(evento => evento.tipoEvento(tipoEvento).tela('RegrasAcessoScreen').status(1));

/** The usage events of the access rules, the contract's acceptance included. */
export const regraAcessoLog = {
  acessoTela: registrar('ACESSO A TELA'),
  ignorou: registrar('IGNOROU'),
  cancelou: registrar('CANCELOU'),
  avancou: registrar('AVANCOU'),
  aceitou: registrar('ACEITOU'),
  voltou: registrar('VOLTOU'),
};

export const useRegraAcessoLogState = () => regraAcessoLog;
