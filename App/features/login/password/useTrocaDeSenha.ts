import {useRef} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import {pause} from '@/core/basics/pause';
import {isDecided} from '@/core/http/isDecided';
import {requestToken} from '@/core/http/tokenRenewal';
import type {ApiResponse} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {passwordChange} from '@/core/session/passwordChange';
import {session} from '@/core/session/session';
import {requestLogin} from '@/store/requests';
import {WRONG_LOGIN} from '@/store/slices/getInternalServerErrorMessage';
import {acompanharSessao} from '../chain/acompanharSessao';

interface Troca {
  senhaAtual: string;
  senhaNova: string;
}

type FimDaTroca =
  | {ok: true}
  /** `retorno` is for the usage log. */
  | {ok: false; erro: string; retorno?: string};

const ANTES_DA_TROCA = 3000;
// The university's systems need some time to pass the new password on to each other.
const ANTES_DO_LOGIN = 5000;

const iguais = (uma: Troca, outra: Troca | null) =>
  uma.senhaAtual === outra?.senhaAtual && uma.senhaNova === outra.senhaNova;

const isAceita = ({ok, data}: ApiResponse<string[]>) => ok && data?.[0] !== 'SENHA_ATUAL_INVALIDA';

export function useTrocaDeSenha() {
  const {postAlterarSenhaFlag} = avaApi();
  const {username, password} = useGlobalContextService();
  const aceita = useRef<Troca>(null);

  const trocar = async (troca: Troca): Promise<FimDaTroca> => {
    const {senhaAtual, senhaNova} = troca;
    const isCurrent = captureSession();
    const aguardar = acompanharSessao();
    const esperar = (espera: number) => aguardar(pause(espera));

    if (!iguais(troca, aceita.current)) {
      await esperar(ANTES_DA_TROCA);
      const resposta = await postAlterarSenhaFlag(troca);
      if (!isAceita(resposta)) {
        // If the student signed in with `senhaAtual`, a failed change may have been made all the same, now or at an
        // earlier try, with its answer lost.
        const flTalvezFeita = senhaAtual === password && isCurrent();
        const tentar = async () => {
          const {ok, data} = await requestToken(username ?? '', senhaNova);
          return ok && Boolean(data?.token);
        };
        const flRecusada = !resposta.ok && isDecided(resposta);
        // The server that creates tokens may know the new password only some seconds later.
        const tentarDepois = () => !flRecusada && pause(ANTES_DO_LOGIN).then(tentar);
        const flFeita = flTalvezFeita && ((await tentar()) || (await tentarDepois()));
        if (!flFeita) return falha(troca, resposta);
      }
      aceita.current = troca;
      passwordChange.accepted();
      // Also after a sign-out, because the login screen fills in the stored password next time.
      const flMesmoAluno = isCurrent() || (await session.credentials()).username === username;
      if (flMesmoAluno) void session.setPassword(senhaNova);
      await esperar(ANTES_DO_LOGIN);
    }

    const login = await aguardar(requestLogin({username: username ?? '', password: senhaNova}));
    // `WRONG_LOGIN` is no failure: the server that creates tokens may know the new password only later.
    if (login.outcome === 'failed' && login.error !== WRONG_LOGIN) return {ok: false, erro: login.error};
    return {ok: true};
  };
  return (troca: Troca) => passwordChange.track(() => trocar(troca));
}

function falha(troca: Troca, {ok, status, problem, data}: ApiResponse<string[]>): FimDaTroca {
  if (ok) return {ok: false, erro: 'Senha atual inválida', retorno: 'Senha atual inválida'};
  // The server may repeat the passwords that it was sent.
  const semSenhas = (_: string, value: unknown) =>
    typeof value === 'string'
      ? value.replaceAll(troca.senhaNova, '***').replaceAll(troca.senhaAtual, '***')
      : value;
  return {
    ok: false,
    erro: 'Ocorreu um erro, por favor, tente novamente',
    retorno: JSON.stringify({status, problem, data}, semSenhas),
  };
}
