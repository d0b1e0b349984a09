/*
 * Gathers what the diploma screen shows with up to three requests in sequence: the conclusion
 * status, the diploma of the given course and the acceptance of the minutes. A failure of either
 * of the first two ends the load, while an answer that saysNone recognises can count as having no
 * record.
 */
import type {Aceite} from '@/api/main/ambiente/inicioTypes';
import type {InfoConclusao, StatusDiplomaDigital} from '@/api/main/lyceum/conclusaoTypes';
import type {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {saysNone} from '@/core/http/saysNone';
import {ACEITE_DA_ATA, exigeAta} from './ata';

type Api = ReturnType<typeof mainApi>;

interface DadosDoDiploma {
  colacao?: InfoConclusao;
  diploma?: StatusDiplomaDigital;
  /** Also true if this diploma needs no signed minutes. */
  flAtaAssinada: boolean;
  dhAceite?: Aceite['dhInsert'];
}

/** An empty record means that the student hasn't signed. */
export const lerAceite = ({ok, data}: Awaited<ReturnType<Api['validaAceite']>>): Aceite | undefined =>
  ok && data && Object.keys(data).length ? data : undefined;

export async function buscarDiploma(
  api: Api,
  cdCurso: string | undefined,
): Promise<LoadAnswer<DadosDoDiploma>> {
  const conclusoes = await api.getStatusConclusao();
  if (!conclusoes.data || !(conclusoes.ok || saysNone(conclusoes))) return {ok: false};
  const colacao = conclusoes.ok ? conclusoes.data[0] : undefined;

  // Without a course there is no request, and diploma stays undefined, which isn't a failure.
  const diplomas = cdCurso ? await api.findByAlunoAndCdCurso(cdCurso) : undefined;
  if (diplomas && !diplomas.ok && !saysNone(diplomas)) return {ok: false};
  const diploma = diplomas?.ok ? diplomas.data?.[0] : undefined;

  // exigeAta gets undefined if there is no diploma. If it asks for no minutes, the acceptance
  // isn't requested and dhAceite stays absent.
  if (!exigeAta(diploma?.dtRegistroDiploma)) return {ok: true, data: {colacao, diploma, flAtaAssinada: true}};
  const aceite = lerAceite(await api.validaAceite(ACEITE_DA_ATA));
  return {
    ok: true,
    data: {colacao, diploma, flAtaAssinada: Boolean(aceite), dhAceite: aceite?.dhInsert},
  };
}
