/*
 * Decides whether the student takes part and, if so, as a newcomer or not. buscarPerfil asks for
 * the group, the course and the registration in turn, and stops at the first answer that settles
 * it or fails.
 */
import type {DadosGeraisECadastrais} from '@/api/main/lyceum/cadastroTypes';
import type {MainApiClient} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {lerIngresso, type Modulo} from './modulos';

export type TipoPerfil = 'naoHabilitado' | 'ingressante' | 'veterano';

export interface Perfil {
  tipoPerfil: TipoPerfil;
  ingresso?: Modulo;
}

const naoHabilitado: Perfil = {tipoPerfil: 'naoHabilitado'};

/** Only for students whose study centre and course take part in Cartavia. */
export function perfilDoCadastro([cadastro]: readonly DadosGeraisECadastrais[] = []): Perfil {
  if (!cadastro) return naoHabilitado;
  const {anoIngresso, semIngresso} = cadastro;
  // Entry in 2023/51 makes an ingressante, 2022/54 a veterano, as do missing values, which become
  // NaN.
  const flIngressante = Number(anoIngresso) >= 2023 && Number(semIngresso) >= 51;
  return {tipoPerfil: flIngressante ? 'ingressante' : 'veterano', ingresso: lerIngresso(cadastro)};
}

export async function buscarPerfil(api: MainApiClient, cdCurso: string): Promise<LoadAnswer<Perfil>> {
  const grupo = await api.buscarGrupo();
  if (!grupo.ok) return {ok: false};
  if (String(grupo.data?.[0]) === '1') return {ok: true, data: naoHabilitado};

  // Comes after the group, which can settle the profile without a course code.
  if (!cdCurso) return {ok: false};
  const curso = await api.buscaDadosCurso({cdCurso});
  if (!curso.ok || !curso.data?.length) return {ok: false};
  // Only an explicit false excludes; a missing flag lets the course through.
  if (curso.data[0].flCartavia === false) return {ok: true, data: naoHabilitado};

  const cadastro = await api.getDadosCadastraisCartavia();
  return cadastro.ok ? {ok: true, data: perfilDoCadastro(cadastro.data)} : {ok: false};
}
