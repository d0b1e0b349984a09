import type {
  CidadePolo,
  EstadoCaptacao,
  OfertaCursoPolo,
  PainelInformacoesCurso,
  PaisCaptacao,
} from '@/api/gateway/captacaoTypes';
import type {GatewayApiClient} from '@/api/gateway/GatewayApi';
import type {Texto} from '@/api/types';
import {createValue} from '@/core/basics/createValue';
import {settle} from '@/core/basics/settle';
import type {useFirebaseService} from '@/core/firebase/useFirebaseService';
import {failedCall} from '@/core/http/failedCall';
import type {ApiResponse} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';
import {type Modalidade, modalidadeDoGrupo} from './modalidades';

/** The form for choosing a course calls the code `idCurso`, the catalogue `cdCurso`. */
export interface CursoDeInteresse {
  idCurso?: string;
  cdCurso?: Texto;
  nmCurso: string;
  cdGrupoCurso?: Texto;
}

export interface DadosPessoais {
  nomeCompleto: string;
  cpf: string;
  telefone: string;
  email: string;
}

export interface EscolhasDaInscricao {
  /** The university's recruitment service keeps the application under this token. */
  tokenUsuario?: string;
  paisSelecionado?: PaisCaptacao;
  modalidadeSelecionada?: Modalidade;
  cursoSelecionado?: CursoDeInteresse;
  /** State and city of the study centre, not of the applicant's address. */
  estadoSelecionado?: EstadoCaptacao;
  cidadeSelecionada?: CidadePolo;
  statusEnsinoMedioSelecionado?: {id: number; descricao: string};
  meuCurso?: PainelInformacoesCurso;
  dadosCursoPolo?: OfertaCursoPolo;
  flInformandoDadosQuandoInteressado?: boolean;
}

const NADA_DIGITADO: DadosPessoais = {nomeCompleto: '', cpf: '', telefone: '', email: ''};

export function criarFluxo(
  api: Pick<GatewayApiClient, 'salvarInteressado'>,
  {logEvent}: Pick<ReturnType<typeof useFirebaseService>, 'logEvent'>,
) {
  const escolhas = createValue<EscolhasDaInscricao>({});
  /** What the server has stored. Undefined after a failure, because it may or may not be the new choice. */
  let informada: string | undefined;

  async function enviarInteresse(
    curso?: CursoDeInteresse,
    isAindaQuerido = () => true,
  ): Promise<ApiResponse | undefined> {
    const atuais = escolhas.get();
    if (atuais.flInformandoDadosQuandoInteressado) return undefined;
    // Without a code, the request would contain the course that was chosen before.
    if (curso && !codigoDe(curso)) return failedCall('A course without a code');
    const isCurrent = captureSession();
    escolhas.change({flInformandoDadosQuandoInteressado: true});
    const resposta = await api
      .salvarInteressado(atuais.tokenUsuario ?? '', interesse(curso, atuais))
      .catch(() => undefined);
    const nova = curso && escolha(curso);
    informada = resposta?.ok ? chaveDa({...atuais, ...nova}) : undefined;
    escolhas.change({
      flInformandoDadosQuandoInteressado: false,
      ...(resposta?.ok && isAindaQuerido() && nova),
    });
    return isCurrent() ? resposta : undefined;
  }

  return {
    escolhas,
    dadosPessoais: createValue(NADA_DIGITADO),

    /** Undefined if another call is still running, or if the session has changed. */
    async informarInteresseCurso(
      curso?: CursoDeInteresse,
      isAindaQuerido = () => true,
    ): Promise<ApiResponse | undefined> {
      const resposta = await enviarInteresse(curso, isAindaQuerido);
      if (!resposta?.ok || !isAindaQuerido()) return resposta;
      const {estadoSelecionado, cidadeSelecionada, paisSelecionado, ...atuais} = escolhas.get();
      void settle(async () => {
        await logEvent('generate_lead_access', {
          region: estadoSelecionado?.nmEstado,
          city_pole: cidadeSelecionada?.nmPolo,
          item_category: atuais.modalidadeSelecionada?.label,
          item_name: atuais.cursoSelecionado?.nmCurso.toUpperCase(),
          country: paisSelecionado?.nmPais,
        });
        return {ok: true};
      });
      return resposta;
    },

    /** The registration names no course, so the server uses the last one that it was told. */
    confirmarInteresse: async (): Promise<boolean> =>
      informada === chaveDa(escolhas.get()) || Boolean((await enviarInteresse())?.ok),
  };
}

const codigoDe = (curso: CursoDeInteresse | undefined) => curso?.idCurso || curso?.cdCurso || undefined;
const codigoDoEscolhido = (curso: CursoDeInteresse | undefined) => curso?.cdCurso || curso?.idCurso;

const interesse = (curso: CursoDeInteresse | undefined, escolhas: EscolhasDaInscricao) => ({
  idCurso: codigoDe(curso) ?? codigoDoEscolhido(escolhas.cursoSelecionado) ?? '',
  idEstado: escolhas.estadoSelecionado?.idEstado ?? '',
  idPais: escolhas.paisSelecionado?.idPais ?? '',
  idPolo: escolhas.cidadeSelecionada?.idPolo ?? '',
});

const chaveDa = ({cursoSelecionado, ...lugar}: EscolhasDaInscricao) =>
  JSON.stringify([
    codigoDoEscolhido(cursoSelecionado),
    lugar.paisSelecionado?.idPais,
    lugar.estadoSelecionado?.idEstado,
    lugar.cidadeSelecionada?.idPolo,
  ]);

const escolha = (curso: CursoDeInteresse): EscolhasDaInscricao => ({
  cursoSelecionado: {...curso, idCurso: codigoDe(curso)},
  modalidadeSelecionada: modalidadeDoGrupo(curso.cdGrupoCurso),
});
