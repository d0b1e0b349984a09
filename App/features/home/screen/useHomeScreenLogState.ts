/*
 * Hands out one constant object whose function records a visit to the home screen.
 */
import {registrarEvento} from '../../../core/log/registrarEvento';

const homeScreenLog = {
  acessoTela: () =>
    registrarEvento(evento => evento.tipoEvento('ACESSO A TELA').tela('HomeScreen').status(1)),
};

export const useHomeScreenLogState = () => homeScreenLog;
