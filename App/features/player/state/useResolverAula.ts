/*
 * Finds the video addresses of a class and the position where it goes on, and puts both into the
 * shared class state. The two searches run side by side and each applies its result when it
 * arrives, so neither order may be assumed. `repetir` refreshes the class first and then hands
 * over to `resolver`. Each start takes a new token, and answers that belong to an older token are
 * dropped.
 */
import type {Codigo} from '@/api/types';
import {useLatest} from '@/core/hooks/useLatest';
import {useUserUtil} from '@/core/profile/useUserUtil';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isSameId} from '@/core/texts/isSameId';
import {useDisciplinaService} from '@/features/subjects/public/useDisciplinaService';
import {useServicos} from '@/shared/access/useServicos';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {type DadosLinkAula, useGerenciadorLinkAulaService} from '../public/useGerenciadorLinkAulaService';
import {useWrapperAssistirAula} from '../public/WrapperAssistirAulaContext';
import type {AulaEmVigor} from './criarAulaEmVigor';
import {idPrincipal, statusDa} from './dadosDaAula';
import {aoBuscarEnderecos, aoSaberEnderecos} from './enderecos';
import {linksConceituais} from './linksConceituais';
import {aoSaberLugar} from './lugar';
import {lugaresNoAparelho, lugarMaisNovo, lugarNaResposta} from './lugarNoAparelho';

type AulaSobDemandaNoPlayer = Extract<DadosAulaPlayer, {cdTipo: 'SOB_DEMANDA'}>;

export function useResolverAula(aula: AulaEmVigor) {
  const [{templateUrl}] = useWrapperAssistirAula();
  const {isPos, isProfissionalizante} = useUserUtil();
  const {isActive} = useServicos();
  const {userDetail} = useGlobalContextService();
  const {buscarAulaDeOndeParou, buscarAulasExtras} = useDisciplinaService();
  const {definirTemplateAulasSobDemanda} = useGerenciadorLinkAulaService();
  const take = useLatest();

  // If the request fails or the class isn't in the list, the data stays as it was.
  const comStatusAtual = async (data: AulaSobDemandaNoPlayer): Promise<AulaSobDemandaNoPlayer> => {
    const answer = await buscarAulasExtras(data.cdShortName);
    const atual = answer.ok && answer.data?.find(({aula: codigo}) => isSameId(codigo, data.aula.aula));
    return atual ? {...data, aula: {...data.aula, status: atual.status}} : data;
  };

  // Conceptual classes get their links from the first template address, the others from their
  // status and code.
  const buscarLinks = async (data: DadosAulaPlayer): Promise<DadosLinkAula | undefined> =>
    data.cdTipo === 'CONCEITUAL'
      ? linksConceituais(templateUrl?.[0], data, {
          flPastas: isPos() || isProfissionalizante(),
          flHttps: isActive('USAR_HTTPS_AULA_CONCEITUAL_ANDROID'),
        })
      : definirTemplateAulasSobDemanda(statusDa(data), data.aula.aula);

  // The phone and the server are asked at the same time. If the server's position can't be read,
  // the noted one is used; without a note the result is undefined, which leaves `dsOndeParou`
  // unset, so a later call asks again.
  const buscarLugar = async (idAula: Codigo, cdTipo: string): Promise<string | undefined> => {
    const [anotado, answer] = await Promise.all([
      lugaresNoAparelho(userDetail?.cdUsuario).ler(idAula, cdTipo),
      buscarAulaDeOndeParou(idAula, cdTipo),
    ]);
    const noServidor = lugarNaResposta(answer);
    return noServidor === undefined ? anotado?.dsTempoFim : lugarMaisNovo(noServidor, anotado);
  };

  const resolver = (data: DadosAulaPlayer) => {
    // Taken before the id is checked, so that late answers for the previous class are dropped even
    // if this one has no id.
    const isLatest = take();
    const idAula = idPrincipal(data);
    if (idAula === undefined) return;
    // A known position isn't fetched again, so a retry doesn't move the student. `fetching` is
    // then false at once, because it waits for the position and not for the links.
    const flSemLugar = aula.ler().dsOndeParou === undefined;
    aula.mudar({...aoBuscarEnderecos, fetching: flSemLugar});

    void buscarLinks(data).then(links => {
      if (isLatest()) aula.mudar(antes => aoSaberEnderecos(antes, links));
    });
    if (!flSemLugar) return;
    void buscarLugar(idAula, data.cdTipo).then(lugar => {
      if (isLatest()) aula.mudar(antes => (lugar ? aoSaberLugar(antes, lugar) : {fetching: false}));
    });
  };

  const repetir = async () => {
    const {data} = aula.ler();
    if (!data) return;
    const isLatest = take();
    aula.mudar(aoBuscarEnderecos);
    // The live transmission may have begun or ended meanwhile.
    const atual = data.cdTipo === 'SOB_DEMANDA' ? await comStatusAtual(data) : data;
    // Another class may have been opened during the request; its data must not be replaced by this
    // one.
    if (!isLatest()) return;
    aula.mudar({data: atual});
    resolver(atual);
  };

  return {resolver, repetir};
}
