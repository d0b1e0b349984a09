/*
 * Lays out the questions on schooling and special needs. Some answers decide which question
 * follows: an earlier degree asks for its course, and the high school asks for a year of
 * conclusion or the current grade. Questions whose options come from the server wait for their
 * list.
 */
import {CampoSelecao} from '../forms/CampoSelecao';
import {CampoTexto} from '../forms/CampoTexto';
import {opcoes} from '../forms/opcoes';
import {isVazio} from '../forms/valores';
import {temCursoSuperior} from './cadastro';
import {Secao} from './Secao';
import type {CadastroState} from './useAtualizarDadosState';

const SIM_NAO = opcoes('Sim', 'Não');
/**
 * Not to be swapped with `SIM_NAO`: `tipoCurso` is stored as a letter, `ensinoMedio` as the whole
 * word, which the conditions below compare with.
 */
const S_N = [
  {valor: 'S', rotulo: 'Sim'},
  {valor: 'N', rotulo: 'Não'},
];
const SERIES = opcoes(
  'Não finalizei o ensino médio e não estou cursando',
  'Cursando o 1º ano do ensino médio',
  'Cursando o 2º ano do ensino médio',
  'Cursando o 3º ano do ensino médio',
);
const PRIMEIRO_ANO = 1970;
/**
 * Runs from last year back to `PRIMEIRO_ANO`: in 2025 there are 55 entries, 2024 to 1970. It is
 * computed once, when the module loads.
 */
const ANOS = opcoes(
  ...Array.from({length: new Date().getFullYear() - PRIMEIRO_ANO}, (_, anos) =>
    String(new Date().getFullYear() - 1 - anos),
  ),
);

export function Escolaridade({campo, registro, listas, isObrigatorio}: CadastroState) {
  const {tiposDeEscola, necessidades} = listas;
  // An empty answer is shown as "Nenhuma", but `registro` stays empty. If the answer is required,
  // the field is shown empty instead, so that the student sees it has to be chosen.
  const semNecessidade = isVazio(registro.tipoNecessidade) && !isObrigatorio('tipoNecessidade');
  return (
    <>
      <CampoSelecao {...campo('tipoCurso', 'Curso Superior')} opcoes={S_N} />
      {temCursoSuperior(registro) && <CampoTexto {...campo('curso_ant', 'Curso Anterior')} />}
      <Secao titulo="Qual tipo de escola você concluiu o ensino médio?">
        {tiposDeEscola.data && (
          <CampoSelecao {...campo('escola.tpEscola', 'Selecione')} opcoes={tiposDeEscola.data} />
        )}
      </Secao>
      <Secao titulo="Possui alguma necessidade especial?">
        {necessidades.data && (
          <CampoSelecao
            {...campo('tipoNecessidade', 'Necessidades Especiais')}
            {...(semNecessidade && {valor: 'Nenhuma'})}
            opcoes={necessidades.data}
          />
        )}
      </Secao>
      <CampoSelecao {...campo('ensinoMedio', 'Possui Ensino Médio completo? *')} opcoes={SIM_NAO} />
      {registro.ensinoMedio === 'Não' && (
        <CampoSelecao {...campo('serieEnsinoMedio', 'Ano/série que está cursando *')} opcoes={SERIES} />
      )}
      {registro.ensinoMedio === 'Sim' && (
        <CampoSelecao {...campo('anoEnsinoMedio', 'Ano conclusão Ensino Médio *')} opcoes={ANOS} />
      )}
    </>
  );
}
