import type {ItemQuestionarioAluno} from '../../../api/main/avaliacaoTypes';
import type {Codigo} from '../../../api/types';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {useLoad} from '../../../core/hooks/useLoad';
import {dataOf} from '../../../core/http/dataOf';
import {type Contagem, isFinalizada, isSimulado, type Leitura, segundosDe} from './relogioDaProva';
import {useQuestionarioAlunoService} from './useQuestionarioAlunoService';

const falha = (dsFalha: string) => ({ok: false as const, dsFalha});

const porOrdem = (itens: readonly ItemQuestionarioAluno[]) =>
  [...itens].sort((a, b) => a.nrOrdem - b.nrOrdem);

const toleranciaDe = ({info, lidaEm}: Leitura): Contagem => ({
  segundos: segundosDe(info.nrTolerancia) || 0,
  desde: lidaEm,
});

/**
 * Loads an attempt whole: whose it is, its schedule, what may be used in it, and its questions. A list that can't be
 * read stays as it was.
 */
export function useCargaDaProva(
  idQuestionarioAluno: Codigo,
  leitura: Leitura | undefined,
  ler: (idQuestionarioAluno: Codigo) => Promise<Leitura | undefined>,
) {
  const service = useQuestionarioAlunoService();
  const formulas = useLoad(service.buscarFormulas, {manual: true});
  const materiais = useLoad(service.buscarInfoMaterial, {manual: true});
  const itens = useLoad(
    async (): Promise<LoadAnswer<ItemQuestionarioAluno[]>> => {
      const resposta = await service.infoItemQuestionarioAluno(idQuestionarioAluno);
      return resposta.ok && resposta.data ? {...resposta, data: porOrdem(resposta.data)} : {ok: false};
    },
    {manual: true},
  );

  const validar = async (flNovaTentativa: boolean): Promise<Codigo | undefined> => {
    const validacao = idQuestionarioAluno
      ? dataOf(await service.validarQuestionarioAluno(idQuestionarioAluno))
      : undefined;
    if (!validacao) return undefined;
    const idValidado = flNovaTentativa && isSimulado(leitura?.info) && validacao.idQuestionarioAluno;
    return idValidado || idQuestionarioAluno;
  };

  const carga = useLoad(
    async (flNovaTentativa: boolean): Promise<LoadAnswer<Contagem>> => {
      const idValidado = await validar(flNovaTentativa);
      if (!idValidado) return falha('Esta avaliação não está vinculada ao seu usuário.');
      const lida = await ler(idValidado);
      if (!lida) return falha('Não foi possível carregar as informações do agendamento.');
      if (isFinalizada(lida.info)) return falha('Avaliação já finalizada!');
      void formulas.fetch(lida.info.idQuestionario);
      await materiais.fetch(lida.info.idQuestionario);
      await itens.fetch();
      return {ok: true, data: toleranciaDe(lida)};
    },
    {manual: true},
  );

  return {
    flFetching: carga.flFetching || !(carga.data || carga.flFalhou),
    dsMensagemErro: carga.flFalhou ? carga.dsFalha : undefined,
    tolerancia: carga.data,
    materiais: materiais.data,
    formulas: formulas.data,
    itens: itens.data,
    carregar: carga.fetch,
  };
}
