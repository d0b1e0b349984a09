/*
 * Shows the student's earlier material choices as a list of cards, with the form for the current
 * choice above them. The hook loads the choices together with the entry module, ListaNaFolha
 * handles loading, failure and emptiness, and the entry module is passed on to the form.
 */
import {dateUtil} from '@/core/dates/dateUtil';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import {comInternet, ESCOLHA_DIGITAL} from './comInternet';
import {FormParticipacaoCartaviaComponent} from './FormParticipacaoCartaviaComponent';
import type {EscolhaAnterior} from './historico';
import {ListaNaFolha} from './ListaNaFolha';
import {Rotulado} from './Rotulado';
import {useCartaviaAcompanhamentoComponentState} from './useCartaviaAcompanhamentoComponentState';

export function AcompanhamentoComponent() {
  const carga = useCartaviaAcompanhamentoComponentState();
  // Emptiness depends on the choices alone. With no earlier choice the whole content is replaced,
  // the form included.
  return (
    <ListaNaFolha carga={carga} isVazia={({escolhas}) => !escolhas.length}>
      {({escolhas, ingresso}) => (
        <>
          <SharedTituloTelaComponent
            dsTitulo="Acompanhar Solicitações"
            dsSubtitulo="Histórico de Solicitações"
          />
          <FormParticipacaoCartaviaComponent ingresso={ingresso} />
          {escolhas.map((escolha, posicao) => (
            <CartaoDaEscolha key={posicao} escolha={escolha} />
          ))}
        </>
      )}
    </ListaNaFolha>
  );
}

/**
 * Draws one earlier choice. Missing dates, times and answers appear as "- -", while a missing
 * module part is left blank, so module 53 without a year reads "53/".
 */
function CartaoDaEscolha({escolha}: {escolha: EscolhaAnterior}) {
  const {dtInicio, dtFim, dsResposta, dhInsert, semestre, ano, flAtiva, FL_IMPRESSAO} = escolha;
  const {ddmmyy, hhmm} = dateUtil();
  // The flag may be a number or a string: 1 and '1' both mean printed books, and 0, null or
  // undefined mean digital.
  const flImpressao = String(FL_IMPRESSAO) === '1';
  // Only a digital answer goes through comInternet; the printed one is shown as it was stored.
  const opcao = flImpressao ? dsResposta : comInternet(dsResposta ?? '', ESCOLHA_DIGITAL);
  return (
    <SharedContainerListagemComponent borderColor={flImpressao ? Colors.amber : Colors.turquoise}>
      <Rotulado rotulo="Período inicial:">{ddmmyy(dtInicio) || '- -'}</Rotulado>
      <Rotulado rotulo="Período final:">{ddmmyy(dtFim) || '- -'}</Rotulado>
      <Rotulado rotulo="Opção Escolhida:">{opcao || '- -'}</Rotulado>
      <Rotulado rotulo="Data de Aderência:">{ddmmyy(dhInsert) || '- -'}</Rotulado>
      <Rotulado rotulo="Horário de Aderência:">{hhmm(dhInsert) || '- -'}</Rotulado>
      <Rotulado rotulo="Módulo de Retirada:">{`${semestre ?? ''}/${ano ?? ''}`}</Rotulado>
      <Rotulado rotulo="Status:" cor={flAtiva ? Colors.green : Colors.radicalRed}>
        {flAtiva ? 'ATIVO' : 'ENCERRADO'}
      </Rotulado>
    </SharedContainerListagemComponent>
  );
}
