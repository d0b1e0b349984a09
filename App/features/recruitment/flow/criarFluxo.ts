import type {
  CidadePolo,
  EstadoCaptacao,
  OfertaCursoPolo,
  PainelInformacoesCurso,
  PaisCaptacao,
} from '../../../api/gateway/captacaoTypes';
import type {GatewayApiClient} from '../../../api/gateway/GatewayApi';
import type {Texto} from '../../../api/types';
import type {useFirebaseService} from '../../../core/firebase/useFirebaseService';
import {createValue} from '../../../core/hooks/createValue';
import {settle} from '../../../core/hooks/settle';
import {failedCall} from '../../../core/http/failedCall';
import type {ApiResponse} from '../../../core/http/types';
import {naSessao} from '../../../core/session/naSessao';
import {type Modalidade, modalidadeDoGrupo} from './modalidades';

/** A course as the course choice knows it, or from the catalogue, which calls its code `cdCurso`. */
export interface CursoDeInteresse {
  idCurso?: string;
  cdCurso?: Texto;
  nmCurso: string;
  cdGrupoCurso?: Texto;
}

/** What the candidate types first. Each field is drawn from here by itself. */
export interface DadosPessoais {
  nomeCompleto: string;
  cpf: string;
  telefone: string;
  email: string;
}

/** What the steps of one application share. Nothing is there at first. */
export interface EscolhasDaInscricao {
  /** The candidate's tracking token, under which the recruitment service keeps the application. */
  tokenUsuario?: string;
  paisSelecionado?: PaisCaptacao;
  modalidadeSelecionada?: Modalidade;
  cursoSelecionado?: CursoDeInteresse;
  /** State and city of the study centre. */
  estadoSelecionado?: EstadoCaptacao;
  cidadeSelecionada?: CidadePolo;
  statusEnsinoMedioSelecionado?: {id: number; descricao: string};
  /** What the catalogue tells about the chosen course, and how the study centre offers it. */
  meuCurso?: PainelInformacoesCurso;
  dadosCursoPolo?: OfertaCursoPolo;
  flInformandoDadosQuandoInteressado?: boolean;
}

const NADA_DIGITADO: DadosPessoais = {nomeCompleto: '', cpf: '', telefone: '', email: ''};

/** One application on its way, from the first name typed to the registration. */
export function criarFluxo(
  api: Pick<GatewayApiClient, 'salvarInteressado'>,
  {logEvent}: Pick<ReturnType<typeof useFirebaseService>, 'logEvent'>,
) {
  const escolhas = createValue<EscolhasDaInscricao>({});
  /** The choice that the server holds. Unknown after a failed request: it may have arrived all the same. */
  let informada: string | undefined;

  async function enviarInteresse(
    curso?: CursoDeInteresse,
    isAindaQuerido = () => true,
  ): Promise<ApiResponse | undefined> {
    const atuais = escolhas.get();
    if (atuais.flInformandoDadosQuandoInteressado) return undefined;
    // In its place the server would get the course chosen before.
    if (curso && !codigoDe(curso)) return failedCall('A course without a code');
    const isCurrent = naSessao();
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

    /**
     * Tells the university which course the candidate wants: the given one, else the chosen one. The given course
     * becomes the chosen one once the server has it, unless the candidate has turned to something else by then
     * (`isAindaQuerido`). A call while another runs gives nothing, and so does one that another session has overtaken.
     */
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

    /**
     * Before the registration, which names no course: the server takes that of the last interest, with its study
     * centre. True when they are those on the screen.
     */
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
