import type {
  CoordenadorCurso,
  DepoimentoCurso,
  ModuloMatrizCurricular,
  OfertaCursoPolo,
  PainelInformacoesCurso,
  PoloCaptacao,
  PrecoCursoPolo,
} from '../../../api/gateway/captacaoTypes';
import type {GatewayApiClient} from '../../../api/gateway/GatewayApi';
import type {Codigo} from '../../../api/types';

/** What the catalogue tells about one course at one study centre. */
export interface DadosDoCurso {
  meuCurso?: PainelInformacoesCurso;
  dadosCursoPolo?: OfertaCursoPolo;
  precoCursoPolo?: PrecoCursoPolo;
  polo?: PoloCaptacao;
  coordenador?: CoordenadorCurso;
  depoimentos?: DepoimentoCurso[];
  /** By module, the first one first. */
  dadosMatrizCurricular?: ModuloMatrizCurricular[];
}

const emOrdem = (modulos: ModuloMatrizCurricular[]) =>
  [...modulos].sort((um, outro) => Number(um.nrSerieIdeal) - Number(outro.nrSerieIdeal));

/**
 * Asks for one thing after the other and hands over each as it comes. Nobody can choose a course without its panel, its
 * price and its curriculum: the first of these that fails ends the load, which then resolves with false.
 */
export async function carregarCurso(
  api: GatewayApiClient,
  cdCurso: string,
  idPolo: Codigo,
  receber: (dados: DadosDoCurso) => void,
): Promise<boolean> {
  const doCurso = `cdCurso=${encodeURIComponent(cdCurso)}`;

  const painel = await api.getPainelInformacoesCurso(doCurso);
  if (!painel.ok || !painel.data?.length) return false;
  receber({meuCurso: painel.data[0]});

  const oferta = await api.getCursoDoPolo(cdCurso, idPolo);
  if (oferta.ok) receber({dadosCursoPolo: oferta.data});

  const preco = await api.getPrecoCursoPolo(cdCurso, idPolo);
  if (!preco.ok) return false;
  receber({precoCursoPolo: preco.data?.[0]});

  const polo = await api.getDadosPolo(idPolo);
  if (polo.ok) receber({polo: polo.data});

  const coordenadores = await api.getPainelInformacoesCursoCoordenador(doCurso);
  if (coordenadores.ok && coordenadores.data?.length) receber({coordenador: coordenadores.data[0]});

  const depoimentos = await api.getPainelInformacoesCursoDepoimentos(doCurso);
  receber({depoimentos: depoimentos.ok && depoimentos.data?.length ? depoimentos.data : undefined});

  const matriz = await api.getCaptacaoMatrizCurricular(cdCurso);
  if (!matriz.ok || !matriz.data?.length) return false;
  receber({dadosMatrizCurricular: emOrdem(matriz.data)});
  return true;
}
