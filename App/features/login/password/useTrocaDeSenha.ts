import {useRef} from 'react';

import {useAvaApi} from '../../../api/ava/AvaApi';
import {pause} from '../../../core/hooks/pause';
import {isDecidido} from '../../../core/http/isDecidido';
import {pedirToken} from '../../../core/http/tokenRenewal';
import type {ApiResponse} from '../../../core/http/types';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {session} from '../../../core/session/session';
import {trocaDeSenha} from '../../../core/session/trocaDeSenha';
import {requestLogin} from '../../../store/requests';
import {DADOS_INCORRETOS} from '../../../store/slices/getInternalServerErrorMessage';
import {acompanharSessao} from '../chain/acompanharSessao';

interface Troca {
  senhaAtual: string;
  senhaNova: string;
}

interface FimDaTroca {
  /** What to tell the student; absent after a success. */
  erro?: string;
  /** What to tell the usage log. */
  retorno?: string;
}

const ANTES_DA_TROCA = 3000;
// The university's systems hand the new password on to one another.
const ANTES_DO_LOGIN = 5000;

const iguais = (uma: Troca, outra: Troca | null) =>
  uma.senhaAtual === outra?.senhaAtual && uma.senhaNova === outra.senhaNova;

const isAceita = ({ok, data}: ApiResponse<string[]>) => ok && data?.[0] !== 'SENHA_ATUAL_INVALIDA';

/**
 * Changes the password and signs in with the new one. Rejects when the session ended meanwhile.
 *
 * An accepted password is never lost: it is stored at once, also when the student has just signed out, and where the
 * answer got lost, a token request finds out.
 */
export function useTrocaDeSenha() {
  const {postAlterarSenhaFlag} = useAvaApi();
  const {username, password} = useGlobalContextService();
  const aceita = useRef<Troca>(null);

  const trocar = async (troca: Troca): Promise<FimDaTroca> => {
    const {senhaAtual, senhaNova} = troca;
    const isCurrent = naSessao();
    const aguardar = acompanharSessao();
    const esperar = (espera: number) => aguardar(pause(espera));

    if (!iguais(troca, aceita.current)) {
      await esperar(ANTES_DA_TROCA);
      const resposta = await postAlterarSenhaFlag(troca);
      if (!isAceita(resposta)) {
        // The password that signed the student in can't be wrong, unless the change has been made already.
        const flTalvezFeita = senhaAtual === password && isCurrent();
        const tentar = async () => {
          const {ok, data} = await pedirToken(username ?? '', senhaNova);
          return ok && Boolean(data?.token);
        };
        // A clear no has nothing that the token service could still learn of.
        const flRecusada = !resposta.ok && isDecidido(resposta);
        const tentarDepois = () => !flRecusada && pause(ANTES_DO_LOGIN).then(tentar);
        const flFeita = flTalvezFeita && ((await tentar()) || (await tentarDepois()));
        if (!flFeita) return falha(troca, resposta);
      }
      aceita.current = troca;
      trocaDeSenha.aceita();
      const flMesmoAluno = isCurrent() || (await session.credenciais()).username === username;
      if (flMesmoAluno) void session.setSenha(senhaNova);
      await esperar(ANTES_DO_LOGIN);
    }

    const login = await aguardar(requestLogin({username: username ?? '', password: senhaNova}));
    // The token service learns new passwords late. This one is accepted, and the session goes on without a new token.
    if (login.outcome === 'failed' && login.error !== DADOS_INCORRETOS) return {erro: login.error};
    return {};
  };
  return (troca: Troca) => trocaDeSenha.acompanhar(() => trocar(troca));
}

function falha(troca: Troca, {ok, status, problem, data}: ApiResponse<string[]>): FimDaTroca {
  if (ok) return {erro: 'Senha atual inválida', retorno: 'Senha atual inválida'};
  // A server may quote what it was sent.
  const semSenhas = (_: string, value: unknown) =>
    typeof value === 'string'
      ? value.replaceAll(troca.senhaNova, '***').replaceAll(troca.senhaAtual, '***')
      : value;
  return {
    erro: 'Ocorreu um erro, por favor, tente novamente',
    retorno: JSON.stringify({status, problem, data}, semSenhas),
  };
}
