/*
 * Builds the usage events for the choice of an account: opening the screen and a failed login.
 * Both carry the same screen name and status, and neither makes the caller wait.
 */
import {registrarEvento} from '../../../core/log/registrarEvento';

const TELA = 'SelecaoPerfilScreen';

const log = {
  acessoTela: () => void registrarEvento(evento => evento.tipoEvento('ACESSO A TELA').tela(TELA).status(1)),
  loginFalha: (cdUsuario: string, mensagem: string) =>
    void registrarEvento(evento =>
      evento
        .tipoEvento('ERRO')
        .tipoConteudo('LOGIN')
        .conteudo(cdUsuario)
        .tela(TELA)
        .status(1)
        .retorno(mensagem),
    ),
};

export const useSelecaoPerfilLogState = () => log;
